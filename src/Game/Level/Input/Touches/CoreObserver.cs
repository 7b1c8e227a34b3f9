namespace Code.Core;

/// <summary>
/// Follows every touch from its press to its release for the older kind of input, and decides which of them missed.
/// </summary>
public sealed class CoreObserver(
    Logic.IPickObserver pickObserver,
    Logic.ICameraReader cameraReader,
    Logic.TapJudge judge,
    bool newInputLogic
) : ICoreObserver, ICoreObserverEditor, Logic.ILifecycle, Logic.IRefresh
{
    const int MAX_TOUCH_CAPACITY = 5;

    readonly Dictionary<int, PointerData> _touchDatas = [];
    bool _active;

    public event Action? RightClick;
    public event Action<Vector3>? MissClick;

    public void Play()
    {
        pickObserver.Pick += PickItem;
        pickObserver.Miss += MissItem;
        _active = true;
        _touchDatas.Clear();
    }

    public void Stop()
    {
        pickObserver.Pick -= PickItem;
        pickObserver.Miss -= MissItem;
        _active = false;
    }

    public void Refresh()
    {
        if (!_active)
            return;
        var touches = App.Current.Input.Touches;
        for (int i = 0; i < Math.Min(touches.Count, MAX_TOUCH_CAPACITY); i++)
            ProcessTouch(touches[i]);
    }

    void ProcessTouch(in Touch touch)
    {
        if (touch.Phase == TouchPhase.Began)
        {
            _touchDatas[touch.Finger] = new(touch.Position, cameraReader.GetZoom());
            judge.Press(touch.Position);
        }
        if (!_touchDatas.TryGetValue(touch.Finger, out var data))
            return;
        data.OverUI |= App.Current.Input.IsCovered(touch.Position);
        if (touch.Phase != TouchPhase.Ended)
            return;
        _touchDatas.Remove(touch.Finger);
        if (!data.OverUI && Vector2.Distance(data.Position, touch.Position) < Constant.ClickTolerance)
            LevelTap(data);
    }

    /// <summary>With exact picking the misses are known already.</summary>
    void LevelTap(PointerData data)
    {
        if (newInputLogic || judge.IsRepeated(data.Position) || data.PickItem)
            return;
        if (Approximately.Equal(data.Zoom, cameraReader.GetZoom()) && judge.IsGuess(data.Position))
            MissClick?.Invoke(new(data.Position, 0));
    }

    void PickItem(IPickableItem item)
    {
        foreach (var data in _touchDatas.Values)
            data.PickItem = true;
        RightClick?.Invoke();
    }

    void MissItem(Vector3 position)
    {
        if (newInputLogic)
            MissClick?.Invoke(position);
    }

    /// <summary>One touch: where it was pressed, and what has happened since.</summary>
    sealed class PointerData(Vector2 position, float zoom)
    {
        public Vector2 Position { get; } = position;
        public float Zoom { get; } = zoom;
        public bool PickItem { get; set; }
        public bool OverUI { get; set; }
    }
}
