namespace Code.Logic;

/// <summary>The camera over the picture of a level: never closer than it looks good, never beyond the play area.</summary>
public sealed class CameraController(IMapBorder border, CameraController.Settings settings, Camera camera)
    : ICameraController,
        ICameraReader,
        IInitializable
{
    const float Depth = -10;

    bool _isInitialized;

    public event Action? CompleteInitialize;

    public void Initialize()
    {
        camera.OrthographicSize = settings.DefaultZoom;
        border.Update += SetStartSize;
    }

    public void MoveWorldDelta(Vector3 delta) => SetPosition(camera.Transform.Position + delta);

    public void MoveScreenDelta(Vector2 delta) =>
        MoveWorldDelta(new(delta * 2 * camera.OrthographicSize / camera.ScreenHeight, 0));

    public void ZoomDelta(float delta) => SetZoom(camera.OrthographicSize - delta);

    public void ZoomDelta(float delta, Vector2 screenPosition)
    {
        var before = camera.ScreenToWorld(new(screenPosition, 0));
        ZoomDelta(delta);
        MoveWorldDelta(before - camera.ScreenToWorld(new(screenPosition, 0)));
    }

    public void UpdateBounds() => SetZoom(camera.OrthographicSize);

    public void SetStartSize()
    {
        border.Update -= SetStartSize;
        border.Update -= UpdateBounds;
        border.Update += UpdateBounds;
        SetZoom(settings.DefaultZoom);
        _isInitialized = true;
        CompleteInitialize?.Invoke();
    }

    public float GetZoom() => camera.OrthographicSize;

    public bool IsInitialize() => _isInitialized;

    /// <summary>A picture that is too small for the window decides before the settings do.</summary>
    void SetZoom(float size)
    {
        float largest = MathF.Min(settings.ZoomMax, border.LargestView);
        camera.OrthographicSize = Limit(size, MathF.Min(settings.ZoomMin, largest), largest);
        SetPosition(camera.Transform.Position);
    }

    void SetPosition(Vector3 position)
    {
        var area = border.Bounds;
        float height = camera.OrthographicSize,
            width = height * camera.Aspect;
        camera.Transform.Position = new(
            Limit(position.X, area.Min.X + width, area.Max.X - width),
            Limit(position.Y, area.Min.Y + height, area.Max.Y - height),
            Depth
        );
    }

    static float Limit(float value, float low, float high) => value < low ? low : MathF.Min(value, high);

    /// <summary>Sizes are half the height of what is seen, in units of the world.</summary>
    public sealed class Settings
    {
        /// <summary>The closest look. One pixel of a picture is one and a half on a screen 1080 high.</summary>
        public float ZoomMin = 3.6f;

        public float ZoomMax = 20,
            DefaultZoom = 7;
    }
}
