using System.Globalization;
using Roamly.Engine;

namespace Roamly.ContentBuilder;

/// <summary>
/// Puts the built content where a web server gives it away. Nothing is ever taken away there or changed, but for the catalog,
/// which comes last: players who are just fetching something notice nothing.
/// </summary>
/// <param name="built">The folder with the built content.</param>
/// <param name="folder">What the server shows under its address.</param>
public sealed class Publication(string built, string folder)
{
    string CatalogPath => Path.Combine(folder, Computer.Version, Catalog.File);

    /// <summary>Writes what is new, and says what that means for players.</summary>
    public string Write()
    {
        byte[] text = File.ReadAllBytes(Path.Combine(built, Catalog.File));
        var catalog = Catalog.Read(text);
        var before = File.Exists(CatalogPath) ? Catalog.Read(File.ReadAllBytes(CatalogPath)) : null;
        if (before?.Hash == catalog.Hash)
            return "There is nothing new.";
        if (before?.Entries.FirstOrDefault(entry => catalog.Find(entry.Key) == null) is { } lost)
            throw new ContentError(
                Path.Combine(built, Catalog.File),
                1,
                $"'{lost.Key}' is missing, and players may have it. Bring it back, or raise the version of the program."
            );
        foreach (var bundle in catalog.Bundles)
            Add(bundle);
        Replace(CatalogPath, unfinished => File.WriteAllBytes(unfinished, text));
        return before == null ? $"Published for Roamly {Computer.Version}." : Compare(before, catalog, text.Length);
    }

    void Add(CatalogBundle bundle)
    {
        string path = Path.Combine(folder, "bundles", bundle.Name, $"{bundle.Hash}.bundle");
        if (!File.Exists(path))
            Replace(path, unfinished => File.Copy(Path.Combine(built, bundle.File), unfinished));
    }

    /// <summary>A file appears whole or not at all.</summary>
    static void Replace(string path, Action<string> write)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        string unfinished = $"{path}.part";
        File.Delete(unfinished);
        write(unfinished);
        File.Move(unfinished, path, overwrite: true);
    }

    static string Compare(Catalog before, Catalog catalog, int length)
    {
        var places = catalog.Entries.Where(entry => entry.Type == "Level" && before.Find(entry.Key) == null).ToArray();
        var known = before.Bundles.Select(bundle => bundle.Hash).ToHashSet();
        long changed = before
            .Entries.SelectMany(entry => catalog.BundlesFor(catalog.Find(entry.Key)!))
            .DistinctBy(bundle => bundle.Hash)
            .Where(bundle => !known.Contains(bundle.Hash))
            .Sum(bundle => bundle.Size);
        string names = places.Length == 0 ? "none" : string.Join(", ", places.Select(place => Path.GetFileName(place.Key))),
            size = ((changed + length) / 1e6).ToString("0.00", CultureInfo.InvariantCulture);
        return $"New places: {names}. Every player fetches {size} MB before they show, and each place when it is wanted.";
    }
}
