namespace Code.Logic;

/// <summary>
/// Works out how far the camera may go. What the bars cover, if there are any, is counted in the world, so it grows with the size
/// of the view.
/// </summary>
public sealed class MapBorder(ISafeArea safeArea, ILevel level, IBottomBarSize? bottomBar, ITopBarSize? topBar, Camera camera)
    : IMapBorder,
        ILifecycle,
        IRefresh
{
    const float Noticeable = .01f;

    /// <summary>How fast the play area follows a bar that folds: as fast as the bar itself, or the picture would jump.</summary>
    const float Pace = 12;

    float _lastZoom,
        _bottomHeight;

    public event Action? Update;

    public Bounds Picture { get; private set; }

    public float LargestView =>
        MathF.Min(Picture.Extents.X / camera.Aspect, Picture.Extents.Y / (1 - (Top + Bottom) / camera.ScreenHeight));

    float BottomHeight => bottomBar?.GetHeight() ?? 0;

    /// <summary>What is covered of the screen, in its own units.</summary>
    float Top => camera.ScreenHeight - safeArea.Bounds.Max.Y + (topBar?.GetHeight() ?? 0);

    float Bottom => safeArea.Bounds.Min.Y + _bottomHeight;

    public Bounds Bounds
    {
        get
        {
            float unit = 2 * camera.OrthographicSize / camera.ScreenHeight;
            return Bounds.Between(Picture.Min - new Vector3(0, Bottom * unit, 0), Picture.Max + new Vector3(0, Top * unit, 0));
        }
    }

    public void Play()
    {
        Picture = level.GetInstance().GetBounds();
        _bottomHeight = BottomHeight;
        _lastZoom = 0;
        safeArea.Change += Tell;
    }

    public void Stop()
    {
        safeArea.Change -= Tell;
    }

    public void Refresh()
    {
        float away = BottomHeight - _bottomHeight;
        if (MathF.Abs(away) <= Noticeable && MathF.Abs(camera.OrthographicSize - _lastZoom) <= Noticeable)
            return;
        _bottomHeight += MathF.Abs(away) < 1 ? away : away * (1 - MathF.Exp(-Pace * Time.Delta));
        _lastZoom = camera.OrthographicSize;
        Tell();
    }

    void Tell() => Update?.Invoke();
}
