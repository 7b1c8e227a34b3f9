namespace Code.UI.Scroll;

/// <summary>Moves a scroll sideways with the pointer. Let go, it comes to rest on one of its elements.</summary>
public sealed class ScrollInput(
    IScrollMover scrollMover,
    ScrollActiveElement activeElement,
    IPooledDataProvider dataProvider,
    PooledScrollFacade facade,
    ScrollInput.Settings settings
) : PointerInput(facade.Input)
{
    readonly SwipeTrail _trail = new(settings.Duration);
    float _last;
    int _startIter;

    int ActiveIter => activeElement.GetActiveElement().GetElement().GetIter();

    protected override void StartMoving(PointerData pointer)
    {
        (_startIter, _last) = (ActiveIter, pointer.Position.X);
        _trail.Add(pointer.DraggedFrom);
    }

    protected override void Moving(PointerData pointer)
    {
        _trail.Forget();
        float step = pointer.Position.X - _last;
        if (MathF.Abs(step) <= settings.MinInputShift)
            return;
        facade.Plane.AnchoredPosition += new Vector2(step, 0);
        _trail.Add(pointer.Position);
        _last = pointer.Position.X;
    }

    protected override void StopMoving(PointerData pointer)
    {
        float way = _trail.End(out var from, out _) ? from.X - pointer.Position.X : 0,
            width = App.Current.Screen.Width;
        if (MathF.Abs(way) > settings.LongSwipeDelta * width)
            scrollMover.MoveLong(way);
        else if (MathF.Abs(way) > settings.ShortSwipeDelta * width && ActiveIter == _startIter && HasNext(way))
            scrollMover.MoveToNext(way);
        else
            scrollMover.MoveToCurrent();
    }

    protected override void Turn(PointerData pointer)
    {
        float way = pointer.Wheel.X - pointer.Wheel.Y;
        if (HasNext(way))
            scrollMover.MoveToNext(way);
    }

    bool HasNext(float way) => way < 0 ? ActiveIter > 0 : ActiveIter != dataProvider.GetData().Count - 1;

    public sealed record Settings
    {
        /// <summary>How many seconds before it is let go a swipe is measured.</summary>
        public float Duration = .15f;

        /// <summary>How long swipes must be, in shares of the window's width.</summary>
        public float ShortSwipeDelta = .04f,
            LongSwipeDelta = .3f;

        public float MinInputShift = 4;
    }
}
