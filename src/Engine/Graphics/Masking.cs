using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// Cuts off, while a camera draws, what sticks out of the masks. Neighbours with the same masks share one clip.
/// </summary>
sealed class Masking
{
    ulong _now;

    public List<SpriteMask> Masks { get; } = [];

    /// <summary>Prepares the painter for the next thing that is drawn. False if no mask lets it through.</summary>
    public bool Allow(Painter painter, Visual visual)
    {
        bool masked = visual is SpriteRenderer { IsMasked: true };
        ulong wanted = masked ? Covering(visual) : 0;
        if (masked && wanted == 0)
            return false;
        if (wanted != _now)
            Turn(painter, wanted);
        return true;
    }

    public void End(Painter painter)
    {
        Turn(painter, 0);
        foreach (var mask in Masks)
            painter.Track(mask, Box.Around(Vector2.Zero, mask.Size));
    }

    void Turn(Painter painter, ulong wanted)
    {
        if (_now != 0)
            painter.Finish().Restore();
        _now = wanted;
        if (wanted == 0)
            return;
        var canvas = painter.Finish();
        canvas.Save();
        canvas.ResetMatrix();
        using var windows = Outline(wanted, painter.View);
        canvas.ClipPath(windows);
    }

    /// <summary>
    /// A bit for each mask that the sprite obeys. Some of more than 64 masks would share a bit, and their sprites both windows.
    /// </summary>
    ulong Covering(Visual visual)
    {
        ulong found = 0;
        for (int i = 0; i < Masks.Count; i++)
            if (Masks[i].Covers(visual))
                found |= 1ul << i;
        return found;
    }

    SKPath Outline(ulong wanted, Matrix4x4 toPixels)
    {
        using var outline = new SKPathBuilder();
        Span<SKPoint> corners = stackalloc SKPoint[4];
        for (int i = 0; i < Masks.Count; i++)
        {
            if ((wanted & 1ul << i) == 0)
                continue;
            var way = Masks[i].Transform.ToWorld * toPixels;
            var half = Masks[i].Size / 2;
            for (int c = 0; c < 4; c++)
            {
                var corner = Vector2.Transform(half * new Vector2(c is 1 or 2 ? 1 : -1, c > 1 ? 1 : -1), way);
                corners[c] = new(corner.X, corner.Y);
            }
            outline.AddPoly(corners, true);
        }
        return outline.Detach();
    }
}
