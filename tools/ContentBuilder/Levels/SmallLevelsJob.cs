using Roamly.Game.Content.Files;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>
/// Makes all small levels that play in one picture, which is opened once for them. Each gets a bundle of its own with nothing but
/// its things.
/// </summary>
sealed class SmallLevelsJob(IReadOnlyList<LevelRecipe> levels, PictureJob picture) : Job($"levels_in_{levels[0].Picture.Name}")
{
    public PictureRecipe Picture => levels[0].Picture;

    public IReadOnlyList<string> Levels => [.. levels.Select(level => level.ID)];

    public override int Weight => 50;

    public override string Recipe =>
        string.Join('\n', levels.Select(level => $"{level.ID}: {level.Text}").Prepend(Picture.RefusedText));

    public override IReadOnlyList<string> Inputs =>
        [
            "src/Illustration/Hiding",
            "src/Illustration/Ink",
            "src/Illustration/Items",
            "src/Game/Content/Files/LevelFile.cs",
            "src/Game/Content/Files/LaterRounds.cs",
            "src/Game/Content/Files/CollectionFile.cs",
            "tools/ContentBuilder/Levels",
            "tools/ContentBuilder/Pictures",
        ];

    public override IReadOnlyList<Job> After => [picture];

    public override IReadOnlyList<string> NeedsOf(string bundle) =>
        levels.First(level => level.ID == bundle).Collection is { } collection
            ? [picture.Name, CollectionJob.BundleOf(collection)]
            : [picture.Name];

    public override IEnumerable<Pack> Make()
    {
        using var image = picture.ReadImage();
        var (plan, places) = (picture.ReadPlan(image), picture.ReadFile());
        foreach (var level in levels)
            yield return new(level.ID, LevelFiles.Make(level, plan, places, LaterRounds.None));
    }
}
