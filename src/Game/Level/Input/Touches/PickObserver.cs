namespace Code.Logic;

/// <summary>
/// Tells of finds for the older kind of input. With exact picking it also looks itself what lies under a released touch;
/// otherwise the items hear their taps themselves.
/// </summary>
public class PickObserver(ILevel level, ISaveProgress saveProgress, Camera camera, TapJudge judge, bool isExact)
    : IPickObserver,
        IPickObserverUser,
        ILifecycle,
        ITickable
{
    const int MAX_TOUCH_CAPACITY = 5;

    static readonly Vector3 ThroughAllDepths = new(0, 0, 100);

    readonly Dictionary<int, Vector2> _touchPositions = [];
    readonly BoxCollider?[] _result = new BoxCollider?[5];
    bool _isActive;

    public event Action<IPickableItem>? Pick;
    public event Action<Vector3>? Miss;

    public void Play()
    {
        if (_isActive)
            return;
        _isActive = true;
        foreach (var item in level.GetHiddenItems())
            item.Pick += PickObject;
    }

    public void Stop()
    {
        if (!_isActive)
            return;
        _isActive = false;
        foreach (var item in level.GetHiddenItems())
            item.Pick -= PickObject;
    }

    public void PickObject(IPickableItem item)
    {
        Take(item);
        Pick?.Invoke(item);
    }

    /// <summary>Taps on this item mean nothing any more.</summary>
    public void UnsubscribeItem(IPickableItem item) => item.Pick -= PickObject;

    public void Tick()
    {
        if (!isExact)
            return;
        var touches = App.Current.Input.Touches;
        for (int i = 0; i < Math.Min(touches.Count, MAX_TOUCH_CAPACITY); i++)
        {
            var touch = touches[i];
            if (touch.Phase == TouchPhase.Began)
                _touchPositions[touch.Finger] = touch.Position;
            if (touch.Phase != TouchPhase.Ended)
                continue;
            if (IsTap(touch) && !judge.IsRepeated(touch.Position))
                Hit(touch);
            _touchPositions.Remove(touch.Finger);
        }
    }

    /// <summary>Takes a find out of the level, before anybody hears of it.</summary>
    protected virtual void Take(IPickableItem item)
    {
        UnsubscribeItem(item);
        level.Take(item);
        saveProgress.SaveItem(item);
    }

    bool IsTap(in Touch touch)
    {
        if (_touchPositions.TryGetValue(touch.Finger, out var start))
        {
            var way = Vector2.Abs(touch.Position - start);
            if (way.X >= Constant.ClickTolerance || way.Y >= Constant.ClickTolerance)
                return false;
        }
        return !App.Current.Input.IsCovered(touch.Position);
    }

    void Hit(in Touch touch)
    {
        var point = camera.ScreenToWorld(new(touch.Position, 0)) with { Z = 0 };
        int count = App.Current.Picking.Overlap(point, ThroughAllDepths, _result);
        if (count == 0)
        {
            if (judge.IsGuess(touch.Position))
                Miss?.Invoke(new(App.Current.Input.Touches[0].Position, 0));
            return;
        }
        // Decoration that lies nearest makes the tap neither a find nor a miss.
        _result[..count].MinBy(hit => Distance(hit!, point))!.Transform.Parent?.Object.Get<IPickableItem>()?.PickTrigger();
    }

    static float Distance(BoxCollider hit, Vector3 point) => Vector3.Distance(hit.Transform.Position with { Z = 0 }, point);
}
