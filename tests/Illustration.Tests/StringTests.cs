using SkiaSharp;

namespace Roamly.Illustration.Tests;

public class StringTests
{
    /// <summary>A string between two poles, or none, and whoever stands behind it.</summary>
    sealed class Yard(bool hasString, params (float X, float Y)[] people) : Place
    {
        public override string Name => "yard";
        public override Theme Theme => new();
        public override string[] FullOf => [];

        public override void Build(Stage stage)
        {
            foreach (var (x, y) in people)
                People.Add(stage, x, y, 0, new(3), Act.Stand);
            if (hasString)
                StreetThings.Chain(stage, 24, 30, 29, 30, 2.9f, new(4));
        }

        public static bool LooksTheSame(SKRect part, params (float X, float Y)[] people)
        {
            using SKBitmap strung = new Yard(true, people).Picture().Draw(part, 1),
                plain = new Yard(false, people).Picture().Draw(part, 1);
            return strung.Bytes.AsSpan().SequenceEqual(plain.Bytes);
        }
    }

    [Fact]
    public void It_hangs_above_whoever_stands_behind_it()
    {
        var foot = Stage.Origin + new SKSize((24.85f - 28.35f) * View.Across, (24.85f + 28.35f) * View.Down);
        Assert.True(Yard.LooksTheSame(SKRect.Create(foot.X - 20, foot.Y - 100, 40, 100), (24.85f, 28.35f)));
        Assert.False(Yard.LooksTheSame(SKRect.Create(foot.X - 20, foot.Y - 200, 40, 100), (24.85f, 28.35f)));
    }

    [Fact]
    public void It_is_left_out_with_its_poles_where_it_would_cross_a_crowd()
    {
        var crowd = from x in Enumerable.Range(0, 16) from y in Enumerable.Range(0, 11) select (20 + x * .5f, 24 + y * .5f);
        var middle = Stage.Origin + new SKSize(-3.5f * View.Across, 56.5f * View.Down);
        Assert.True(Yard.LooksTheSame(SKRect.Create(middle.X - 400, middle.Y - 500, 800, 800), [.. crowd]));
    }
}
