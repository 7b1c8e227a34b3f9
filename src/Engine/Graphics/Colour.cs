using SkiaSharp;

namespace Roamly.Engine;

/// <summary>A colour with four channels from 0 to 1, not premultiplied.</summary>
public readonly record struct Colour(float Red, float Green, float Blue, float Alpha = 1)
{
    public static readonly Colour White = new(1, 1, 1),
        Black = new(0, 0, 0),
        Clear = new(0, 0, 0, 0);

    public static implicit operator Colour(SKColor colour) =>
        new(colour.Red / 255f, colour.Green / 255f, colour.Blue / 255f, colour.Alpha / 255f);

    public static Colour Hex(string hex) => SKColor.Parse(hex);

    public static Colour Lerp(Colour a, Colour b, float share) =>
        new(
            float.Lerp(a.Red, b.Red, share),
            float.Lerp(a.Green, b.Green, share),
            float.Lerp(a.Blue, b.Blue, share),
            float.Lerp(a.Alpha, b.Alpha, share)
        );

    public Colour Fade(float alpha) => this with { Alpha = alpha };

    internal SKColorF Float => new(Red, Green, Blue, Alpha);

    internal SKColor Bytes => (SKColor)Float;
}
