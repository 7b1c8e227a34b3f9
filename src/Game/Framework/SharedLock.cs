namespace Code.Utility.Common;

/// <summary>A switch that several parties can hold at once: locked while at least one of them holds it.</summary>
public sealed class SharedLock
{
    int _locksCount;

    public bool IsLocked => _locksCount > 0;

    public void Lock() => _locksCount++;

    public void Unlock()
    {
        if (_locksCount <= 0)
            throw new InvalidOperationException("Cannot unlock an already unlocked shared lock.");
        _locksCount--;
    }

    public LockHandle LockWithHandle()
    {
        Lock();
        return new(this);
    }

    /// <summary>Holds the lock until it is disposed.</summary>
    public sealed class LockHandle : IDisposable
    {
        readonly SharedLock _lock;

        internal LockHandle(SharedLock shared) => _lock = shared;

        public bool IsValid { get; private set; } = true;

        public void Dispose()
        {
            if (!IsValid)
                throw new InvalidOperationException("Shared lock handle is already disposed.");
            _lock.Unlock();
            IsValid = false;
        }
    }
}
