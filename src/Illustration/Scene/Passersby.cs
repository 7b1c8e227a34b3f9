namespace Roamly.Illustration;

/// <summary>
/// Somebody whose feet end right where something nearer begins seems to stand on it: on a hat, a flame, the tip of a parasol. Whoever has
/// nothing to hold on to takes a small step, and is seen to be behind it.
/// </summary>
static class Passersby
{
    const float MostCarried = .4f;

    /// <summary>The smallest steps first, and rather aside than nearer: so more of everybody is seen.</summary>
    static readonly SKPoint[] Steps =
    [
        .. from far in new[] { 10, 14, 18, 22, 26 } from side in new[] { 1, -1 } select new SKPoint(side * far, 0),
        new(0, 18),
        new(14, 14),
        new(-14, 14),
        new(0, 24),
    ];

    public static void StepAside(Solid[] order, FrontMap map)
    {
        foreach (var person in order.Where(solid => solid.IsPasserby))
        {
            var feet = person.Foot!.Value;
            if (map.Carried(person, feet) < MostCarried)
                continue;
            var step = Array.Find(Steps, step => map.Carried(person, feet + step) == 0);
            person.Shift(step.X, step.Y);
        }
    }
}
