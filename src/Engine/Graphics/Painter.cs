using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// Draws one frame: knows the way from the world to the pixels, and how much of what is drawn now shines through. Everything is
/// drawn with y downwards in its own place, so pictures and letters stand upright.
/// </summary>
public sealed class Painter
{
    static readonly Matrix4x4 Flip = Matrix4x4.CreateScale(1, -1, 1);

    readonly Stack<float> _alphas = new();

    internal Painter(SKCanvas canvas, GRContext? gpu)
    {
        Canvas = canvas;
        Gpu = gpu;
    }

    public SKCanvas Canvas { get; }
    public GRContext? Gpu { get; }

    /// <summary>From the world to pixels, y downwards.</summary>
    public Matrix4x4 View { get; internal set; } = Matrix4x4.Identity;

    /// <summary>How visible everything is that is drawn now, from the groups around it.</summary>
    public float Alpha { get; private set; } = 1;

    /// <summary>Pixels for one unit of the place that was entered last.</summary>
    public float PixelsPerUnit { get; private set; } = 1;

    /// <summary>Makes the transform's place the one to draw in.</summary>
    public void Enter(Transform place)
    {
        var way = Flip * place.ToWorld * View;
        PixelsPerUnit = MathF.Sqrt(MathF.Abs(way.M11 * way.M22 - way.M12 * way.M21));
        Canvas.SetMatrix(new SKMatrix(way.M11, way.M21, way.M41, way.M12, way.M22, way.M42, 0, 0, 1));
    }

    public void PushAlpha(float alpha)
    {
        _alphas.Push(Alpha);
        Alpha *= alpha;
    }

    public void PopAlpha() => Alpha = _alphas.Pop();

    /// <summary>A rectangle of the place, which counts y upwards, as Skia wants it.</summary>
    internal static SKRect Upright(Box box) => new(box.Min.X, -box.Max.Y, box.Max.X, -box.Min.Y);
}
