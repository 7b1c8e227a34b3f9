using System.Globalization;

namespace Code.Core.PvP;

/// <summary>One stage on the way to the cup: how many finds it needs, and then whose it is.</summary>
public sealed class PvPStateView : Component
{
    const float Size = 50,
        CupSize = 88;

    public float BounceDuration = .4f,
        BounceStrength = 1.45f;

    public Image Face = null!;

    /// <summary>The cup has none.</summary>
    public Label? Count;

    public static PvPStateView Build(SceneObject road, float x, float y, bool isCup)
    {
        var face = isCup ? road.Image(Art.Icons.Trophy, x, y - 8, CupSize) : road.Image(Empty, x, y, Size);
        return face.Object.Add<PvPStateView>(view =>
        {
            view.Face = face;
            if (!isCup)
                view.Count = face.Object.Label(Words.Plain(""), x, y - 1, 27, colour: Art.Palette.InkSoft, room: Size);
        });
    }

    public void Setup(int value) => Count?.Text = value.ToString(CultureInfo.InvariantCulture);

    /// <summary>Somebody was first.</summary>
    public void Complete(bool isPlayer)
    {
        if (Count != null)
        {
            Count.Object.IsActive = false;
            Face.Art = new Drawn(Art.Badge.Done with { Colour = isPlayer ? MatchPanel.Own : MatchPanel.Other });
        }
        Transform.Beat(BounceStrength, BounceDuration);
    }

    static Art.Badge Empty => new() { Colour = Art.Palette.PaperLight };
}
