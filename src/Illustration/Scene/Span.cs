using System.Runtime.CompilerServices;

namespace Roamly.Illustration;

/// <summary>
/// A string over a place, from one end to the other. <see cref="Strings"/> hangs it higher where it would cross somebody, or takes it
/// down; its posts follow.
/// </summary>
public sealed class Span
{
    /// <summary>How much higher it may hang, in pixels.</summary>
    public const float MostLift = 104;
    readonly (float X, float Y) start,
        end;
    readonly SKPoint from,
        to;
    readonly float fall;

    /// <summary>It falls by so many pixels in its middle.</summary>
    public Span(Stage stage, (float X, float Y, float Z) from, (float X, float Y, float Z) to, float fall)
    {
        (start, end, this.fall) = ((from.X, from.Y), (to.X, to.Y), fall);
        this.from = stage.At(from.X, from.Y, from.Z);
        this.to = stage.At(to.X, to.Y, to.Z);
        stage.Spans.Add(this);
    }

    /// <summary>Tied to something that does not grow with it.</summary>
    public bool IsFixed { get; init; }

    /// <summary>Only its end is tied to something: a tower.</summary>
    public bool EndIsFixed { get; init; }

    /// <summary>The motif that holds both ends, if it has no posts of its own. Where one found no room, there is no string.</summary>
    public string? Holder { get; init; }

    /// <summary>How much higher it hangs, in pixels, or nothing if it was taken down.</summary>
    public float? Lift { get; set; } = 0;

    public SKPoint On(float share) =>
        Between(from, to, share) + new SKSize(0, 4 * fall * share * (1 - share) - (Lift ?? 0) * Rising(share));

    /// <summary>How much of a lift arrives above this point of the picture.</summary>
    public float RisingAbove(float x) => Rising((x - from.X) / (to.X - from.X));

    float Rising(float share) => EndIsFixed ? Math.Clamp(1 - share, 0, 1) : 1;

    /// <summary>A post for strings: as high as the highest that ends there. If none is left, neither is the post.</summary>
    public static void Post(
        Stage stage,
        float x,
        float y,
        float height,
        float radius,
        float halfWidth,
        float shadow,
        Action<Pen, float> draw,
        [CallerMemberName] string motif = ""
    )
    {
        var post = stage.Stand(
            x,
            y,
            0,
            radius,
            height,
            halfWidth,
            shadow,
            pen =>
            {
                if (Highest() is { } lift)
                    draw(pen, height + lift / View.Up);
            },
            motif: motif
        );
        post.Widen(0, MostLift, 0, 0);
        post.HoldsStrings = true;
        if (post.Shadow is { } cast)
            post.Shadow = pen =>
            {
                if (Highest() != null)
                    cast(pen);
            };

        float? Highest() => stage.Spans.Where(span => span.EndsAt(x, y)).Max(span => span.Lift);
    }

    public bool IsHeld(Solid[] solids) =>
        Holder == null
        || new[] { start, end }.All(point => solids.Any(solid => solid.Motif == Holder && IsNear(point, solid.X, solid.Y)));

    bool EndsAt(float x, float y) => IsNear(start, x, y) || IsNear(end, x, y);

    static bool IsNear((float X, float Y) point, float x, float y) => MathF.Abs(point.X - x) < .1f && MathF.Abs(point.Y - y) < .1f;
}
