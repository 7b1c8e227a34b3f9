namespace Code.Difference;

/// <summary>
/// The older kind of input, which looks at the touches once a frame. The first finger on a view owns the gesture; others count if
/// they are on the same view.
/// </summary>
public sealed class DifferenceInput(IReadOnlyList<DifferenceGameSideView> views, DifferenceInput.Settings settings)
    : IDifferenceInput,
        ITickable
{
    readonly ViewPoints _points = new(views);
    readonly TouchesInputState _state = new();

    public event Action<int, Vector2>? OnClicked;
    public event Action<Vector2>? OnMoved;
    public event Action<Vector2, float>? OnZoomed;

    public void Tick()
    {
        int count = TakeTouches(App.Current.Input.Touches);
        if (count != _state.ActiveCount)
        {
            _state.ActiveCount = count;
            if (count == 0)
                Release();
        }
        if (!_state.IsValid)
            return;
        if (count == 2)
            Pinch(_state.Touches[0], _state.Touches[1]);
        else if (count == 1)
            Drag(_state.Touches[0]);
    }

    int TakeTouches(Touches touches)
    {
        int count = 0;
        for (int i = 0; i < touches.Count && count < _state.Touches.Length; i++)
        {
            var touch = touches[i];
            if (touch.IsOver || !_points.TryGetViewIndex(touch.Position, out int index, out _))
                continue;
            if (!_state.IsValid)
                _state.ViewIndex = index;
            if (index == _state.ViewIndex)
                _state.Touches[count++] = touch;
        }
        return count;
    }

    void Release()
    {
        var (index, isTap) = (_state.ViewIndex, _state is { IsValid: true, IsInDeadzone: true });
        (_state.ViewIndex, _state.IsInDeadzone) = (-1, true);
        if (isTap)
            OnClicked?.Invoke(index, _points.Normalize(index, _state.Touches[0].Position));
    }

    void Pinch(in Touch first, in Touch second)
    {
        _state.IsInDeadzone = false;
        float before = Vector2.Distance(first.Position - first.Delta, second.Position - second.Delta),
            now = Vector2.Distance(first.Position, second.Position);
        // Two fingers on one pixel have no distance that could have grown.
        if (before > 0 && now > 0)
            OnZoomed?.Invoke(_points.Normalize(_state.ViewIndex, (first.Position + second.Position) / 2), before / now);
    }

    void Drag(in Touch touch)
    {
        var from = touch.Position - touch.Delta;
        if (_state.IsInDeadzone)
        {
            from = touch.Start;
            if (InputUtils.PixelsToCentimiters(touch.Position - from).Length() <= settings.Deadzone)
                return;
            _state.IsInDeadzone = false;
        }
        if (from != touch.Position)
            OnMoved?.Invoke(_points.Normalize(_state.ViewIndex, touch.Position) - _points.Normalize(_state.ViewIndex, from));
    }

    sealed class TouchesInputState
    {
        public Touch[] Touches { get; } = new Touch[2];

        /// <summary>How many of them there were in the last frame.</summary>
        public int ActiveCount { get; set; }

        /// <summary>The view on which the gesture began.</summary>
        public int ViewIndex { get; set; } = -1;

        public bool IsInDeadzone { get; set; } = true;

        public bool IsValid => ViewIndex >= 0;
    }

    public sealed class Settings
    {
        /// <summary>Centimetres that a finger may travel and still tap.</summary>
        public float Deadzone = .15f;
    }
}
