using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>Pixels that sprites and images show: a decoded <see cref="PictureTexture"/>, or what a camera has drawn.</summary>
public abstract class Texture : IDisposable
{
    /// <summary>In pixels, as all measures of a texture.</summary>
    public abstract int Width { get; }

    public abstract int Height { get; }

    public Vector2 Size => new(Width, Height);

    public abstract void Dispose();

    /// <summary>Whether several sprites may show parts of its one image, so that it pays to draw them together.</summary>
    internal abstract bool HoldsSprites { get; }

    /// <summary>Its pieces, ready for this graphics card.</summary>
    internal abstract ReadOnlySpan<Tile> Tiles(GRContext? gpu);

    /// <summary>A piece of a texture. Its image may reach a little further than the area for which it is there.</summary>
    /// <param name="Area">What it shows of the texture, from the upper left corner.</param>
    /// <param name="Origin">Where the upper left pixel of the image lies in the texture.</param>
    /// <param name="Zoom">How many times as large as the texture the image is.</param>
    internal readonly record struct Tile(SKImage Image, SKRectI Area, SKPointI Origin, int Zoom = 1)
    {
        /// <summary>Where a part of the texture lies on the image.</summary>
        public SKRect Find(SKRect part) =>
            SKRect.Create((part.Left - Origin.X) * Zoom, (part.Top - Origin.Y) * Zoom, part.Width * Zoom, part.Height * Zoom);
    }
}
