using Code.Core;
using Code.Logic;
using Code.Utility.Common;

namespace Code.Modes.Double;

/// <summary>Turns taps into choices and misses. Nothing is saved here: one thing alone is no find.</summary>
sealed class PairTaps(IMissClickObserver misses, IClickDispatcher clicks, ILevel level)
    : ICoreObserver,
        IPickObserver,
        ICoreObserverEditor,
        IPickObserverUser,
        ILifecycle
{
    readonly SharedLock _lock = new();

    /// <summary>Before everybody else hears of it, so that a pair is already collected then.</summary>
    public event Action<IPickableItem>? PrePick;
    public event Action<IPickableItem>? Pick;
    public event Action? RightClick;
    public event Action<Vector3>? Miss;
    public event Action<Vector3>? MissClick;

    void ILifecycle.Play()
    {
        misses.OnMissClicked += OnMissed;
        foreach (var item in level.GetHiddenItems())
            item.Pick += OnPicked;
    }

    void ILifecycle.Stop()
    {
        misses.OnMissClicked -= OnMissed;
        foreach (var item in level.GetHiddenItems())
            item.Pick -= OnPicked;
    }

    void ICoreObserverEditor.Play() => clicks.Lock.Unlock();

    void ICoreObserverEditor.Stop() => clicks.Lock.Lock();

    void IPickObserverUser.Play() => _lock.Unlock();

    void IPickObserverUser.Stop() => _lock.Lock();

    public void PickObject(IPickableItem item)
    {
        RightClick?.Invoke();
        PrePick?.Invoke(item);
        Pick?.Invoke(item);
    }

    public void Forget(IPickableItem item) => item.Pick -= OnPicked;

    void OnPicked(IPickableItem item)
    {
        if (!_lock.IsLocked)
            PickObject(item);
    }

    void OnMissed(Vector2 position)
    {
        Miss?.Invoke(new(position, 0));
        MissClick?.Invoke(new(position, 0));
    }
}
