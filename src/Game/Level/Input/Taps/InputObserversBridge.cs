namespace Code.Logic;

/// <summary>Turns taps into finds and misses: a find is saved first, then told to everybody.</summary>
/// <remarks>
/// Three things can be held and let go here, each by the interface through which it is asked: the level's loop starts and ends it all
/// (<see cref="ILifecycle"/>), <see cref="ICoreObserverEditor"/> holds every tap, and <see cref="IPickObserverUser"/> finds alone, while
/// misses still count.
/// </remarks>
public class InputObserversBridge(
    IMissClickObserver missClickObserver,
    IClickDispatcher clickDispatcher,
    ILevel level,
    ISaveProgress progress
) : ICoreObserver, IPickObserver, ICoreObserverEditor, IPickObserverUser, ILifecycle
{
    readonly SharedLock _pickLock = new();

    public event Action<IPickableItem>? Pick;
    public event Action? RightClick;
    public event Action<Vector3>? Miss;
    public event Action<Vector3>? MissClick;

    void ILifecycle.Play()
    {
        missClickObserver.OnMissClicked += OnMissClicked;
        foreach (var item in level.GetHiddenItems())
            item.Pick += OnItemPicked;
    }

    void ILifecycle.Stop()
    {
        missClickObserver.OnMissClicked -= OnMissClicked;
        foreach (var item in level.GetHiddenItems())
            item.Pick -= OnItemPicked;
    }

    void ICoreObserverEditor.Play() => clickDispatcher.Lock.Unlock();

    void ICoreObserverEditor.Stop() => clickDispatcher.Lock.Lock();

    void IPickObserverUser.Play() => _pickLock.Unlock();

    void IPickObserverUser.Stop() => _pickLock.Lock();

    public void PickObject(IPickableItem item)
    {
        Take(item);
        RightClick?.Invoke();
        Pick?.Invoke(item);
    }

    /// <summary>Taps on this item mean nothing any more.</summary>
    public void UnsubscribeItem(IPickableItem item) => item.Pick -= OnItemPicked;

    /// <summary>Takes a find out of the level, before anybody hears of it.</summary>
    protected virtual void Take(IPickableItem item)
    {
        UnsubscribeItem(item);
        level.Take(item);
        progress.SaveItem(item);
    }

    void OnItemPicked(IPickableItem item)
    {
        if (!_pickLock.IsLocked)
            PickObject(item);
    }

    void OnMissClicked(Vector2 position)
    {
        Miss?.Invoke(new(position, 0));
        MissClick?.Invoke(new(position, 0));
    }
}
