using System.Text.Json;
using System.Text.RegularExpressions;

namespace Roamly.Engine;

/// <summary>
/// A bundle that the catalog knows. Hash: 32 hexadecimal digits. Dependencies: the names of other bundles that hold something
/// which the files of this one ask for.
/// </summary>
public sealed record CatalogBundle(string Name, string Hash, long Size, IReadOnlyList<string> Dependencies)
{
    /// <summary>The name of its file, beside the catalog.</summary>
    public string File => $"{Name}.bundle";
}

/// <summary>
/// A piece of content: what it is called, which kind of thing it is, and the bundle that holds it under its key.
/// </summary>
public sealed record CatalogEntry(string Key, string Type, string Bundle);

/// <summary>Lists all content and the bundles in which it lies.</summary>
public sealed partial class Catalog
{
    /// <summary>The name of its file.</summary>
    public const string File = "catalog.json";

    /// <summary>No bundle is longer.</summary>
    const long LongestBundle = 1 << 30;

    readonly Dictionary<string, CatalogBundle> _bundles = [];
    readonly Dictionary<string, CatalogEntry> _entries = [];

    /// <summary>Changes with anything in the catalog, and so with any byte of the content.</summary>
    public string Hash { get; }

    public IReadOnlyCollection<CatalogBundle> Bundles => _bundles.Values;

    /// <summary>All content, in the order of its keys.</summary>
    public IReadOnlyCollection<CatalogEntry> Entries => _entries.Values;

    Catalog(byte[] text)
    {
        Hash = Bundle.HashOf(text);
        Listing? listing;
        try
        {
            listing = JsonSerializer.Deserialize<Listing>(text);
        }
        catch (JsonException error)
        {
            throw Wrong(error.Message);
        }
        foreach (var bundle in listing?.Bundles ?? throw Wrong("it lists no bundles"))
            if (bundle is not { Name: not null, Hash: not null, Dependencies: not null })
                throw Wrong("it lists a bundle without a name, a hash or dependencies");
            else if (!Names().IsMatch(bundle.Name) || !Hashes().IsMatch(bundle.Hash))
                throw Wrong($"'{bundle.Name}' with the hash '{bundle.Hash}' can be no bundle");
            else if (bundle.Size is < 0 or > LongestBundle)
                throw Wrong($"bundle '{bundle.Name}' cannot have {bundle.Size} bytes");
            else if (!_bundles.TryAdd(bundle.Name, bundle))
                throw Wrong($"bundle '{bundle.Name}' stands in it twice");
        foreach (var entry in listing.Entries ?? throw Wrong("it lists no content"))
            if (entry is not { Key: not null, Type: not null } || !_bundles.ContainsKey(entry.Bundle ?? ""))
                throw Wrong($"'{entry?.Key}' lies in bundle '{entry?.Bundle}', which does not exist");
            else if (entry.Key.EndsWith(".bundle", StringComparison.Ordinal))
                throw Wrong($"'{entry.Key}' is called like a bundle");
            else if (!_entries.TryAdd(entry.Key, entry))
                throw Wrong($"the key '{entry.Key}' is used twice");
        if (
            _bundles.Values.SelectMany(bundle => bundle.Dependencies).FirstOrDefault(name => !_bundles.ContainsKey(name)) is
            { } lost
        )
            throw Wrong($"a bundle needs '{lost}', which does not exist");
    }

    /// <summary>Reads a catalog; an <see cref="InvalidDataException"/> says what is wrong with a bad one.</summary>
    public static Catalog Read(byte[] text) => new(text);

    /// <summary>Its text, always the same for the same content.</summary>
    public static byte[] Write(IEnumerable<CatalogBundle> bundles, IEnumerable<CatalogEntry> entries) =>
        JsonSerializer.SerializeToUtf8Bytes(
            new Listing(
                [.. bundles.OrderBy(bundle => bundle.Name, StringComparer.Ordinal)],
                [.. entries.OrderBy(entry => entry.Key, StringComparer.Ordinal)]
            ),
            Layout
        );

    public CatalogEntry? Find(string key) => _entries.GetValueOrDefault(key);

    public CatalogBundle BundleOf(CatalogEntry entry) => _bundles[entry.Bundle];

    /// <summary>All bundles that a piece of content takes, its own first.</summary>
    public IEnumerable<CatalogBundle> BundlesFor(CatalogEntry entry) =>
        _bundles[entry.Bundle].Dependencies.Select(name => _bundles[name]).Prepend(_bundles[entry.Bundle]);

    static readonly JsonSerializerOptions Layout = new()
    {
        WriteIndented = true,
        NewLine = "\n",
        IgnoreReadOnlyProperties = true,
    };

    static InvalidDataException Wrong(string why) => new($"The content catalog cannot be used: {why}.");

    /// <summary>Names become files, so they must not lead out of the folder.</summary>
    [GeneratedRegex("^[a-z0-9_]+\\z")]
    private static partial Regex Names();

    [GeneratedRegex("^[0-9a-f]{32}\\z")]
    private static partial Regex Hashes();

    sealed record Listing(CatalogBundle?[]? Bundles, CatalogEntry?[]? Entries);
}
