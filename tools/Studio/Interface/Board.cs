using Roamly.Illustration.Interface;
using SkiaSharp;

namespace Roamly.Studio;

/// <summary>A sheet of canvas units on which drawings are put together, as the game's engine does it.</summary>
sealed class Board(SKCanvas canvas)
{
    public static SKRect Box(float x, float y, float width, float height) => SKRect.Create(x, y, width, height);

    public static SKRect Centred(float x, float y, float width, float height) =>
        SKRect.Create(x - width / 2, y - height / 2, width, height);

    public SKRect Put(Drawing drawing, SKRect box, State state = State.Normal)
    {
        using var print = drawing.Print(1, box.Size, state);
        print.Draw(canvas, MathF.Round(box.Left), MathF.Round(box.Top));
        return drawing.Inside(box, state);
    }

    /// <summary>In its natural size, or in another width, around a point.</summary>
    public SKRect Put(Drawing drawing, float x, float y, float width = 0, State state = State.Normal)
    {
        var size = drawing.Size;
        float scale = width > 0 ? width / size.Width : 1;
        return Put(drawing, Centred(x, y, size.Width * scale, size.Height * scale), state);
    }

    /// <summary>One line around a point; Room is the greatest width.</summary>
    public void Write(
        string words,
        float x,
        float y,
        float letters,
        Role role = Role.ExtraBold,
        SKColor? colour = null,
        Align align = Align.Centre,
        float room = 900
    )
    {
        float left = align switch
        {
            Align.Left => x,
            Align.Right => x - room,
            _ => x - room / 2,
        };
        Put(new Text(words, letters, role) { Colour = colour, Align = align }, Box(left, y - letters, room, letters * 2));
    }
}
