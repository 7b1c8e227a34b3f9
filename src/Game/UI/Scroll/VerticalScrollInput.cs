namespace Code.UI.Scroll;

/// <summary>Moves a scroll up and down with mouse, finger and wheel.</summary>
public sealed class VerticalScrollInput(
    ISpeedScrollMover scrollMover,
    PooledScrollFacade facade,
    VerticalScrollInput.Settings settings
) : PointerInput(facade.Input)
{
    /// <summary>Units that one notch of the wheel moves it.</summary>
    const float Notch = 220;

    readonly SwipeTrail _trail = new(settings.Duration);
    float _last;

    protected override void StartMoving(PointerData pointer)
    {
        scrollMover.SetSpeed(0);
        _last = pointer.Position.Y;
    }

    protected override void Moving(PointerData pointer)
    {
        _trail.Forget();
        float step = pointer.Position.Y - _last;
        if (MathF.Abs(step) <= settings.MinInputShift)
            return;
        facade.Plane.AnchoredPosition += new Vector2(0, step);
        _trail.Add(pointer.Position);
        _last = pointer.Position.Y;
    }

    /// <summary>Pressed and let go within one moment, it has no speed.</summary>
    protected override void StopMoving(PointerData pointer)
    {
        if (_trail.End(out var from, out float seconds) && seconds > 0)
            scrollMover.SetSpeed((from.Y - pointer.Position.Y) / seconds);
    }

    protected override void Turn(PointerData pointer) => scrollMover.Push(pointer.Wheel.Y * Notch);

    public sealed record Settings
    {
        /// <summary>How many seconds before it is let go its speed is measured.</summary>
        public float Duration = .15f;

        /// <summary>Units that a pointer must move before the scroll follows, and the scroll before its elements do.</summary>
        public float MinInputShift = 4;
    }
}
