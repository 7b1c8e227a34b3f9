namespace Roamly.Engine;

/// <summary>One list of content: the catalog of a folder with bundles, or the templates that are written in code.</summary>
/// <param name="id">Tells it from other sources.</param>
/// <param name="hash">The version of its catalog as 32 hexadecimal digits; code has none.</param>
public sealed class ContentSource(string id, string? hash)
{
    readonly Dictionary<string, ContentLocation> _locations = [];

    public string Id { get; } = id;
    public string? Hash { get; } = hash;
    public IReadOnlyCollection<string> Keys => _locations.Keys;

    public ContentLocation? Find(string key) => _locations.GetValueOrDefault(key);

    internal void Add(ContentLocation location)
    {
        if (!_locations.TryAdd(location.Key, location))
            throw new ArgumentException($"The content key '{location.Key}' is used twice.");
    }

    internal static ContentSource Of(string folder, Catalog catalog)
    {
        var source = new ContentSource(folder, catalog.Hash);
        var bundles = catalog.Bundles.ToDictionary(
            bundle => bundle.Name,
            bundle => new ContentLocation($"{bundle.Name}.bundle", ContentLocation.Bundle, bundle.Hash, bundle.Size, [])
        );
        foreach (var bundle in bundles.Values)
            source.Add(bundle);
        foreach (var entry in catalog.Entries)
        {
            var own = catalog.BundleOf(entry);
            source.Add(
                new(entry.Key, entry.Type, null, 0, [bundles[own.Name], .. own.Dependencies.Select(name => bundles[name])])
            );
        }
        return source;
    }
}
