using SkiaSharp;

namespace Code.UI.Windows;

/// <summary>Fireworks over a won level, in two waves. Those beside the column show in wide windows.</summary>
static class Fireworks
{
    const float BurstTime = .5f,
        ShineTime = 1.1f,
        FadeTime = .5f,
        Rest = .7f;

    public static readonly Template First = new(
        "effects/fireworks",
        static root =>
            Build(
                root,
                (150, 236, 290, Art.Palette.Coral),
                (920, 240, 330, Art.Palette.Sun),
                (86, 660, 180, Art.Palette.Sky),
                (1010, 1230, 150, Art.Palette.Coral),
                (-270, 560, 330, Art.Palette.Apricot),
                (1420, 1010, 360, Art.Palette.Rose),
                (-800, 960, 460, Art.Palette.Sun),
                (1700, 400, 420, Art.Palette.Coral),
                (-1400, 560, 400, Art.Palette.Coral)
            )
    );

    public static readonly Template Later = new(
        "effects/fireworks_later",
        static root =>
            Build(
                root,
                (1000, 700, 200, Art.Palette.Leaf),
                (70, 1180, 150, Art.Palette.Sun),
                (-700, 290, 270, Art.Palette.Sky),
                (2020, 880, 250, Art.Palette.Leaf),
                (-400, 1440, 220, Art.Palette.Rose),
                (1830, 1470, 260, Art.Palette.Apricot),
                (2480, 620, 400, Art.Palette.Sun)
            )
    );

    static void Build(SceneObject root, params (float X, float Y, float Size, SKColor Colour)[] fireworks)
    {
        Sheet.AsScreen(root);
        for (int i = 0; i < fireworks.Length; i++)
        {
            var (x, y, size, colour) = fireworks[i];
            var firework = root.Image(new Art.Firework(colour, (int)x), x, y, size);
            firework.TakesHits = false;
            Burst(firework, isBeside: x is < 0 or > Art.Vista.Column, delay: i * .17f);
        }
    }

    /// <summary>Again and again, a little paler beside the column.</summary>
    static void Burst(Image firework, bool isBeside, float delay)
    {
        firework.Colour = Colour.White.Fade(0);
        new Sequence()
            .Append(firework.Transform.ScaleTo(1, BurstTime).From(new Vector3(.25f, .25f, 1)).With(Ease.Out))
            .Join(firework.FadeTo(isBeside ? .8f : 1, BurstTime / 3))
            .Insert(BurstTime, firework.Transform.ScaleTo(1.08f, ShineTime + FadeTime).With(Ease.Linear))
            .Insert(BurstTime + ShineTime, firework.FadeTo(0, FadeTime).With(Ease.In))
            .Wait(Rest)
            .Repeat(Loop.Restart)
            .Delay(delay)
            .Of(firework);
    }
}
