namespace Roamly.Engine;

/// <summary>A claim on a piece of content. It stays loaded until the last handle has been released.</summary>
public abstract class ContentHandle
{
    Action<ContentHandle>? _completed;

    /// <summary>Raised once, on the main thread; a handler that comes later is called at once.</summary>
    public event Action<ContentHandle> Completed
    {
        add
        {
            if (IsDone)
                value(this);
            else
                _completed += value;
        }
        remove => _completed -= value;
    }

    /// <summary>Until it is released.</summary>
    public bool IsValid { get; private set; } = true;

    public bool IsDone { get; private set; }
    public bool Succeeded => IsDone && Error == null;
    public Exception? Error { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float Percent => IsDone ? 1 : 0;

    /// <summary>Finishes the load before it returns, without the frame loop.</summary>
    public virtual void Wait() { }

    /// <summary>Gives the content back. A load that is under way is finished first.</summary>
    public void Release()
    {
        if (!IsValid)
            return;
        IsValid = false;
        Free();
    }

    protected void Finish(Exception? error)
    {
        if (IsDone)
            return;
        Error = error;
        IsDone = true;
        _completed?.Invoke(this);
        _completed = null;
    }

    protected abstract void Free();
}

/// <summary>The same with what was loaded.</summary>
public sealed class ContentHandle<T> : ContentHandle
{
    readonly Action _wait,
        _free;

    internal ContentHandle(Action<ContentHandle<T>> start, Action wait, Action free)
    {
        (_wait, _free) = (wait, free);
        start(this);
    }

    /// <summary>Set when it is done without an error.</summary>
    public T? Result { get; private set; }

    public override void Wait() => _wait();

    protected override void Free() => _free();

    internal void Succeed(T result)
    {
        Result = result;
        Finish(null);
    }

    internal void Fail(Exception error) => Finish(error);

    /// <summary>One that has its result already.</summary>
    internal static ContentHandle<T> Ready(T result, Action? free = null) =>
        new(handle => handle.Succeed(result), static () => { }, free ?? (static () => { }));
}
