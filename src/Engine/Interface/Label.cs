using System.Numerics;

namespace Roamly.Engine;

/// <summary>Shows words. <see cref="Graphic.Colour"/> is that of the letters; their outline belongs to the font.</summary>
public sealed class Label : ArtGraphic, ILayoutElement
{
    string _text = "";
    RunningText? _running,
        _bent;

    // Layouts ask for the length of the whole line, and paragraphs are drawn in a column: both are kept.
    Written? _line,
        _column;

    /// <summary>What it shows, also while it runs.</summary>
    public string Text
    {
        get => _running?.ToString() ?? _text;
        set
        {
            _running = null;
            Set(ref _text, value);
        }
    }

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

    /// <summary>
    /// Bends the line: how high each place of it stands, in units, from 0 at its left to 1 at its right end. Letters turn with
    /// the slope.
    /// </summary>
    public Func<float, float>? Bend
    {
        get;
        set
        {
            field = value;
            Object?.World.Changed();
        }
    }

    /// <summary>Shows something that changes all the time, such as a countdown, letter by letter: it makes no garbage.</summary>
    public void Run(ReadOnlySpan<char> letters)
    {
        _running ??= new();
        if (_running.Set(letters))
            World.Changed();
    }

    public LayoutSize Measure(Axis axis)
    {
        if (Font == null)
            return default;
        float width = BreaksLines && axis == Axis.Vertical ? Rect.Width : 0;
        var size = _running?.Measure(Font, Manner(0)) ?? Write(width).Size;
        return new(0, MathF.Ceiling(size[(int)axis]));
    }

    internal override void Draw(Painter painter)
    {
        if (Font == null)
            return;
        var area = Rect.Area;
        if (Bend != null)
            DrawBent(painter, Font, Bend);
        else if (_running != null)
            foreach (var (letter, place) in _running.Lay(Font, Manner(0), area))
                Show(painter, letter, place, ArtState.Normal, Shade);
        else if (_text.Length > 0)
        {
            var written = Write(BreaksLines ? area.Width : 0);
            Show(painter, written.Art, Room(area, written.Size), ArtState.Normal, Shade);
        }
    }

    void DrawBent(Painter painter, Font font, Func<float, float> bend)
    {
        const float near = .001f;
        _bent ??= new();
        _bent.Set(Text);
        var line = _bent.Lay(font, Manner(0), Rect.Area);
        if (line.Count == 0)
            return;
        float left = line[0].Place.Min.X,
            width = MathF.Max(1, line[^1].Place.Max.X - left);
        foreach (var (letter, place) in line)
        {
            float share = (place.Centre.X - left) / width,
                height = bend(share),
                slope = (bend(share + near) - height) / (near * width);
            Show(
                painter,
                letter,
                new(place.Min + new Vector2(0, height), place.Size),
                ArtState.Normal,
                Shade,
                float.RadiansToDegrees(MathF.Atan(slope))
            );
        }
    }

    /// <summary>The letters have their colour already.</summary>
    Colour Shade => Colour.White.Fade(Colour.Alpha);

    Writing Manner(float column) => new(Letters, Colour.Fade(1), Align, column);

    Written Write(float column) => Write(column, ref column > 0 ? ref _column : ref _line);

    Written Write(float column, ref Written? known)
    {
        var manner = Manner(column);
        if (known?.Manner != manner)
        {
            var art = Font!.Write(_text, manner);
            known = new(manner, art, art.Size);
        }
        return known;
    }

    /// <summary>A short word in a long rectangle needs no picture as large as the rectangle.</summary>
    Box Room(Box area, Vector2 words)
    {
        if (BreaksLines || words.X >= area.Width)
            return area;
        float width = MathF.Ceiling(words.X),
            left = (area.Width - width) * (int)Align / 2;
        return new(area.Min.X + left, area.Centre.Y - words.Y / 2, width, words.Y);
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        _line = _column = null;
        _running?.Forget();
        _bent?.Forget();
        Object?.World.Changed();
    }

    sealed record Written(Writing Manner, IArtwork Art, Vector2 Size);
}
