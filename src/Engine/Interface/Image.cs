using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>How a sprite of another shape fits into its rectangle.</summary>
public enum ImageFit
{
    Stretched,

    /// <summary>Whole, and as large as it can be.</summary>
    Inside,

    /// <summary>Without gaps; what sticks out is cut off.</summary>
    Covering,
}

/// <summary>From where an image fills up.</summary>
public enum FillWay
{
    FromLeft,
    FromBottom,

    /// <summary>Round the middle, from the top like the hand of a clock.</summary>
    Clock,
}

/// <summary>Shows a sprite or, if it has one, an artwork as large as the rectangle.</summary>
public sealed class Image : ArtGraphic
{
    /// <summary>A sprite of so many pixels a unit shows one pixel a unit of the canvas.</summary>
    const float SpritePixels = 100;

    Sprite? _cut;
    Vector2 _cutFor;

    public IArtwork? Art
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>In which state the artwork is shown.</summary>
    public ArtState State
    {
        get;
        set => Set(ref field, value);
    }

    public Sprite? Sprite
    {
        get;
        set => Set(ref field, value);
    }

    public ImageFit Fit
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Whether the sprite's border keeps its size.</summary>
    public bool IsSliced
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>How its sprite is drawn; one that is changed for this image alone must be a copy.</summary>
    public Material? Material
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>How much of it shows, from 0 to 1.</summary>
    public float FillAmount
    {
        get;
        set => Set(ref field, Math.Clamp(value, 0, 1));
    } = 1;

    /// <summary>Whether it ends in a half circle where it is cut from the left.</summary>
    public bool EndsRound
    {
        get;
        set => Set(ref field, value);
    }

    public FillWay FillWay
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>
    /// How much of it shows around something that covers its middle, which is not drawn then; 0 if all can be seen.
    /// </summary>
    public float Edge
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Gives the rectangle the natural size of what it shows.</summary>
    public void SetNativeSize() => Rect.Size = Art?.Size ?? Sprite?.Size * SpritePixels ?? Rect.Size;

    internal override Box Reach =>
        Overhang is { } more ? Box.Around(Rect.Area.Centre, Rect.Area.Size + new Vector2(2 * more)) : base.Reach;

    internal override Imprint? Drawn => Art == null || IsCut ? null : Imprint;

    internal override void Draw(Painter painter)
    {
        if (FillAmount <= 0 || Art == null && Sprite == null)
            return;
        var area = Rect.Area;
        if (IsCut)
            painter.Canvas.Save();
        if (FillAmount < 1)
            ClipToFill(painter.Canvas, Painter.Upright(area));
        if (Edge > 0)
            painter.Canvas.ClipRect(SKRect.Inflate(Painter.Upright(area), -Edge, -Edge), SKClipOperation.Difference);
        if (Art != null)
            Show(painter, Art, area, State, Colour);
        else
            Show(painter, Sprite!, area);
        if (IsCut)
            painter.Canvas.Restore();
    }

    bool IsCut => FillAmount < 1 || Edge > 0;

    void Show(Painter painter, Sprite sprite, Box area)
    {
        if (_cut == null || Fit == ImageFit.Covering && _cutFor != area.Size)
        {
            var part = Fit == ImageFit.Covering ? Covering(sprite.Part, area.Size) : sprite.Part;
            (_cut, _cutFor) = (new(sprite.Texture, part, sprite.PixelsPerUnit / SpritePixels, border: sprite.Border), area.Size);
        }
        if (Fit == ImageFit.Inside)
            area = Box.Around(area.Centre, Within(area.Size, sprite.Size));
        painter.Draw(_cut, area, Colour, Material, IsSliced);
    }

    /// <summary>The largest rectangle of a shape inside another one.</summary>
    static Vector2 Within(Vector2 room, Vector2 shape) => shape * MathF.Min(room.X / shape.X, room.Y / shape.Y);

    static Box Covering(Box part, Vector2 shape) =>
        shape is { X: > 0, Y: > 0 } ? Box.Around(part.Centre, Within(part.Size, shape)) : part;

    void ClipToFill(SKCanvas canvas, SKRect area)
    {
        // Shadows and outlines stick out of the rectangle on the sides that are not cut.
        const float reach = 100;
        if (FillWay == FillWay.FromLeft && EndsRound)
        {
            using var round = new SKRoundRect(
                new(area.Left - reach, area.Top, area.Left + area.Width * FillAmount, area.Bottom),
                area.Height / 2
            );
            canvas.ClipRoundRect(round, antialias: true);
        }
        else if (FillWay == FillWay.FromLeft)
            canvas.ClipRect(new(area.Left - reach, area.Top - reach, area.Left + area.Width * FillAmount, area.Bottom + reach));
        else if (FillWay == FillWay.FromBottom)
            canvas.ClipRect(
                new(area.Left - reach, area.Bottom - area.Height * FillAmount, area.Right + reach, area.Bottom + reach)
            );
        else
        {
            using var builder = new SKPathBuilder();
            builder.MoveTo(area.MidX, area.MidY);
            builder.ArcTo(SKRect.Inflate(area, reach + area.Width, reach + area.Height), -90, 360 * FillAmount, false);
            builder.Close();
            using var slice = builder.Detach();
            canvas.ClipPath(slice, antialias: true);
        }
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        _cut = null;
        Object?.World.Changed();
    }
}
