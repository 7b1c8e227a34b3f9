namespace Roamly.Illustration;

/// <summary>What can happen to whatever stands alone, be it a dog, a tree or somebody, without its motif knowing of it.</summary>
/// <param name="What">What somebody says who spots it, after "Somebody" or "Something".</param>
/// <param name="Play">Draws it so. The points are its foot and its top in the picture, and the last one draws it as it is.</param>
sealed record Trick(string What, Action<Pen, SKPoint, SKPoint, Action> Play)
{
    public static readonly Trick[] All =
    [
        new("stands upside down", UpsideDown),
        new("flies away with balloons", Fly),
        new("is made of stone", static (pen, _, _, draw) => Cast(pen, draw, [.26f, .46f, .14f], (.86f, .1f), (.86f, .11f), (.9f, .16f))),
        new("is made of gold", static (pen, _, _, draw) => Cast(pen, draw, [.3f, .5f, .2f], (1.1f, .16f), (.95f, .03f), (.32f, 0))),
        new("is made of chocolate", static (pen, _, _, draw) => Cast(pen, draw, [.3f, .5f, .2f], (.55f, .16f), (.38f, .07f), (.28f, .05f))),
        new("has turned blue", static (pen, _, _, draw) => Cast(pen, draw, [.3f, .5f, .2f], (.5f, .05f), (.85f, .1f), (.7f, .32f))),
    ];

    static void UpsideDown(Pen pen, SKPoint foot, SKPoint top, Action draw)
    {
        pen.Canvas.Scale(1, -1, foot.X, (foot.Y + top.Y) / 2);
        draw();
    }

    static void Fly(Pen pen, SKPoint foot, SKPoint top, Action draw)
    {
        const float high = 26;
        pen.Canvas.Translate(0, -high);
        foreach (var (x, y, colour) in new[] { (-19f, -50f, "#ff6f91"), (19f, -54f, "#4fb3e8"), (0f, -66f, "#ffd23a") })
            pen.Moved(top.X, top.Y, () =>
            {
                pen.Line($"M0 6 L{x} {y + 14}", "#6a5a68", 1.8f);
                pen.Oval(x, y, 14, 17, colour, 2, 3);
                pen.Flat(Ellipse(x - 5, y - 6, 3, 4), SKColors.White.Fade(.8f));
            });
        draw();
    }

    /// <summary>Draws it in one material: its light decides how much of each colour there is, and how much in the shade.</summary>
    static void Cast(Pen pen, Action draw, float[] light, params (float Much, float Shade)[] colours)
    {
        float[] matrix = [.. colours.SelectMany(colour => light.Select(part => part * colour.Much).Append(0).Append(colour.Shade)), 0, 0, 0, 1, 0];
        using var filter = SKColorFilter.CreateColorMatrix(matrix);
        using var paint = new SKPaint { ColorFilter = filter };
        pen.Canvas.SaveLayer(paint);
        draw();
        pen.Canvas.Restore();
    }
}
