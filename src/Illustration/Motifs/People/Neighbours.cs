namespace Roamly.Illustration;

/// <summary>Who looks out of a window: it stands open, and everybody has something else to do there.</summary>
static class Neighbours
{
    const float Size = .62f,
        BelowSill = 26;

    static readonly Pose[] Deeds =
    [
        new(new(-9, 26), new(16, -20)) { Nod = -6, Mood = Mood.Happy },
        // The chin in one hand, the other arm on the sill.
        new(new(12, 1), new(16, 25)) { Lean = 7, Nod = 7 },
        new(new(4, 25), new(13, 3)) { Holds = Cup },
        new(new(4, 16), new(15, 14)) { Nod = 10, Holds = Carried.Book },
        new(new(-3, 23), new(4, 24)) { Turned = Turned.Front, Mood = Mood.Laughing, Lean = -4 },
        new(new(6, 25), new(14, 17))
        {
            Lean = 9,
            Nod = 10,
            Holds = WateringCan,
        },
    ];

    /// <summary>Paints somebody behind a sill, flat on the wall. All that is below the sill must be clipped, or painted over.</summary>
    public static void Draw(Pen pen, Dice dice, float x, float sill, int deed, bool toLeft) =>
        pen.Moved(x, sill + BelowSill, Size, 0, toLeft, () => People.Draw(pen, dice, Deeds[deed % Deeds.Length]));

    static void Cup(Pen pen, Grip grip)
    {
        pen.Oval(grip.Far.X + 6, grip.Far.Y - 5, 4, 4, "#e8503a", 1.6f, 0);
        pen.Rect(grip.Far.X - 4, grip.Far.Y - 11, 10, 11, "#f06a4a", 2, 1.6f, 2);
    }

    static void WateringCan(Pen pen, Grip grip)
    {
        pen.Line($"M{grip.Far.X + 6} {grip.Far.Y + 6} l9 -9", "#3f8f9a", 3.4f);
        pen.Rect(grip.Far.X - 8, grip.Far.Y - 1, 15, 13, "#4fb0b8", 3, 1.7f, 2);
    }
}
