using System.Collections.Concurrent;

namespace Roamly.Engine;

/// <summary>
/// Everything that waits for the frame loop: steps of asynchronous methods, and work that other threads hand over. It is the
/// main thread's synchronization context, so a plain <c>await</c> of a task comes back to the loop as well.
/// </summary>
public sealed class FrameQueue(Clock clock) : SynchronizationContext
{
    readonly Queue<(int Frame, Action Go)>[] _waiting = [new(), new(), new()];
    readonly ConcurrentQueue<(SendOrPostCallback Work, object? State)> _posted = new();
    readonly Thread _thread = Thread.CurrentThread;

    /// <summary>Goes on at this moment of a later frame.</summary>
    public void Add(Moment moment, Action go) => _waiting[(int)moment].Enqueue((clock.Frame, go));

    public override void Post(SendOrPostCallback work, object? state) => _posted.Enqueue((work, state));

    public override void Send(SendOrPostCallback work, object? state)
    {
        if (Thread.CurrentThread == _thread)
        {
            work(state);
            return;
        }
        using var done = new ManualResetEventSlim();
        Post(
            _ =>
            {
                try
                {
                    work(state);
                }
                finally
                {
                    done.Set();
                }
            },
            null
        );
        done.Wait();
    }

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Lets go on whatever waits for this moment since an earlier frame.</summary>
    internal void Run(Moment moment)
    {
        if (moment == Moment.Update)
            RunPosted();
        var waiting = _waiting[(int)moment];
        while (waiting.TryPeek(out var next) && next.Frame < clock.Frame)
            Guarded(waiting.Dequeue().Go);
    }

    /// <summary>
    /// Work that is posted meanwhile belongs to the next frame, or a chain of it could hold up this one for ever.
    /// </summary>
    internal void RunPosted()
    {
        for (int left = _posted.Count; left > 0 && _posted.TryDequeue(out var item); left--)
        {
            var (work, state) = item;
            try
            {
                work(state);
            }
            catch (Exception error)
            {
                Log.Unhandled(error);
            }
        }
    }

    static void Guarded(Action go)
    {
        try
        {
            go();
        }
        catch (Exception error)
        {
            Log.Unhandled(error);
        }
    }
}
