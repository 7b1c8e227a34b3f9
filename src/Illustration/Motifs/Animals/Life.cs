namespace Roamly.Illustration;

/// <summary>
/// What moves while a level is played, at points of the picture. Choose ways over open ground or water: nothing can be hidden there.
/// </summary>
static class Life
{
    /// <summary>An animal that runs to the other point when it is clicked. The seed decides its colour and where it looks.</summary>
    public static void Runs(
        Stage stage,
        Action<Stage, float, float, float, Dice> animal,
        SKPoint from,
        SKPoint to,
        int seed = 1,
        float height = 0
    )
    {
        SKPoint start = Ground(from, height),
            end = Ground(to, height);
        stage.RunsTo(end.X, end.Y, () => animal(stage, start.X, start.Y, height, new Dice(seed)));
    }

    /// <summary>Something that goes to and fro by itself, so high above the ground. It must look right in both directions.</summary>
    public static void Drifts(
        Stage stage,
        Action<Stage, float, float, float, Dice> thing,
        SKPoint from,
        SKPoint to,
        float seconds,
        int seed = 1,
        float height = 0
    )
    {
        SKPoint start = Ground(from, height),
            way = Ground(to, height) - start;
        stage.Drifts(way.X, way.Y, 0, seconds, () => thing(stage, start.X, start.Y, height, new Dice(seed)));
    }

    /// <summary>A gull in the wind, seen from the front.</summary>
    public static void Soaring(Stage stage, float x, float y, float z, Dice dice) =>
        stage.Stand(x, y, z, .3f, .6f, halfWidth: 46, shadow: 0, pen =>
        {
            pen.Shape("M-4 -16 Q-16 -34 -42 -26 Q-22 -24 -4 -8 Z", "#e9edf6", 1.7f, 0);
            pen.Shape("M4 -16 Q16 -34 42 -26 Q22 -24 4 -8 Z", "#fbfbff", 1.7f, 0);
            pen.Line("M-42 -26 L-32 -27 M42 -26 L32 -27", "#5a6478", 3);
            pen.Shape("M0 -26 Q9 -24 8 -12 Q4 0 0 0 Q-4 0 -8 -12 Q-9 -24 0 -26 Z", "#fbfbff", 1.7f, 3);
            pen.Shape("M-2.6 -17 H2.6 L0 -11 Z", "#f5a52e", 1.2f, 0);
            pen.Flat(Ellipse(-4, -19, 1.3f, 1.5f), pen.Theme.Ink);
            pen.Flat(Ellipse(4, -19, 1.3f, 1.5f), pen.Theme.Ink);
        });

    static SKPoint Ground(SKPoint point, float height) => Chart.Ground(point.X, point.Y + height * View.Up);
}
