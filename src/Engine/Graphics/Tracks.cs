using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// Knows where each thing was drawn last. If things have only moved or faded since then, the rest of the picture still holds:
/// without a graphics card that spares nearly all the work.
/// </summary>
sealed class Tracks : IDisposable
{
    /// <summary>Pixels by which a soft edge reaches further than the thing.</summary>
    const int Edge = 2;

    readonly SKRegion _moved = new();
    List<Track> _last = [],
        _now = [];

    public void Begin()
    {
        (_last, _now) = (_now, _last);
        _now.Clear();
    }

    /// <param name="area">All that it may draw, in its own place.</param>
    public void Add(Component thing, Matrix3x2 way, Box area, float alpha) => _now.Add(new(thing, way, area, alpha));

    /// <summary>Where the picture differs from the last one, if it shows the same things.</summary>
    public SKRegion? FindMoved()
    {
        if (_now.Count != _last.Count)
            return null;
        _moved.SetEmpty();
        for (int i = 0; i < _now.Count; i++)
        {
            var (before, after) = (_last[i], _now[i]);
            if (before.Thing != after.Thing)
                return null;
            if (before == after)
                continue;
            _moved.Op(before.Pixels, SKRegionOperation.Union);
            _moved.Op(after.Pixels, SKRegionOperation.Union);
        }
        return _moved;
    }

    public void Dispose() => _moved.Dispose();

    readonly record struct Track(Component Thing, Matrix3x2 Way, Box Area, float Alpha)
    {
        public SKRectI Pixels
        {
            get
            {
                var pixels = SKRectI.Ceiling(Painter.ToSkia(Way).MapRect(Painter.Upright(Area)), outwards: true);
                return SKRectI.Inflate(pixels, Edge, Edge);
            }
        }
    }
}
