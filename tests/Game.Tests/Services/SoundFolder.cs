using Roamly.Engine;

namespace Code.Tests;

/// <summary>Content that consists of short silent sounds.</summary>
sealed class SoundFolder : IDisposable
{
    /// <summary>Half a second of silence.</summary>
    public static readonly byte[] Silence = OggOpus.Encode(new float[OggOpus.Rate], loop: false, 64000);

    readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public SoundFolder(HeadlessHost host, params string[] keys)
    {
        string hash = Bundle.Write(
            System.IO.Path.Combine(_folder, "sounds.bundle"),
            keys.Select(key => new BundleFile(key, "Sound", Silence))
        );
        var catalog = Catalog.Write(
            [new("sounds", hash, 0, [])],
            keys.Select(key => new CatalogEntry(key, "Sound", "sounds")).ToArray()
        );
        File.WriteAllBytes(System.IO.Path.Combine(_folder, Catalog.File), catalog);
        host.App.Content.Shipped = _folder;
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
