using Roamly.Engine;

namespace Roamly.ContentBuilder.Tests;

public sealed class PublicationTests : IDisposable
{
    readonly string _root = Directory.CreateTempSubdirectory("publication").FullName;

    string Built => Path.Combine(_root, "built");
    string Web => Path.Combine(_root, "web");

    public void Dispose() => Directory.Delete(_root, recursive: true);

    [Fact]
    public void Publishing_only_adds_and_says_what_players_will_notice()
    {
        Build(("list", 1000), ("levels/harbour", 5000));
        Publish();
        Assert.Equal("There is nothing new.", Publish());
        string[] first = Files();

        Build(("list", 250_000), ("levels/harbour", 5000), ("levels/market", 900_000));
        Assert.StartsWith("New places: market. Every player fetches 0.25 MB", Publish());
        Assert.Empty(first.Except(Files()));
        Assert.Equal(first.Length + 2, Files().Length);
        Assert.Contains($"{Computer.Version}/catalog.json", Files());
    }

    [Fact]
    public void What_players_may_have_cannot_be_left_out()
    {
        Build(("list", 1000), ("levels/harbour", 5000));
        Publish();
        byte[] catalog = File.ReadAllBytes(Path.Combine(Web, Computer.Version, Catalog.File));
        Build(("list", 2000));
        Assert.Contains("'levels/harbour' is missing", Assert.Throws<ContentError>(Publish).Message);
        Assert.Equal(catalog, File.ReadAllBytes(Path.Combine(Web, Computer.Version, Catalog.File)));
    }

    string Publish() => new Publication(Built, Web).Write();

    string[] Files() =>
        [
            .. Directory
                .GetFiles(Web, "*", SearchOption.AllDirectories)
                .Select(file => Path.GetRelativePath(Web, file).Replace('\\', '/')),
        ];

    void Build(params (string Key, int Size)[] files)
    {
        Directory.CreateDirectory(Built);
        var bundles = new List<CatalogBundle>();
        foreach (var (key, size) in files)
        {
            string name = Path.GetFileName(key),
                path = Path.Combine(Built, $"{name}.bundle"),
                hash = Bundle.Write(path, [new(key, "Level", new byte[size])]);
            bundles.Add(new(name, hash, new FileInfo(path).Length, []));
        }
        File.WriteAllBytes(
            Path.Combine(Built, Catalog.File),
            Catalog.Write(bundles, files.Select(file => new CatalogEntry(file.Key, "Level", Path.GetFileName(file.Key))))
        );
    }
}
