namespace Roamly.Illustration;

/// <summary>
/// Somebody whose feet end right where something nearer begins seems to stand on it: on a hat, a flame, the tip of a parasol. Whoever has
/// nothing to hold on to takes a small step, and is seen to be behind it. Who pushes a cart takes it along. So does whoever has a lamp
/// or a palm leaf for a face, and so does a flower pot that somebody would seem to carry on the head.
/// </summary>
static class Passersby
{
    const float MostCarried = .4f;

    /// <summary>So much of a face may be behind a post, and so much after the step. Who is hardly seen anyway stays.</summary>
    const float MostVeiled = .24f,
        LeastVeiled = .1f,
        LeastShown = .3f;

    /// <summary>The top of a lamp is narrow: there, the middle of the feet counts.</summary>
    const int Narrow = 1;

    /// <summary>The smallest steps first, and rather aside than nearer: so more of everybody is seen.</summary>
    static readonly SKPoint[] Steps =
    [
        .. from far in new[] { 10, 14, 18, 22, 26 } from side in new[] { 1, -1 } select new SKPoint(side * far, 0),
        new(0, 18),
        new(14, 14),
        new(-14, 14),
        new(0, 24),
        .. from far in new[] { 32, 40 } from side in new[] { 1, -1 } select new SKPoint(side * far, 0),
    ];

    /// <summary>Far enough to be seen behind a head or beside it, and never nearer: there, the leaves would lie on it.</summary>
    static readonly SKPoint[] PotSteps = [new(0, -26), new(32, 0), new(-32, 0)];

    public static void StepAside(Solid[] order, FrontMap map)
    {
        foreach (var person in order.Where(solid => solid.IsPasserby && (IsOnGround(solid) || IsOnTerrace(solid, default))))
        {
            var feet = person.Foot!.Value;
            bool isCarried = map.Carried(person, feet) >= MostCarried || map.Carried(person, feet, Narrow) >= MostCarried * 1.5f,
                isVeiled = map.Veiled(person, default, IsPost) > MostVeiled && map.Shown(person) > LeastShown;
            if (!isCarried && !isVeiled)
                continue;
            var step = Array.Find(
                Steps,
                step =>
                    map.Carried(person, feet + step) == 0
                    && (!isVeiled || map.Veiled(person, step, static _ => true) < LeastVeiled)
                    && (IsOnGround(person) || IsOnTerrace(person, step))
            );
            person.Shift(step.X, step.Y);
            person.Pushed?.Shift(step.X, step.Y);
        }
        foreach (var pot in order.Where(solid => solid.IsFlowerPot && IsOnGround(solid)))
        {
            var foot = pot.Foot!.Value;
            if (map.Carried(pot, foot) < MostCarried * 1.5f || !order.Any(solid => HasHeadBelow(solid, foot)))
                continue;
            var step = Array.Find(PotSteps, step => map.Carried(pot, foot + step) == 0);
            pot.Shift(step.X, step.Y);
        }
    }

    /// <summary>Would somebody carry on the head what stands here?</summary>
    static bool HasHeadBelow(Solid solid, SKPoint foot) =>
        solid is { IsPerson: true, Foot: { } feet } && MathF.Abs(feet.X - foot.X) < 15 && feet.Y - foot.Y is > 55 and < 135;

    /// <summary>A lamp, a tree, a sign: it stands in the way, and nobody would stop right behind it.</summary>
    static bool IsPost(Solid solid) => solid is { Foot: not null, IsPerson: false };

    static bool IsOnGround(Solid person) => person is { Z0: 0, Host: null };

    /// <summary>Is somebody on a flat roof still there after this step in the picture?</summary>
    static bool IsOnTerrace(Solid person, SKPoint step)
    {
        const float edge = .3f;
        float x = person.X + step.X / View.Across / 2 + step.Y / View.Down / 2,
            y = person.Y - step.X / View.Across / 2 + step.Y / View.Down / 2;
        return person.Host is { Eaves: { } top } house
            && MathF.Abs(person.Z0 - top) < .05f
            && x > house.X0 + edge
            && x < house.X1 - edge
            && y > house.Y0 + edge
            && y < house.Y1 - edge;
    }
}
