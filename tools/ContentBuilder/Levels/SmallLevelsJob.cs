using Roamly.Game.Content.Files;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>
/// Makes all small levels that play in one picture, which is opened once for them. Each gets a bundle of its own with nothing but
/// its things. The photos for the lists of challenges are taken on this occasion.
/// </summary>
sealed class SmallLevelsJob(IReadOnlyList<LevelRecipe> levels, PictureJob picture, IReadOnlyList<ChallengePhoto> photos)
    : Job($"levels_in_{levels[0].Picture.Name}")
{
    public PictureRecipe Picture => levels[0].Picture;

    public IReadOnlyList<string> Levels => [.. levels.Select(level => level.ID)];

    public override int Weight => 50;

    public override string Recipe =>
        string.Join(
            '\n',
            [Picture.RefusedText, .. levels.Select(level => $"{level.ID}: {level.Text}"), .. photos.Select(photo => photo.Text)]
        );

    public override IReadOnlyList<string> Inputs =>
        [
            "src/Illustration/Hiding",
            "src/Illustration/Ink",
            "src/Illustration/Items",
            "src/Game/Content/Files/LevelFile.cs",
            "src/Game/Content/Files/LaterRounds.cs",
            "src/Game/Content/Files/CollectionFile.cs",
            "tools/ContentBuilder/Challenges/ChallengePhoto.cs",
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
        using var open = picture.Open();
        var places = picture.ReadFile();
        foreach (var level in levels)
            yield return new(level.ID, LevelFiles.Make(level, open.Plan, places, LaterRounds.None));
        yield return new($"{Name}_photos", [.. photos.Select(photo => photo.Take(open.Image))]) { IsShipped = false };
    }
}
