namespace Code.Logic;

/// <summary>
/// The camera over the picture of a level for the older kind of input, which looks at the touches once a frame.
/// </summary>
public sealed class CameraMover(IMapBorder border, CameraMover.Settings settings, Camera camera)
    : ICameraMover,
        ICameraReader,
        ICameraClamp,
        ILifecycle,
        IRefresh,
        IInitializable
{
    const float Depth = -10,
        NoGlide = 10000,
        /// <summary>Units of the world for each unit of the screen by which two fingers part.</summary>
        PinchFactor = .01f;

    float _currentMaxZoom,
        _zoom;
    Vector3 _position,
        _direction;
    bool _startMove = true,
        _initialize;

    public event Action? CompleteInitialize;

    public bool Update { get; set; }

    float LargestZoom => MathF.Min(_currentMaxZoom, settings.ZoomMax);

    public void Initialize()
    {
        camera.OrthographicSize = settings.DefaultZoom;
        border.Update += SetStartSize;
    }

    public void Play() => Update = true;

    public void Stop() => Update = false;

    public void Refresh()
    {
        if (!Update || !_initialize)
            return;
        var input = App.Current.Input;
        var touches = input.Touches;
        if (touches.Count > 0 && input.IsCovered(touches[0].Position))
        {
            _startMove = true;
            return;
        }
        if (touches.Count == 2)
            Pinch(touches[0], touches[1]);
        else if (touches.Count == 1 && !touches[0].IsOver)
            Pan(touches[0]);
        else
            Glide();
        IncrementZoom(input.Wheel);
    }

    public void Move(Vector3 direction)
    {
        var position = camera.Transform.Position + direction;
        position.X = ClampPositionX(position, _zoom);
        position.Y = ClampPositionY(position, _zoom);
        camera.Transform.Position = position with { Z = Depth };
    }

    public void IncrementZoom(float increment)
    {
        _zoom = Limit(camera.OrthographicSize - increment, MathF.Min(settings.ZoomMin, LargestZoom), LargestZoom);
        camera.OrthographicSize = _zoom;
        Move(Vector3.Zero);
    }

    public void UpdateBounds() => Move(Vector3.Zero);

    public void SetStartSize()
    {
        border.Update -= SetStartSize;
        border.Update += OnUpdateBounds;
        MeasureArea();
        _zoom = MathF.Min(settings.DefaultZoom, LargestZoom);
        camera.OrthographicSize = _zoom;
        _initialize = true;
        CompleteInitialize?.Invoke();
    }

    public float GetZoom() => _zoom;

    public bool IsInitialize() => _initialize;

    public float ClampPositionX(Vector3 position, float zoom)
    {
        float width = zoom * camera.Aspect;
        return Limit(position.X, border.Bounds.Min.X + width, border.Bounds.Max.X - width);
    }

    public float ClampPositionY(Vector3 position, float zoom) =>
        Limit(position.Y, border.Bounds.Min.Y + zoom, border.Bounds.Max.Y - zoom);

    static float Limit(float value, float low, float high) => value < low ? low : MathF.Min(value, high);

    void OnUpdateBounds()
    {
        MeasureArea();
        _zoom = MathF.Min(_zoom, LargestZoom);
        Move(Vector3.Zero);
    }

    void MeasureArea() => _currentMaxZoom = border.LargestView;

    void Pinch(in Touch first, in Touch second)
    {
        float now = Vector2.Distance(first.Position, second.Position),
            before = Vector2.Distance(first.Position - first.Delta, second.Position - second.Delta);
        IncrementZoom((now - before) * PinchFactor);
        _startMove = true;
    }

    /// <summary>Keeps the point of the picture under the finger that was there when it began.</summary>
    void Pan(in Touch touch)
    {
        if (_startMove)
            _position = WorldUnder(touch);
        _direction = _position - WorldUnder(touch);
        Move(_direction);
        _position = WorldUnder(touch);
        _startMove = false;
    }

    void Glide()
    {
        _startMove = true;
        if (settings.Acceleration >= NoGlide)
            return;
        _direction -= _direction * settings.Acceleration * Time.Delta;
        Move(_direction);
    }

    Vector3 WorldUnder(in Touch touch) => camera.ScreenToWorld(new(touch.Position, 0));

    /// <summary>Sizes are half the height of what is seen, in units of the world.</summary>
    public sealed class Settings
    {
        public float ZoomMin = 3.6f,
            ZoomMax = 20,
            DefaultZoom = 7;

        /// <summary>How soon the camera comes to rest after a drag; from 10000 on it stops with the hand.</summary>
        public float Acceleration = 8;
    }
}
