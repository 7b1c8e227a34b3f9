using SkiaSharp;

namespace Roamly.Engine;

/// <summary>Pixels that a camera draws, to be shown somewhere in the interface.</summary>
public sealed class RenderTexture(int width, int height) : Texture
{
    readonly Tile[] _tiles = new Tile[1];
    SKSurface? _surface;
    GRContext? _gpu;

    // A rectangle that has not been laid out yet asks for no pixels at all, and a camera would divide by them.
    public override int Width { get; } = Math.Max(1, width);
    public override int Height { get; } = Math.Max(1, height);

    internal override bool HoldsSprites => false;

    /// <summary>Frees the pixels. A camera that draws into it again brings them back.</summary>
    public override void Dispose()
    {
        _tiles[0].Image?.Dispose();
        _tiles[0] = default;
        _surface?.Dispose();
        _surface = null;
    }

    /// <summary>Where a camera draws.</summary>
    internal SKCanvas Begin(GRContext? gpu)
    {
        if (_surface == null || gpu != _gpu)
            Create(gpu);
        // As long as somebody holds the last image, Skia would copy all of it before it draws.
        _tiles[0].Image?.Dispose();
        _tiles[0] = default;
        return _surface!.Canvas;
    }

    internal override ReadOnlySpan<Tile> Tiles(GRContext? gpu)
    {
        if (_surface == null || gpu != _gpu)
            Create(gpu);
        if (_tiles[0].Image == null)
            _tiles[0] = new(_surface!.Snapshot(), new(0, 0, Width, Height), default);
        return _tiles;
    }

    void Create(GRContext? gpu)
    {
        Dispose();
        _gpu = gpu;
        var info = new SKImageInfo(Width, Height);
        _surface = gpu == null ? SKSurface.Create(info) : SKSurface.Create(gpu, false, info);
    }
}
