namespace Code.UI.Look;

/// <summary>A picture in its frame. Locked, it loses its colours and lies under a veil.</summary>
public sealed class PhotoLook : Component
{
    static readonly Material Grey = new() { [Effect.Grayscale] = .85f };

    public Image Picture = null!;

    public Image Frame = null!;

    /// <summary>How the picture is printed, if not in its colours.</summary>
    public Material? Print
    {
        get;
        set
        {
            field = value;
            IsLocked = IsLocked;
        }
    }

    public bool IsLocked
    {
        get;
        set
        {
            field = value;
            Frame.State = value ? ArtState.Disabled : ArtState.Normal;
            Picture.Material = value ? Grey : Print;
        }
    }

    public bool IsMirrored
    {
        set => Picture.Transform.LocalScale = new(value ? -1 : 1, 1, 1);
    }

    /// <summary>Shows a level as one finds it there.</summary>
    public void Suit(LevelRequest level) => (Print, IsMirrored) = (level.Print, level.IsMirrored);

    /// <summary>Gives it another place and shape.</summary>
    public void Lay(Art.PhotoFrame look, Place place)
    {
        Sheet.Lay(Rect, place);
        Sheet.Lay(Picture.Rect, look.Inside(place));
        Sheet.Lay(Frame.Rect, place);
    }

    /// <summary>Gives the picture its colours back, little by little.</summary>
    public void Unlock(float seconds)
    {
        IsLocked = false;
        if (Print == null)
        {
            var colours = Picture.Material = Grey.Copy();
            colours.EffectTo(Effect.Grayscale, 0, seconds).Of(this).Then(() => Picture.Material = null);
        }
        var veil = Object.Layer("Veil").Add<Image>();
        (veil.Art, veil.State, veil.TakesHits) = (Frame.Art, ArtState.Disabled, false);
        veil.FadeTo(0, seconds).Then(veil.Object.Destroy);
    }
}
