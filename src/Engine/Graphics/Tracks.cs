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

    /// <summary>Pixels in a frame by which clouds and waves drift.</summary>
    const int FewSteps = 3;

    readonly SKRegion _moved = new();
    List<Track> _last = [],
        _now = [];

    public void Begin()
    {
        (_last, _now) = (_now, _last);
        _now.Clear();
    }

    /// <summary>Something hides all that was drawn so far: nobody sees it move.</summary>
    public void Hide() => _now.Clear();

    /// <summary>Lets go of all that it knows: the next picture is drawn whole.</summary>
    public void LetGo()
    {
        _last.Clear();
        _now.Clear();
    }

    /// <param name="area">All that it may draw, in its own place.</param>
    /// <param name="imprint">The print that is all that it draws, if it is one.</param>
    public void Add(Component thing, Matrix3x2 way, Box area, float alpha, Imprint? imprint) =>
        _now.Add(new(thing, way, area, alpha, imprint));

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
            if (DriftOf(before, after) is { } drift)
                Mark(before.Imprint!.Value, drift);
            else
            {
                _moved.Op(before.Pixels, SKRegionOperation.Union);
                _moved.Op(after.Pixels, SKRegionOperation.Union);
            }
        }
        return _moved;
    }

    public void Dispose() => _moved.Dispose();

    /// <summary>By how many pixels a print has moved, if that is all that has happened to it, and they are few.</summary>
    static SKPointI? DriftOf(in Track before, in Track after)
    {
        if (before.Alpha != after.Alpha || before.Imprint is not { } old || after.Imprint is not { } now)
            return null;
        var drift = now.Corner - old.Corner;
        return ReferenceEquals(old.Print, now.Print) && Math.Abs(drift.X) + Math.Abs(drift.Y) <= FewSteps ? drift : null;
    }

    /// <summary>A pixel can only have changed if an outline has passed it on the way.</summary>
    void Mark(in Imprint print, SKPointI drift)
    {
        var way = print.Corner;
        Mark(print.Print.Outlines, way);
        while (drift != SKPointI.Empty)
        {
            var step = drift.X != 0 ? new SKPointI(Math.Sign(drift.X), 0) : new(0, Math.Sign(drift.Y));
            (way, drift) = (way + step, drift - step);
            Mark(print.Print.Outlines, way);
        }
    }

    void Mark(SKRegion outlines, SKPointI corner)
    {
        _moved.Translate(-corner.X, -corner.Y);
        _moved.Op(outlines, SKRegionOperation.Union);
        _moved.Translate(corner.X, corner.Y);
    }

    readonly record struct Track(Component Thing, Matrix3x2 Way, Box Area, float Alpha, Imprint? Imprint)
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
