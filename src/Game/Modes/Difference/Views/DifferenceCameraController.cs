namespace Code.Difference;

/// <summary>Lets the player move the camera or not.</summary>
public interface IDifferenceCameraController
{
    void ActivateMoving();

    void DeactivateMoving();
}

/// <summary>Moves the camera. Points and ways are shares of a view.</summary>
public interface IDifferenceCameraControllerEditor
{
    void OnZoomed(Vector2 positionVS, float delta);

    void OnMoved(Vector2 deltaVS);

    float MaxZoomSize { get; }
}

/// <summary>The one camera that looks at both pictures: never beyond their edges, never closer than they look good.</summary>
public sealed class DifferenceCameraController(
    IDifferenceLevelProvider level,
    IDifferenceInput input,
    Camera camera,
    DifferenceCameraController.Settings settings
) : IDifferenceCameraController, IDifferenceCameraControllerEditor, ILateInitializable, IDisposable
{
    const float Depth = -10;

    Bounds _bounds;

    /// <summary>The largest size at which nothing but the picture is seen.</summary>
    public float MaxZoomSize => MathF.Min(MathF.Min(_bounds.Extents.Y, _bounds.Extents.X / camera.Aspect), settings.MaxSize);

    public void LateInitialize()
    {
        _bounds = level.GetLevel().GetBounds();
        camera.OrthographicSize = MaxZoomSize;
        camera.Transform.Position = _bounds.Centre with { Z = Depth };
        ActivateMoving();
    }

    public void Dispose() => DeactivateMoving();

    public void ActivateMoving()
    {
        input.OnMoved += OnMoved;
        input.OnZoomed += OnZoomed;
    }

    public void DeactivateMoving()
    {
        input.OnMoved -= OnMoved;
        input.OnZoomed -= OnZoomed;
    }

    public void OnMoved(Vector2 deltaVS) => MoveTo(camera.Transform.Position - new Vector3(deltaVS * 2 * Seen, 0));

    public void OnZoomed(Vector2 positionVS, float delta)
    {
        var point = new Vector3(positionVS, 0);
        var before = camera.ViewportToWorld(point);
        camera.OrthographicSize = Limit(camera.OrthographicSize * delta, settings.MinSize, MaxZoomSize);
        MoveTo(camera.Transform.Position - (camera.ViewportToWorld(point) - before));
    }

    /// <summary>Half of what is seen.</summary>
    Vector2 Seen => new Vector2(camera.Aspect, 1) * camera.OrthographicSize;

    void MoveTo(Vector3 position)
    {
        Vector3 seen = new(Seen, 0),
            low = _bounds.Min + seen,
            high = _bounds.Max - seen;
        camera.Transform.Position = new(Limit(position.X, low.X, high.X), Limit(position.Y, low.Y, high.Y), Depth);
    }

    /// <summary>Where there is no room between the limits, the lower one holds.</summary>
    static float Limit(float value, float low, float high) => MathF.Max(low, MathF.Min(value, high));

    /// <summary>Half the height of what is seen, in units of the world.</summary>
    public sealed class Settings
    {
        /// <summary>The closest look. One pixel of a picture is one and a half on a screen 1080 high.</summary>
        public float MinSize = 1.9f;

        public float MaxSize = 18;
    }
}
