using Roamly.Game.Content.Files;
using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>Hides the things of a level in its picture, and takes its photo for the home screen.</summary>
/// <param name="other">The level of the same picture whose hiding places are taken, if there is one.</param>
public sealed class LevelJob(LevelRecipe recipe, PictureJob picture, LevelJob? other = null) : Job(recipe.ID)
{
    /// <summary>The hole in the frame of a photo card.</summary>
    public const int PhotoWidth = 668,
        PhotoHeight = 648;

    public override int Weight => 50;

    public override string Recipe =>
        (recipe.IsGrey ? "grey" : "")
        + string.Concat(recipe.Reserved.Select(pin => $" {pin.Point.X} {pin.Point.Y}"))
        + $" without {recipe.Picture.RefusedText} seats {(recipe.IsFixed ? "" : picture.ChosenText)}";

    public override IReadOnlyList<string> Inputs =>
        [
            recipe.File,
            "src/Illustration/Hiding",
            "src/Illustration/Ink",
            "src/Illustration/Items",
            "src/Game/Content/Files",
            "tools/ContentBuilder/Levels",
            "tools/ContentBuilder/Pictures",
        ];

    public override IReadOnlyList<Job> After => other == null ? [picture] : [picture, other];

    /// <summary>The photo can be seen without the picture.</summary>
    public override IReadOnlyList<string> NeedsOf(string bundle) => bundle == Name ? [picture.Name] : [];

    public override IEnumerable<Pack> Make()
    {
        using var open = picture.Open();
        var taken = other?.ReadFile().Items.Select(item => item.Place).ToHashSet();
        var plan = open.Plan;
        var later = LaterPlaces.Find(recipe, picture, plan);
        yield return new(recipe.ID, LevelFiles.Make(recipe, plan, picture.ReadFile(), later, taken));
        if (recipe.Photo is not { } part)
            yield break;
        byte[] photo = PhotoPrint.Make(open.Image, part, new(PhotoWidth, PhotoHeight), ImageFiles.Photo);
        yield return new($"{recipe.ID}_preview", [new($"previews/{recipe.ID}", "Image", photo)]);
    }

    LevelFile ReadFile() => DataFile.Read<LevelFile>(Read(LevelFiles.KeyOf(recipe)));
}
