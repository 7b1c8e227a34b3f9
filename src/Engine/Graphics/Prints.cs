using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>The prints of all artworks that show or have shown lately.</summary>
public sealed class Prints : IDisposable
{
    readonly Dictionary<(IArtwork, Vector2, ArtState, float), Print> _kept = [];

    public Print Get(IArtwork art, Vector2 size, ArtState state, float pixelsPerUnit, GRContext? gpu)
    {
        var key = (art, size, state, pixelsPerUnit);
        if (_kept.TryGetValue(key, out var print))
            return print;
        print = art.Print(pixelsPerUnit, size, state);
        if (gpu != null && print.Image.ToTextureImage(gpu, false, false) is { } texture)
        {
            print.Image.Dispose();
            print = print with { Image = texture };
        }
        return _kept[key] = print;
    }

    public void Dispose()
    {
        foreach (var print in _kept.Values)
            print.Dispose();
        _kept.Clear();
    }
}
