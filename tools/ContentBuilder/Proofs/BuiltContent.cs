using Roamly.Engine;
using Roamly.Game.Content.Files;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>Finished content, read by key as the game reads it.</summary>
public sealed class BuiltContent(string folder)
{
    readonly Catalog _catalog = Catalog.Read(File.ReadAllBytes(Path.Combine(folder, Catalog.File)));

    public IEnumerable<string> KeysOf(string type) =>
        _catalog.Entries.Where(entry => entry.Type == type).Select(entry => entry.Key);

    public byte[] Bytes(string key)
    {
        var entry = _catalog.Find(key) ?? throw new KeyNotFoundException($"There is no content '{key}'.");
        var listed = _catalog.BundleOf(entry);
        using var bundle = Bundle.Open(Path.Combine(folder, listed.File), listed.Hash);
        return bundle.Read(key);
    }

    public T Data<T>(string key) => DataFile.Read<T>(Bytes(key));

    public SKBitmap Image(string key) => SKBitmap.Decode(Bytes(key)) ?? throw new InvalidDataException($"'{key}' is no picture.");

    /// <summary>Grey shapes, as masks.</summary>
    public SKBitmap Shapes(string key)
    {
        using var grey = Image(key);
        var masks = new SKBitmap(new SKImageInfo(grey.Width, grey.Height, SKColorType.Alpha8, SKAlphaType.Premul));
        using var canvas = new SKCanvas(masks);
        using var filter = SKColorFilter.CreateLumaColor();
        using var paint = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.Src };
        canvas.DrawBitmap(grey, 0, 0, default(SKSamplingOptions), paint);
        return masks;
    }
}
