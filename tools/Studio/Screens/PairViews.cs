using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;

namespace Roamly.Studio;

/// <summary>Small photos of the levels with differences: parts of places in other moods.</summary>
static class PairViews
{
    const float Ratio = 9 / 16f;

    public static readonly string[] Names =
    [
        "Spring Harbour",
        "Sunrise Beach",
        "Snow Market",
        "Quiet Oasis",
        "Autumn Cafes",
        "Fiesta Evening",
        "Spice Street",
        "White Village",
    ];

    static readonly (string Place, Variant Mood, float Width)[] Levels =
    [
        ("harbour", new(2, Season.Spring, DayTime.Morning), 1300),
        ("beach", new(2, Season.Summer, DayTime.Morning), 1400),
        ("winter", new(2, Season.Winter, DayTime.Morning), 1450),
        ("desert", new(2, Season.Summer, DayTime.Morning), 1500),
        ("cafes", new(2, Season.Autumn), 1600),
        ("fiesta", new(2, Season.Summer, DayTime.Evening), 1700),
        ("spices", new(2), 1800),
        ("island", new(2, Season.Summer, DayTime.Evening), 1900),
    ];

    static readonly Lazy<SKImage>[] Made = [.. Levels.Select(level => new Lazy<SKImage>(() => Make(level)))];

    public static SKImage Of(int level) => Made[level].Value;

    static SKImage Make((string Place, Variant Mood, float Width) level)
    {
        var place = Atlas.Named(level.Place);
        var corner = place.Showcase;
        float left = Math.Clamp(corner.X + 540 - level.Width / 2, 0, 4096 - level.Width),
            top = corner.Y + 960 - level.Width * Ratio / 2;
        using var photo = place.Picture(level.Mood).Draw(SKRect.Create(left, top, level.Width, level.Width * Ratio), 1);
        return SKImage.FromBitmap(photo);
    }
}
