namespace Code.Core.Input;

/// <summary>
/// Lets the player pan or zoom, one at a time. After a drag the camera rolls on, and a turn of the wheel runs out softly; the
/// next press stops both.
/// </summary>
public sealed class CameraInput(
    IPressInputAction pressAction,
    IMoveInputAction moveAction,
    IZoomInputAction zoomAction,
    ICameraController camera,
    ICameraReader reader,
    CoreInputSettings settings,
    CameraMover.Settings glide,
    bool isZoomPositioned
) : ICameraInput, ILifecycle, IRefresh
{
    /// <summary>From here on the camera stops with the hand.</summary>
    const float NoGlide = 10000;

    /// <summary>How much the last sixtieth of a second counts in the speed of a drag: a hand is measured unevenly.</summary>
    const float NewestShare = .4f;

    /// <summary>How fast a turn of the wheel runs out: a third of what is left in three frames.</summary>
    const float WheelPace = 20;

    /// <summary>What nobody sees any more, in units of the screen a second and of the world.</summary>
    const float StillSpeed = 4,
        StillTurn = .002f;

    State _state;
    Vector2 _dragged,
        _speed,
        _wheelPoint;
    float _wheelTurn;

    enum State
    {
        None,
        Move,
        Zoom,
    }

    public SharedLock Lock { get; } = new();

    public void Play()
    {
        pressAction.OnPerformed += OnPressed;
        moveAction.OnPerformed += OnMovePerformed;
        moveAction.OnCanceled += OnMoveCanceled;
        zoomAction.OnPerformed += OnZoomPerformed;
        zoomAction.OnCanceled += OnZoomCanceled;
    }

    public void Stop()
    {
        pressAction.OnPerformed -= OnPressed;
        moveAction.OnPerformed -= OnMovePerformed;
        moveAction.OnCanceled -= OnMoveCanceled;
        zoomAction.OnPerformed -= OnZoomPerformed;
        zoomAction.OnCanceled -= OnZoomCanceled;
    }

    public void Refresh()
    {
        if (Lock.IsLocked)
            Halt();
        // The hand keeps its pace when the game slows down or stands still.
        float seconds = App.Current.Clock.RealDelta;
        if (seconds == 0)
            return;
        if (_state == State.Move || _dragged != Vector2.Zero)
            Measure(seconds);
        else if (_speed != Vector2.Zero)
            Glide(seconds);
        if (_wheelTurn != 0)
            TurnOut(seconds);
    }

    void OnPressed(PressCallbackContext context) => Halt();

    void OnMovePerformed(MoveCallbackContext context)
    {
        if (Lock.IsLocked || _state == State.Zoom)
            return;
        _state = State.Move;
        _dragged += context.Delta;
        camera.MoveScreenDelta(-context.Delta);
    }

    void OnMoveCanceled(MoveCallbackContext context)
    {
        if (_state == State.Move)
            _state = State.None;
    }

    void OnZoomPerformed(ZoomCallbackContext context)
    {
        if (Lock.IsLocked)
            return;
        _state = State.Zoom;
        _dragged = _speed = Vector2.Zero;
        if (context.Fingers is { } fingers)
        {
            if (isZoomPositioned)
                camera.MoveScreenDelta(-fingers.Shift);
            Zoom(MathF.Log(fingers.Growth) * settings.ZoomSensitivity, context.Position);
            return;
        }
        _wheelTurn += context.Delta * settings.ZoomSensitivity;
        _wheelPoint = context.Position;
    }

    void OnZoomCanceled(ZoomCallbackContext context)
    {
        if (_state == State.Zoom)
            _state = State.None;
    }

    void Halt()
    {
        _dragged = _speed = Vector2.Zero;
        _wheelTurn = 0;
    }

    void Measure(float seconds)
    {
        _speed = Vector2.Lerp(_speed, _dragged / seconds, 1 - MathF.Pow(1 - NewestShare, seconds * Time.FrameRate));
        _dragged = Vector2.Zero;
    }

    void Glide(float seconds)
    {
        if (glide.Acceleration >= NoGlide || _speed.Length() < StillSpeed)
            _speed = Vector2.Zero;
        camera.MoveScreenDelta(-_speed * seconds);
        _speed *= MathF.Exp(-glide.Acceleration * seconds);
    }

    void TurnOut(float seconds)
    {
        float left = _wheelTurn * MathF.Exp(-WheelPace * seconds);
        if (MathF.Abs(left) < StillTurn)
            left = 0;
        // One notch changes the start size by its own number, and every other size by the same share.
        Zoom((_wheelTurn - left) / glide.DefaultZoom, _wheelPoint);
        _wheelTurn = left;
    }

    /// <summary>Makes the picture larger, by the logarithm of how many times.</summary>
    void Zoom(float growth, Vector2 position)
    {
        float step = reader.GetZoom() * (1 - MathF.Exp(-growth));
        if (isZoomPositioned)
            camera.ZoomDelta(step, position);
        else
            camera.ZoomDelta(step);
    }
}
