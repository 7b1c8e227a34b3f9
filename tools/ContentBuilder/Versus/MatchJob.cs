using Roamly.Engine;
using Roamly.Game.Content.Files;

namespace Roamly.ContentBuilder;

/// <summary>
/// What matches are played on and with. Pictures and things are there already, so each half and each pack is a few lines in a
/// bundle of its own, which brings along the bundles that it needs.
/// </summary>
sealed class MatchJob(
    IReadOnlyList<HalfRecipe> places,
    IReadOnlyList<PackRecipe> packs,
    IReadOnlyDictionary<PictureRecipe, PictureJob> pictures
) : Job("versus")
{
    const string Half = "half_",
        Pack = "pack_";

    public override string Recipe =>
        string.Join('\n', places.Select(place => $"{pictures[place.Picture].ChosenText} without {place.Picture.RefusedText}"));

    public override IReadOnlyList<string> Inputs =>
        [
            HalfRecipe.File,
            PackRecipe.File,
            "src/Game/Modes/Versus/Files",
            "src/Illustration/Items/Collections.cs",
            "src/Illustration/Hiding",
            "tools/ContentBuilder/Versus",
        ];

    public override IReadOnlyList<Job> After => [.. places.Select(place => pictures[place.Picture])];

    public override IReadOnlyList<string> NeedsOf(string bundle)
    {
        if (places.FirstOrDefault(place => bundle == Half + place.Picture.Name) is { } place)
            return [pictures[place.Picture].Name];
        var pack = packs.FirstOrDefault(pack => bundle == Pack + pack.Name);
        return [.. pack?.Kinds.Select(entry => CollectionJob.BundleOf(entry.Collection)).Distinct() ?? []];
    }

    public override IEnumerable<Pack> Make()
    {
        var halves = places.SelectMany(place => Halves.Of(place, pictures[place.Picture], packs)).ToArray();
        Halves.Check(halves, packs);
        foreach (var place in halves.GroupBy(half => half.Recipe))
            yield return new(
                Half + place.Key.Picture.Name,
                [.. place.Select(half => new BundleFile(KeyOf(half), "Half", DataFile.Write(half.File)))]
            );
        foreach (var pack in packs)
            yield return new(Pack + pack.Name, [new(KeyOf(pack), "Pack", DataFile.Write(pack.Content))]);
        var list = new MatchFile(
            [.. halves.Select(half => new HalfEntry(KeyOf(half), half.File.IsUpper, half.Recipe.Light))],
            [.. packs.Select(KeyOf)],
            [.. HalfRecipe.Lights.Select(TablesJob.EntryOf)]
        );
        yield return new(Name, [new(MatchFile.Key, "Match", DataFile.Write(list))]);
    }

    static string KeyOf(MadeHalf half) => $"versus/halves/{half.Recipe.Picture.Name}_{(half.File.IsUpper ? "upper" : "lower")}";

    static string KeyOf(PackRecipe pack) => $"versus/packs/{pack.Name}";
}
