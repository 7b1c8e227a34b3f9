namespace Code.Utility.UI;

/// <summary>Between the screen and the rectangles of a canvas.</summary>
public static class CanvasExtensions
{
    /// <summary>Whole units of the screen that a rectangle covers.</summary>
    public static (int Width, int Height) GetScreenSize(this Canvas? canvas, RectTransform? rectTransform)
    {
        if (canvas == null || rectTransform == null)
            return default;
        var area = rectTransform.Area;
        if (canvas.Root.Mode == CanvasMode.Overlay)
            return Up(area.Size);
        if (canvas.Root.Camera is not { } camera)
            return default;
        var size = OnScreen(area.Max) - OnScreen(area.Min);
        return Up(new(size.X, size.Y));

        Vector3 OnScreen(Vector2 corner) => camera.WorldToScreen(rectTransform.PointToWorld(new(corner, 0)));
    }

    /// <summary>A point of the screen as the rectangle sees it.</summary>
    public static Vector2 ScreenToLocalPoint(this Canvas canvas, RectTransform rectTransform, Vector2 positionSS)
    {
        var root = canvas.Root;
        if (root.Mode != CanvasMode.Overlay && root.Camera == null)
            return new(float.NegativeInfinity);
        var camera = root.Mode == CanvasMode.Overlay ? null : root.Camera;
        return rectTransform.TryToLocal(positionSS, camera, out var local) ? local : default;
    }

    /// <summary>The same in shares of the rectangle, (0, 0) to (1, 1) from its lower left corner.</summary>
    public static Vector2 ScreenToNormalizedLocalPoint(this Canvas canvas, RectTransform rectTransform, Vector2 positionSS) =>
        (canvas.ScreenToLocalPoint(rectTransform, positionSS) - rectTransform.Area.Min) / rectTransform.Area.Size;

    static (int, int) Up(Vector2 size) => ((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y));
}
