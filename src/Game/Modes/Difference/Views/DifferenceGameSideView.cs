namespace Code.Difference;

/// <summary>
/// Shows one of the pictures. It fills its frame from whole pixel to whole pixel of the window, or the picture would blur.
/// </summary>
public sealed class DifferenceGameSideView : Component, ILayoutFitter
{
    const float Noticeable = .01f;

    public TextureImage Image = null!;

    /// <summary>Raised when it needs a picture of another size.</summary>
    public event Action? OnSizeUpdated;

    public Canvas? Canvas => Object.GetAbove<Canvas>();

    public RectTransform RectTransform => Rect;

    /// <summary>Its size in pixels of the window.</summary>
    public (int Width, int Height) PixelSize
    {
        get
        {
            var size = Rect.Size * App.Current.Screen.PixelsPerUnit;
            return ((int)MathF.Round(size.X), (int)MathF.Round(size.Y));
        }
    }

    public void SetTexture(Texture? texture) => Image.Texture = texture;

    public void Fit(Axis axis)
    {
        if (axis == Axis.Horizontal || Rect.Parent is not RectTransform frame || Canvas?.Root.Camera is not { } camera)
            return;
        var area = frame.Area;
        Vector2 low = Off(area.Min),
            high = Off(area.Max);
        if (Vector2.Distance(Rect.OffsetMin, low) > Noticeable)
            Rect.OffsetMin = low;
        if (Vector2.Distance(Rect.OffsetMax, high) > Noticeable)
            Rect.OffsetMax = high;

        Vector2 Off(Vector2 corner)
        {
            var screen = App.Current.Screen;
            var point = camera.WorldToScreen(frame.PointToWorld(new(corner, 0)));
            var pixel = screen.ToPixel(new(point.X, point.Y));
            return screen.FromPixel(new(MathF.Round(pixel.X), MathF.Round(pixel.Y))) - new Vector2(point.X, point.Y);
        }
    }

    protected override void OnEnabled() => App.Current.Screen.Resized += Tell;

    protected override void OnDisabled() => App.Current.Screen.Resized -= Tell;

    protected override void OnRectChanged() => Tell();

    void Tell() => OnSizeUpdated?.Invoke();
}
