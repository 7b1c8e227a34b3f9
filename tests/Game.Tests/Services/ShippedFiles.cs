using System.Text;
using Roamly.Engine;
using Path = System.IO.Path;

namespace Code.Tests;

/// <summary>A folder with content that seems to have come with the program.</summary>
sealed class ShippedFiles : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("shipped").FullName;

    public ShippedFiles(App app, params (string Key, string Text)[] files)
    {
        string hash = Bundle.Write(
            Path.Combine(_folder, "shipped.bundle"),
            files.Select(file => new BundleFile(file.Key, "Text", Encoding.UTF8.GetBytes(file.Text)))
        );
        var entries = files.Select(file => new CatalogEntry(file.Key, "Text", "shipped"));
        File.WriteAllBytes(Path.Combine(_folder, Catalog.File), Catalog.Write([new("shipped", hash, 0, [])], [.. entries]));
        app.Content.Shipped = _folder;
    }

    public static (string, string) Texts(string language, params (string Key, string Text)[] texts)
    {
        var file = new TextFile(language, texts.ToDictionary(one => one.Key, one => one.Text));
        return ("texts/" + language, Encoding.UTF8.GetString(DataFile.Write(file)));
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
