using SkiaSharp;

namespace Code.Challenges;

/// <summary>A pill that says how hard a level is. Where that is unknown there is none.</summary>
public sealed class ChallengeLevelDifficultyView : Component
{
    static readonly Dictionary<Difficulty, SKColor> Colours = new()
    {
        [Difficulty.Easy] = Art.Palette.Leaf,
        [Difficulty.Medium] = Art.Palette.Apricot,
        [Difficulty.Hard] = Art.Palette.Coral,
    };

    public Image Pill = null!;
    public Label Label = null!;

    public static ChallengeLevelDifficultyView Build(SceneObject on, Place place, float letters)
    {
        var pill = on.Image(new Art.Badge(), place);
        return pill.Object.Add<ChallengeLevelDifficultyView>(view =>
            (view.Pill, view.Label) = (
                pill,
                pill.Object.Label(Words.Plain(""), place.MidX, place.MidY - 1, letters, room: place.Width - 30)
            )
        );
    }

    public void SetDifficulty(Difficulty difficulty, bool isLocked, ILocalization texts)
    {
        Object.IsActive = Colours.TryGetValue(difficulty, out var colour);
        if (!Object.IsActive)
            return;
        Pill.Art = new Drawn(
            new Art.Badge { Colour = isLocked ? Roamly.Illustration.Tint.Mix(colour, Art.Palette.Mist, .55f) : colour }
        );
        Label.Colour = isLocked ? Art.Palette.InkSoft : Art.Palette.Cream;
        texts.Write(Label, Path.Localization.ChallengeDifficulty[difficulty]);
    }
}
