using Roamly.Game.Content.Files;
using Roamly.Illustration;

namespace Roamly.ContentBuilder;

/// <summary>What is searched in a match, with the collections that have pictures of it: as few as possible.</summary>
public sealed record PackRecipe(string Name, IReadOnlyList<(ItemKind Kind, Collection Collection)> Kinds)
{
    public const string File = "content/versus/packs.txt";

    /// <summary>A match has twenty things, five of each kind.</summary>
    const int Count = 4;

    /// <param name="places">Where matches are played: a pack may be searched in any of them.</param>
    public static IReadOnlyList<PackRecipe> ReadAll(Recipe list, IReadOnlyList<HalfRecipe> places)
    {
        PackRecipe[] packs = [.. list.Names.ToArray().Select(name => Read(list, name))];
        foreach (var pack in packs)
        foreach (var (kind, _) in pack.Kinds)
            if (places.FirstOrDefault(place => place.Picture.Place.FullOf.Contains(kind.Name)) is { } full)
                throw list.Wrong(
                    pack.Name,
                    $"'{kind.Name}' can't be searched in matches: {full.Picture.Name} is full of them. Take another kind."
                );
        return packs;
    }

    static PackRecipe Read(Recipe list, string name)
    {
        var known = Collections.All.SelectMany(collection => collection.Kinds).Distinct().ToArray();
        var kinds = list.Words(name).Select(word => list.OneOf(name, word, known, kind => kind.Name)).Distinct().ToArray();
        if (kinds.Length != Count)
            throw list.Wrong(name, $"A pack has {Count} different kinds.");
        var collections = Collections.All.OrderByDescending(collection => kinds.Count(collection.Kinds.Contains)).ToArray();
        return new(name, [.. kinds.Select(kind => (kind, collections.First(collection => collection.Kinds.Contains(kind))))]);
    }

    public PackFile Content =>
        new([.. Kinds.Select(static entry => new PackItem(entry.Kind.Name, CollectionJob.KeyOf(entry.Collection)))]);
}
