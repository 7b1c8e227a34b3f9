namespace Roamly.Illustration;

/// <summary>One way in which a motif can be otherwise: what somebody says who spots it, and where it is in the picture.</summary>
readonly record struct Twist(string What, ChangeKind Kind, bool Person, SKPoint At);

/// <summary>Listens while a solid is drawn: notes every twist that its motifs offer, and asks for the wanted one.</summary>
sealed class Twists(Solid solid, int wanted = -1)
{
    static readonly SKRect Everywhere = new(-99999, -99999, 99999, 99999);

    public List<Twist> Offered { get; } = [];

    /// <summary>Could there be something more in or on what is drawn now?</summary>
    public bool HasRoom { get; set; } = true;

    /// <summary>A number that is the same each time when this is drawn.</summary>
    public int Chance() => Dice.ForCell(solid.Seed, Offered.Count, 0).Seed();

    /// <summary>Does somebody sit here? Who steps aside or turns round would sit on air.</summary>
    public bool AnybodySits { get; private set; }

    public void Notice(Pose pose) => AnybodySits |= pose.Hip < 30;

    public bool Ask(Twist twist)
    {
        Offered.Add(twist);
        return Offered.Count - 1 == wanted;
    }

    /// <summary>All that a solid offers. Nothing is painted, so a quick hand will do.</summary>
    public static Twists Of(Solid solid, Theme theme)
    {
        using var canvas = new SKNoDrawCanvas(Stage.Width, Stage.Height);
        var twists = new Twists(solid);
        var pen = new Pen(canvas, theme, Stage.Origin, Everywhere) { Still = true, Twists = twists };
        solid.Draw(pen);
        return twists;
    }

    /// <summary>
    /// Draws a solid with one of its twists. The pen sees everything: what is left out at the edge of a view would not be
    /// counted, and another twist would answer.
    /// </summary>
    public static void Draw(Pen pen, Solid solid, int wanted)
    {
        var other = new Pen(pen.Canvas, pen.Theme, Stage.Origin, Everywhere) { Twists = new(solid, wanted) };
        other.StartWith(solid.Seed);
        solid.Draw(other);
    }
}

/// <summary>The part of the pen that asks motifs how they can be otherwise.</summary>
public sealed partial class Pen
{
    internal Twists? Twists { get; init; }

    /// <summary>
    /// Should this be drawn in its other version? Only ever true for spot-the-difference pictures. Roll the same dice in
    /// both versions, or all that is drawn afterwards changes as well. The point says where it is, from the local origin.
    /// </summary>
    internal bool Otherwise(string what, float x = 0, float y = 0, ChangeKind kind = ChangeKind.Swapped, bool person = false) =>
        Twists != null && Twists.Ask(new(what, kind, person, canvas.TotalMatrix.MapPoint(x, y)));

    /// <summary>Draws something that can be missing. It rolls its dice even then.</summary>
    internal void Unless(string what, float x, float y, Action draw)
    {
        canvas.Save();
        if (Otherwise(what, x, y, ChangeKind.Missing))
            canvas.ClipRect(SKRect.Empty);
        draw();
        canvas.Restore();
    }

    /// <summary>The same for a colour alone: another hue, and clearly darker or lighter.</summary>
    internal SKColor Repainted(string what, SKColor colour, float x = 0, float y = 0, bool person = false) =>
        Otherwise(what, x, y, ChangeKind.Recoloured, person) ? Contrast(colour) : colour;

    /// <summary>The same pen with other colours in its palette.</summary>
    internal Pen With(Theme other)
    {
        var pen = new Pen(canvas, other, origin, view) { Twists = Twists };
        pen.StartWith(seed);
        return pen;
    }

    internal static SKColor Contrast(SKColor colour)
    {
        colour.ToHsl(out float hue, out float saturation, out float light);
        return SKColor.FromHsl((hue + 165) % 360, Math.Clamp(saturation, 45, 78), light > 58 ? light - 30 : light + 24);
    }
}
