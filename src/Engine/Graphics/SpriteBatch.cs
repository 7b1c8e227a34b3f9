using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// Collects sprites that lie one after the other in the same texture and draws them in one call, which costs a third of single
/// ones. It makes no garbage.
/// </summary>
sealed class SpriteBatch : IDisposable
{
    /// <summary>Of the smaller copies the nearest one: a mixture of two costs a fifth more and looks alike.</summary>
    internal static readonly SKSamplingOptions Sampling = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    /// <summary>The same where no smaller copy would be chosen anyway; looking for one costs time.</summary>
    static readonly SKSamplingOptions Large = new(SKFilterMode.Linear);

    /// <summary>Skia draws whole arrays. What is left over of one has no size and costs next to nothing.</summary>
    static readonly int[] Lengths = [1, 8, 64, 512];

    /// <summary>Pixels by which a corner may miss its place unnoticed.</summary>
    const float Tolerance = .05f;

    readonly (SKRect[] Parts, SKRotationScaleMatrix[] Places, SKColor[] Tints)[] _arrays = Array.ConvertAll(
        Lengths,
        length => (new SKRect[length], new SKRotationScaleMatrix[length], new SKColor[length])
    );

    readonly SKPaint _paint = new();
    SKCanvas _canvas = null!;
    SKImage? _image;
    SKColorFilter? _filter;
    int _count;
    bool _onCard;

    public void Begin(SKCanvas canvas, bool onCard) => (_canvas, _onCard) = (canvas, onCard);

    /// <param name="part">What to draw of the image.</param>
    /// <param name="toPixels">From the part's pixels, counted from its upper left corner, to those of the canvas.</param>
    public void Add(SKImage image, SKRect part, Matrix3x2 toPixels, SKColor tint, SKColorFilter? filter)
    {
        if (!FitsWithOthers(toPixels, MathF.Max(part.Width, part.Height)))
        {
            DrawAlone(image, part, SKRect.Create(part.Width, part.Height), toPixels, tint, filter);
            return;
        }
        if (image != _image || filter != _filter || _count == Lengths[^1])
            Flush();
        (_image, _filter) = (image, filter);
        var (parts, places, tints) = _arrays[^1];
        parts[_count] = part;
        places[_count] = new(toPixels.M11, toPixels.M12, toPixels.M31, toPixels.M32);
        tints[_count++] = tint;
    }

    public void Flush()
    {
        if (_count == 0)
            return;
        var all = _arrays[^1];
        int size = 0;
        while (Lengths[size] < _count)
            size++;
        var fitting = _arrays[size];
        if (fitting != all)
        {
            all.Parts.AsSpan(0, _count).CopyTo(fitting.Parts);
            all.Places.AsSpan(0, _count).CopyTo(fitting.Places);
            all.Tints.AsSpan(0, _count).CopyTo(fitting.Tints);
        }
        fitting.Places.AsSpan(_count).Clear();
        _count = 0;
        _paint.ColorFilter = _filter;
        _paint.Color = SKColors.White;
        _canvas.Save();
        _canvas.ResetMatrix();
        _canvas.DrawAtlas(_image, fitting.Parts, fitting.Places, fitting.Tints, SKBlendMode.Modulate, Sampling, _paint);
        _canvas.Restore();
    }

    public void Dispose() => _paint.Dispose();

    /// <summary>
    /// Sprites that are drawn together can be turned and scaled, not mirrored or stretched. Without a graphics card they cannot
    /// be made smaller either, for then the smaller copies of the image are not used.
    /// </summary>
    bool FitsWithOthers(Matrix3x2 toPixels, float length)
    {
        float skew = MathF.Abs(toPixels.M11 - toPixels.M22) + MathF.Abs(toPixels.M12 + toPixels.M21);
        return skew * length < Tolerance && (_onCard || toPixels.GetDeterminant() > .99f);
    }

    /// <param name="place">Where it lies. Neighbours that are seen the same way meet without a seam.</param>
    /// <param name="toPixels">From there to the pixels of the canvas.</param>
    public void DrawAlone(SKImage image, SKRect part, SKRect place, Matrix3x2 toPixels, SKColor tint, SKColorFilter? filter)
    {
        Flush();
        bool white = tint.WithAlpha(255) == SKColors.White;
        using var tinted = white ? null : SKColorFilter.CreateBlendMode(tint.WithAlpha(255), SKBlendMode.Modulate);
        using var both = tinted != null && filter != null ? SKColorFilter.CreateCompose(filter, tinted) : null;
        _paint.ColorFilter = both ?? tinted ?? filter;
        _paint.Color = SKColors.White.WithAlpha(tint.Alpha);
        float scale = place.Width / part.Width;
        var sampling = MathF.Abs(toPixels.GetDeterminant()) * scale * scale > .5f ? Large : Sampling;
        _canvas.Save();
        _canvas.SetMatrix(Painter.ToSkia(toPixels));
        _canvas.DrawImage(image, part, place, sampling, _paint);
        _canvas.Restore();
        _paint.ColorFilter = null;
    }
}
