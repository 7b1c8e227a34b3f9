using System.Numerics;

namespace Roamly.Engine;

/// <summary>Shows words. <see cref="Graphic.Colour"/> is that of the letters; their outline belongs to the font.</summary>
public sealed class Label : ArtGraphic
{
    IArtwork? _art;
    Writing _manner;
    Vector2 _size;

    public string Text
    {
        get;
        set => Set(ref field, value);
    } = "";

    public Font? Font
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>The height of the letters in units.</summary>
    public float Letters
    {
        get;
        set => Set(ref field, value);
    } = 40;

    public TextAlign Align
    {
        get;
        set => Set(ref field, value);
    } = TextAlign.Centre;

    /// <summary>Whether the text may take several lines. If not, it only shrinks into its rectangle.</summary>
    public bool BreaksLines
    {
        get;
        set => Set(ref field, value);
    }

    internal override void Draw(Painter painter)
    {
        if (Font == null || Text.Length == 0)
            return;
        var area = Rect.Area;
        Writing manner = new(Letters, Colour.Fade(1), Align, BreaksLines ? area.Width : 0);
        if (_art == null || manner != _manner)
        {
            _art = Font.Write(Text, _manner = manner);
            _size = _art.Size;
        }
        Show(painter, _art, Room(area), ArtState.Normal, Colour.Alpha);
    }

    /// <summary>A short word in a long rectangle needs no picture as large as the rectangle.</summary>
    Box Room(Box area)
    {
        if (BreaksLines || _size.X >= area.Width)
            return area;
        float width = MathF.Ceiling(_size.X),
            left = Align switch
            {
                TextAlign.Left => 0,
                TextAlign.Right => area.Width - width,
                _ => (area.Width - width) / 2,
            };
        return new(area.Min.X + left, area.Centre.Y - _size.Y / 2, width, _size.Y);
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        _art = null;
        Object?.World.Changed();
    }
}
