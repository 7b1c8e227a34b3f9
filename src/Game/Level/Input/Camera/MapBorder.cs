using Code.UI;

namespace Code.Logic;

/// <summary>
/// Works out how far the camera may go. What the bars cover, if there are any, is counted in the world, so it grows with the size of the view.
/// </summary>
public sealed class MapBorder(
    ISafeArea safeArea,
    ILevel level,
    IBottomBarSize? bottomBar,
    ITopBarSize? topBar,
    Camera camera
) : IMapBorder, ILifecycle, IRefresh
{
    const float Noticeable = .01f;

    /// <summary>How fast the play area follows a bar that folds: as fast as the bar itself, or the picture would jump.</summary>
    const float Pace = 12;

    float _lastZoom,
        _bottomHeight;

    public event Action? Update;

    public Bounds Picture { get; private set; }

    float BottomHeight => bottomBar?.GetHeight() ?? 0;

    public Bounds Bounds
    {
        get
        {
            var safe = safeArea.Bounds;
            float unit = 2 * camera.OrthographicSize / camera.ScreenHeight,
                top = (camera.ScreenHeight - safe.Max.Y + (topBar?.GetHeight() ?? 0)) * unit,
                bottom = (safe.Min.Y + _bottomHeight) * unit;
            return Bounds.Between(Picture.Min - new Vector3(0, bottom, 0), Picture.Max + new Vector3(0, top, 0));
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
