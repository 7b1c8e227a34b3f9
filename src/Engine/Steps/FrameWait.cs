using System.Runtime.CompilerServices;

namespace Roamly.Engine;

/// <summary>What <c>await</c> gets from <see cref="Step"/>: a place in a later frame. Waiting makes no garbage.</summary>
public readonly struct FrameWait(Moment moment, CancellationToken token) : ICriticalNotifyCompletion
{
    public bool IsCompleted => false;

    public FrameWait GetAwaiter() => this;

    public void GetResult() => token.ThrowIfCancellationRequested();

    public void OnCompleted(Action go) => UnsafeOnCompleted(go);

    public void UnsafeOnCompleted(Action go) => App.Current.Queue.Add(moment, go);
}
