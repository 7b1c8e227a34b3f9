using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// Chooses the images for pictures that are seen from near: their close-ups where these are there, and the picture itself elsewhere.
/// A thing is as sharp as the picture behind it, or it would give itself away.
/// </summary>
sealed class Lens(CloseUps closeUps)
{
    /// <summary>
    /// Pixels of the canvas for one of the picture from which on it looks soft. Before that, a close-up would be made smaller by so
    /// much that it needed smaller copies.
    /// </summary>
    const float Near = 1.42f;

    /// <summary>A side of the parts in which a large picture is drawn, in its own pixels.</summary>
    const int Size = 256;

    readonly List<Texture.Tile> _tiles = [];

    /// <summary>Where large pictures are still soft.</summary>
    readonly List<SKRect> _soft = [];

    SKCanvas _canvas = null!;
    GRContext? _gpu;
    bool _isNear;

    public void Begin(SKCanvas canvas, GRContext? gpu)
    {
        (_canvas, _gpu, _isNear) = (canvas, gpu, false);
        _soft.Clear();
    }

    /// <summary>The tiles of a texture for one part of it.</summary>
    /// <param name="way">From the pixels of the texture to those of the canvas.</param>
    public ReadOnlySpan<Texture.Tile> Tiles(Texture texture, SKRect part, Matrix3x2 way)
    {
        var tiles = texture.Tiles(_gpu);
        if (texture is not PictureTexture { CloseUp: not null } picture)
            return tiles;
        if (!picture.HoldsSprites)
            _isNear = MathF.Abs(way.GetDeterminant()) > Near * Near;
        if (!_isNear)
            return tiles;
        _tiles.Clear();
        if (!picture.HoldsSprites)
            Divide(picture, part, way);
        else if (closeUps.Get(picture, SKRectI.Round(part)) is { } image && !IsSoft(Painter.ToSkia(way).MapRect(part)))
            _tiles.Add(new(image, SKRectI.Round(part), SKRectI.Round(part).Location, PictureTexture.Zoom));
        else
            return tiles;
        return CollectionsMarshal.AsSpan(_tiles);
    }

    bool IsSoft(SKRect place)
    {
        foreach (var soft in _soft)
            if (soft.IntersectsWith(place))
                return true;
        return false;
    }

    /// <summary>Only what is seen of a large picture needs close-ups.</summary>
    void Divide(PictureTexture picture, SKRect part, Matrix3x2 way)
    {
        Matrix3x2.Invert(way, out var back);
        var seen = SKRectI.Ceiling(
            SKRect.Intersect(part, Painter.ToSkia(back).MapRect(_canvas.DeviceClipBounds)),
            outwards: true
        );
        closeUps.Look(seen);
        foreach (var tile in picture.Tiles(_gpu))
        {
            var area = SKRectI.Intersect(tile.Area, seen);
            for (int y = area.Top / Size * Size; y < area.Bottom; y += Size)
            for (int x = area.Left / Size * Size; x < area.Right; x += Size)
            {
                var cell = SKRectI.Intersect(tile.Area, SKRectI.Create(x, y, Size, Size));
                // With one more pixel on each side no seam shows.
                var drawn = SKRectI.Inflate(cell, 1, 1);
                if (closeUps.Get(picture, drawn) is { } image)
                {
                    _tiles.Add(new(image, cell, drawn.Location, PictureTexture.Zoom));
                    continue;
                }
                _tiles.Add(tile with { Area = cell });
                _soft.Add(Painter.ToSkia(way).MapRect(cell));
            }
        }
    }
}
