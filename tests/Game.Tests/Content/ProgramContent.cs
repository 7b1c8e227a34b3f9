using System.Text.Json.Nodes;
using Roamly.Engine;
using Path = System.IO.Path;

namespace Code.Tests;

/// <summary>The content of the build as another version of the game might have it.</summary>
static class ProgramContent
{
    static readonly string Built = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>What a magnifier costs in a journey of so many places.</summary>
    public static int PriceAmong(int places) => 10 * places;

    /// <summary>Writes it as it lies beside a program.</summary>
    /// <param name="order">The places of the journey. What belongs to others is left out.</param>
    public static void Ship(string folder, params string[] order) =>
        Write(order, "", bundle => Path.Combine(folder, bundle.File), Path.Combine(folder, Catalog.File));

    /// <summary>Writes it as a web server shows it.</summary>
    /// <inheritdoc cref="Ship"/>
    /// <param name="changed">A place that is another one than in the build.</param>
    public static void Publish(string folder, string[] order, string changed = "") =>
        Write(
            order,
            changed,
            bundle => Path.Combine(folder, "bundles", bundle.Name, $"{bundle.Hash}.bundle"),
            Path.Combine(folder, Computer.Version, Catalog.File)
        );

    static void Write(string[] order, string changed, Func<CatalogBundle, string> place, string catalogPath)
    {
        var catalog = Catalog.Read(File.ReadAllBytes(Path.Combine(Built, Catalog.File)));
        string[] others =
        [
            .. catalog.Entries.Where(entry => entry.Type == "Level").Select(entry => Path.GetFileName(entry.Key)).Except(order),
        ];
        var bundles = new List<CatalogBundle>();
        foreach (var bundle in Without(others, catalog))
        {
            string file = Path.Combine(Built, bundle.File);
            var written = bundle;
            if (bundle.Name is "content" or "configuration" or "texts" || bundle.Name == changed)
                written = Rewrite(bundle, order, others, file = Path.GetTempFileName());
            Directory.CreateDirectory(Path.GetDirectoryName(place(written))!);
            File.Delete(place(written));
            if (written == bundle)
                File.CreateSymbolicLink(place(written), file);
            else
                File.Move(file, place(written));
            bundles.Add(written);
        }
        var names = bundles.Select(bundle => bundle.Name).ToHashSet();
        Directory.CreateDirectory(Path.GetDirectoryName(catalogPath)!);
        File.WriteAllBytes(catalogPath, Catalog.Write(bundles, catalog.Entries.Where(entry => names.Contains(entry.Bundle))));
    }

    /// <summary>All bundles but those of some levels, their photos, and the pictures that only they show.</summary>
    static IEnumerable<CatalogBundle> Without(string[] levels, Catalog catalog)
    {
        var gone = catalog.Bundles.ToLookup(bundle => levels.Contains(bundle.Name.Replace("_preview", "")));
        var needed = gone[false].SelectMany(bundle => bundle.Dependencies).ToHashSet();
        var pictures = gone[true].SelectMany(bundle => bundle.Dependencies).Where(name => name.StartsWith("picture_"));
        return gone[false].ExceptBy(pictures.Except(needed), bundle => bundle.Name);
    }

    static CatalogBundle Rewrite(CatalogBundle bundle, string[] order, string[] others, string file)
    {
        using var built = Bundle.Open(Path.Combine(Built, bundle.File));
        string hash = Bundle.Write(
            file,
            built
                .Entries.Select(entry => new BundleFile(entry.Key, entry.Type, Rewrite(entry.Key, built.Read(entry.Key))))
                .Append(new("new", "Text", []))
        );
        return bundle with { Hash = hash, Size = new FileInfo(file).Length };

        byte[] Rewrite(string key, byte[] bytes)
        {
            if (key == ContentFile.Key)
            {
                var content = DataFile.Read<ContentFile>(bytes);
                var levels = content.Levels.Where(level => order.Contains(level.ID));
                return DataFile.Write(content with { Levels = [.. levels], Events = [], DailyLevels = [], ChallengeGroups = [] });
            }
            if (key.StartsWith("texts/", StringComparison.Ordinal))
            {
                var file = DataFile.Read<TextFile>(bytes);
                return DataFile.Write(file with { Texts = file.Texts.Where(text => !others.Contains(text.Key)).ToDictionary() });
            }
            if (key != "default-game-config")
                return bytes;
            var configuration = JsonNode.Parse(bytes)!;
            configuration["progression"]!["Levels"] = new JsonArray([.. order.Select(id => (JsonNode)id)]);
            configuration["coins_data"]!["Prices"]!["magnifier"] = PriceAmong(order.Length);
            return System.Text.Encoding.UTF8.GetBytes(configuration.ToJsonString());
        }
    }
}
