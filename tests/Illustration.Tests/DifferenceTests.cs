using SkiaSharp;

namespace Roamly.Illustration.Tests;

public class DifferenceTests
{
    [Fact]
    public void What_differs_leaves_nothing_behind_and_is_tapped_where_it_is()
    {
        var picture = new Picture(new Grove(), new(1, Season.Summer, DayTime.Evening));
        using var drawn = picture.Draw();
        var part = SKRect.Create(1250, 900, 1600, 900);
        string[] tricks =
        [
            "stands upside down",
            "flies away with balloons",
            "is made of stone",
            "is made of gold",
            "is made of chocolate",
            "has turned blue",
        ];
        DifferenceSearch search = new(picture, drawn, difficulty: .5f, part, [.. tricks.Select(trick => $"Something {trick}")]);
        var found = Enumerable.Range(1, 30).SelectMany(seed => search.Find(1, seed)).ToArray();
        Assert.Contains(found, one => one.What.Contains("Lone"));
        // Its crown casts a shadow of its own on the ground.
        Assert.DoesNotContain(found, one => one.What.Contains("Crowned"));
        Assert.All(
            found,
            one => Assert.InRange(one.Box.Width * one.Box.Height, 1, Difference.Largest * part.Width * part.Height)
        );
        // The evening's long shadow changes with a tree, but nobody has to tap it.
        Assert.Contains(found, one => one.Kind == ChangeKind.Missing && one.Changed.Width > one.Box.Width * 1.2f);
    }

    [Fact]
    public void Both_pictures_of_a_pair_are_the_same_as_if_each_was_drawn_alone()
    {
        var picture = new Picture(Atlas.Named("harbour"), new(2, Season.Spring, DayTime.Morning));
        using var drawn = picture.Draw();
        var part = SKRect.Create(1900, 700, 1300, 731);
        var found = Difference.Find(picture, drawn, area: part);
        // Some throw another shadow, others are only painted otherwise: those have more in common with the first picture.
        foreach (var changed in found.Select(one => new[] { one }).Append([.. found]))
        {
            var changes = Changes.Of(changed);
            var both = picture.DrawBoth(part, 1, changes);
            using SKBitmap one = both.Plain,
                other = both.Changed,
                first = picture.Draw(part, 1),
                second = picture.Draw(part, 1, changes);
            Assert.True(one.GetPixelSpan().SequenceEqual(first.GetPixelSpan()));
            Assert.True(other.GetPixelSpan().SequenceEqual(second.GetPixelSpan()), changed[0].What);
        }
    }

    /// <summary>Two sorts of trees on bare ground.</summary>
    sealed class Grove : Place
    {
        public override string Name => "grove";
        public override Theme Theme => new();
        public override string[] FullOf => [];

        public override void Build(Stage stage)
        {
            stage.Ground(static pen => pen.Flat(Rectangle, SKColors.Khaki));
            for (int i = 0; i < 30; i++)
                if (i % 2 == 0)
                    Lone(stage, 12 + i % 6 * 4, 12 + i / 6 * 4);
                else
                    Crowned(stage, 12 + i % 6 * 4, 12 + i / 6 * 4);
        }

        static SKPath Rectangle
        {
            get
            {
                using var path = new SKPathBuilder();
                path.AddRect(SKRect.Create(Stage.Width, Stage.Height));
                return path.Detach();
            }
        }

        static void Lone(Stage stage, float x, float y) =>
            stage.Stand(x, y, 0, .3f, 3, halfWidth: 60, shadow: .3f, static pen => Draw(pen));

        static void Crowned(Stage stage, float x, float y)
        {
            stage.CastRound(x + .3f, y - .3f, 1, 2);
            stage.Stand(x, y, 0, .3f, 3, halfWidth: 60, shadow: .3f, static pen => Draw(pen));
        }

        static void Draw(Pen pen)
        {
            pen.Shape("M-9 2 L-8 -70 L8 -70 L12 2 Z", SKColors.Sienna, 2, 6);
            pen.Oval(10, -110, 45, 45, SKColors.SeaGreen, 2, 8);
        }
    }
}
