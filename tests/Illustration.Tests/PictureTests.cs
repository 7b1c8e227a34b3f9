using System.Globalization;
using SkiaSharp;

namespace Roamly.Illustration.Tests;

public class PictureTests
{
    /// <summary>A busy corner: stalls, people, water and an edge between two tiles.</summary>
    static readonly SKRect Corner = SKRect.Create(900, 900, 700, 500);

    static byte[] Draw(string place, SKRect part) =>
        Draw(Atlas.Named(place).Picture(new(7, Season.Autumn, DayTime.Evening)), part);

    static byte[] Draw(Picture picture, SKRect part)
    {
        using var drawn = picture.Draw(part, 1);
        return drawn.Bytes;
    }

    [Fact]
    public void The_same_seed_gives_the_same_picture_in_any_culture()
    {
        var first = Draw("harbour", Corner);
        var before = CultureInfo.CurrentCulture;
        try
        {
            CultureInfo.CurrentCulture = new("tr-TR") { NumberFormat = { NumberDecimalSeparator = ",", NegativeSign = "−" } };
            Assert.Equal(first, Draw("harbour", Corner));
        }
        finally
        {
            CultureInfo.CurrentCulture = before;
        }
        Assert.NotEqual(first, Draw(Atlas.Named("harbour").Picture(new(8, Season.Autumn, DayTime.Evening)), Corner));
    }

    /// <summary>
    /// A drawing that decides something anew each time shows at once; smoothed edges may differ by a shade.
    /// </summary>
    [Theory]
    [InlineData("winter", 1900, 1100)]
    [InlineData("station", 512, 256)] // a yeti looks out of the tunnel, and is sorted in far below
    public void A_part_looks_as_it_does_in_the_whole(string place, int left, int top)
    {
        var picture = Atlas.Named(place).Picture();
        using var large = picture.Draw(SKRect.Create(left - 900, top - 100, 1200, 600), 1);
        using var part = picture.Draw(SKRect.Create(left, top, 250, 200), 1);
        long different = 0;
        for (int y = 0; y < part.Height; y++)
        for (int x = 0; x < part.Width; x++)
        {
            SKColor a = part.GetPixel(x, y),
                b = large.GetPixel(900 + x, 100 + y);
            different += Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue);
        }
        Assert.InRange((float)different / (part.Width * part.Height), 0, 1.5f);
    }

    /// <summary>Every thread paints the same recorded shapes, in which Skia keeps what it finds out about them on the way.</summary>
    [Fact]
    public void A_picture_is_the_same_after_somebody_has_looked_from_afar()
    {
        using var picture = Atlas.Named("savanna").Picture();
        var all = SKRect.Create(Stage.Width, Stage.Height);
        var first = Draw(picture, all);
        picture.Draw(1024).Dispose();
        Assert.True(first.AsSpan().SequenceEqual(Draw(picture, all)));
    }
}
