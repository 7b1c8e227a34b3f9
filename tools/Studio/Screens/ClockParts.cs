using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>What levels against the clock have and others have not.</summary>
static class ClockParts
{
    /// <summary>From here on the clock is coral, and icon and digits beat once a second.</summary>
    const int Last = 10;

    const float Beat = 1.16f;

    /// <summary>The time that is left: a bar that gets shorter, with the timer on its left end.</summary>
    public static void Clock(this Board board, SKRect bar, SKRect icon, int left, int limit)
    {
        bool last = left <= Last;
        float beat = last ? Beat : 1;
        var track = new ProgressTrack();
        // So little of the bar is left by then that its track has to carry the colour.
        board.Put(last ? track with { Colour = Tint.Mix(Palette.Coral, Palette.PaperLight, .32f) } : track, bar);
        var fill = new ProgressFill { Colour = last ? Palette.Coral : Palette.Sea };
        if (left > 0)
            board.Put(fill, ProgressBar.FillAt(bar, left / (float)limit));
        board.Put(Icons.Timer, icon.MidX, icon.MidY, icon.Width * beat);
        board.Write($"{left / 60}:{left % 60:D2}", bar.MidX, bar.MidY - 1, bar.Height * .76f * beat, Role.OutlineMedium);
    }

    /// <summary>Close, settings, and the panel between them with the name of the level.</summary>
    public static void Head(this Board board, string name)
    {
        board.Put(RoundButton.Close, 82, 100, 108);
        board.Put(RoundButton.Settings, 998, 100, 108);
        board.Put(Panel.Row with { Face = Palette.Paper }, Box(158, 34, 764, 134));
        board.Write(name, 540, 69, 42, room: 640);
    }

    /// <summary>The four hints, and the tab that folds the tray.</summary>
    public static void Helpers(this Board board)
    {
        (Icon Icon, int Count)[] hints = [(Icons.Timer, 2), (Icons.Magnifier, 3), (Icons.Magnet, 1), (Icons.Compass, 0)];
        for (int i = 0; i < hints.Length; i++)
            board.Hint(hints[i].Icon, Centred(528 + i * 154, 1548, 126, 126), hints[i].Count);
        board.Put(new FoldTab(), Box(34, 1574, 132, 84));
    }

    /// <summary>An icon and words beside it, together in the middle.</summary>
    public static void Pair(this Board board, Icon icon, float size, string words, float letters, SKRect room)
    {
        float gap = size * .3f,
            width = Math.Min(room.Width - size - gap, new Text(words, letters, Role.Bold).Size.Width),
            left = room.MidX - (size + gap + width) / 2;
        board.Put(icon, left + size / 2, room.MidY - 3, size);
        board.Write(words, left + size + gap, room.MidY, letters, Role.Bold, align: Align.Left, room: width + 2);
    }

    /// <summary>One thing of a daily picture: there is only one kind, so it needs no number.</summary>
    public static void Single(this Board board, SKRect box, string kind, bool found)
    {
        var cell = new Cell { Complete = found };
        board.Put(cell, box);
        board.Put(new Thing(kind), box.MidX, box.MidY - (found ? 12 : 4), 124, found ? State.Disabled : State.Normal);
        if (found)
            board.Put(Badge.Done, cell.CountAt(box));
    }

    /// <summary>One kind of a challenge, with how many of it are found.</summary>
    public static void Kind(this Board board, SKRect box, string kind, int found, int all)
    {
        var cell = new Cell { Complete = found == all };
        var inside = board.Put(cell, box);
        board.Put(new Thing(kind), inside, cell.Complete ? State.Disabled : State.Normal);
        var count = cell.CountAt(box);
        if (cell.Complete)
            board.Put(Badge.Done, count);
        else
            board.Amount(count.MidX, count.MidY, $"{found}/{all}");
    }
}
