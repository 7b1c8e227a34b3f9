using System.Numerics;

namespace Roamly.Engine;

/// <summary>From the screen to rectangles of the interface.</summary>
public static class ScreenPoints
{
    /// <summary>
    /// Where a point of the screen lies in a rectangle, seen from its pivot. The camera is the one that draws its canvas, or none
    /// for a canvas that lies over the screen. False if the rectangle is flat and has no inside.
    /// </summary>
    public static bool TryToLocal(this RectTransform rect, Vector2 point, Camera? camera, out Vector2 local)
    {
        var world = camera?.ScreenToWorld(new(point, 0)) ?? new(point, 0);
        var place = rect.PointToLocal(world with { Z = rect.Position.Z });
        local = new(place.X, place.Y);
        return rect.ToLocal != default;
    }

    /// <summary>The same with the camera of the canvas on which the rectangle hangs.</summary>
    public static Vector2 ToLocal(this RectTransform rect, Vector2 point)
    {
        var canvas = rect.Object.GetAbove<Canvas>()?.Root;
        var camera = canvas?.Mode switch
        {
            CanvasMode.Camera => canvas.Camera,
            CanvasMode.World => App.Current.Renderer.MainCamera,
            _ => null,
        };
        return rect.TryToLocal(point, camera, out var local) ? local : default;
    }
}
