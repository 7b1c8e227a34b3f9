using System.Collections.Concurrent;
using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.Studio;

/// <summary>Places in the moods of the seasons, as small as the screens show them. Each is drawn once.</summary>
static class EventViews
{
    static readonly ConcurrentDictionary<(string, int, Season, DayTime), Lazy<SKImage>> Known = [];

    public static SKImage Of(string place, int seed, Season season, DayTime time) =>
        Known.GetOrAdd((place, seed, season, time), _ => new(() => Draw(place, new Variant(seed, season, time)))).Value;

    static SKImage Draw(string place, Variant variant)
    {
        using var picture = Atlas.Named(place).Picture(variant).Draw(width: 2048);
        return SKImage.FromBitmap(picture);
    }
}
