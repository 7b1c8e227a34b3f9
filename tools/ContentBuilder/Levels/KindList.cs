using Roamly.Illustration;

namespace Roamly.ContentBuilder;

/// <summary>The kinds that a level hides: known, each named once, and none of them what its place is full of.</summary>
public static class KindList
{
    public static ItemKind[] Read(Recipe recipe, string name, Place place) => Read(recipe, name, recipe.Words(name), place);

    /// <param name="words">Those words of the line that name kinds.</param>
    public static ItemKind[] Read(Recipe recipe, string name, string[] words, Place place)
    {
        var kinds = words.Select(word => recipe.OneOf(name, word, ItemKind.All, kind => kind.Name)).ToArray();
        if (kinds.GroupBy(kind => kind).FirstOrDefault(group => group.Count() > 1) is { } twice)
            throw recipe.Wrong(name, $"'{twice.Key.Name}' is listed twice. Name every kind once.");
        if (kinds.FirstOrDefault(kind => place.FullOf.Contains(kind.Name)) is { } common)
            throw recipe.Wrong(
                name,
                $"'{common.Name}' can't be hidden here: the place is full of them. Take a kind that is none of: "
                    + $"{string.Join(", ", place.FullOf)}."
            );
        return kinds;
    }
}
