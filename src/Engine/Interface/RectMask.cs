using SkiaSharp;

namespace Roamly.Engine;

/// <summary>Shows what hangs below it only inside its rectangle. What is cut off takes no hits.</summary>
public sealed class RectMask : Component
{
    SKPaint? _soft;
    SKRect _softened;

    /// <summary>How far the edges are moved inwards.</summary>
    public Insets Inset
    {
        get;
        set
        {
            field = value;
            Object?.World.Changed();
        }
    }

    /// <summary>Over how many units everything fades out below the upper edge.</summary>
    public float SoftTop
    {
        get;
        set
        {
            field = value;
            Object?.World.Changed();
        }
    }

    /// <summary>What stays visible, seen from the pivot.</summary>
    public Box Area => Inset.Inside(Rect.Area);

    /// <summary>Thins out a strip with a soft upper edge that was drawn on a layer of its own.</summary>
    internal void Soften(SKCanvas canvas, SKRect strip)
    {
        if (_soft == null || _softened != strip)
        {
            _softened = strip;
            _soft?.Dispose();
            using var gradient = SKShader.CreateLinearGradient(
                new(0, strip.Top),
                new(0, strip.Bottom),
                [SKColors.Transparent, SKColors.White],
                SKShaderTileMode.Clamp
            );
            _soft = new() { Shader = gradient, BlendMode = SKBlendMode.DstIn };
        }
        canvas.DrawRect(strip, _soft);
    }

    protected internal override void OnDestroyed() => _soft?.Dispose();
}
