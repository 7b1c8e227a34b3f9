namespace Roamly.Engine;

/// <summary>
/// The waits of asynchronous methods that belong to the frame loop. A cancelled token ends a wait with the usual exception at its
/// next turn.
/// </summary>
public static class Step
{
    /// <summary>Goes on in the next frame, after the updates.</summary>
    public static FrameWait NextFrame(CancellationToken token = default) => new(Moment.Update, token);

    /// <summary>
    /// Waits so many sixtieths of a second, which are frames on most displays, and more of them on faster ones.
    /// </summary>
    public static async Task Frames(int count, CancellationToken token = default)
    {
        for (int i = count * App.Current.Clock.Rate / Time.FrameRate; i > 0; i--)
            await NextFrame(token);
    }

    /// <summary>Goes on when everything has moved, in the next frame.</summary>
    public static FrameWait EndOfFrame(CancellationToken token = default) => new(Moment.EndOfFrame, token);

    /// <summary>Tests the condition now and then once a frame. If it holds at once, nothing is waited for.</summary>
    /// <param name="moment">Where in a frame it is tested.</param>
    public static async Task Until(Func<bool> condition, CancellationToken token = default, Moment moment = Moment.Update)
    {
        token.ThrowIfCancellationRequested();
        while (!condition())
            await new FrameWait(moment, token);
    }

    /// <summary>Waits milliseconds of game time; at least one frame, even for 0.</summary>
    public static Task Delay(int milliseconds, CancellationToken token = default) =>
        Pass(() => App.Current.Clock.Now, milliseconds, token);

    /// <summary>Waits real milliseconds, however fast the game runs; at least one frame.</summary>
    public static Task RealDelay(int milliseconds, CancellationToken token = default) =>
        Pass(() => App.Current.Clock.RealNow, milliseconds, token);

    /// <summary>
    /// Ends when all have ended, and at the first one that fails. The others run on then, and a later error of theirs is logged.
    /// </summary>
    public static Task All(params IReadOnlyCollection<Task> tasks)
    {
        if (tasks.Count == 0)
            return Task.CompletedTask;
        var end = new TaskCompletionSource();
        int left = tasks.Count;
        foreach (var task in tasks)
            Watch(task).Forget();
        return end.Task;

        async Task Watch(Task task)
        {
            try
            {
                await task;
                if (--left == 0)
                    end.TrySetResult();
            }
            catch (OperationCanceledException error)
            {
                end.TrySetCanceled(error.CancellationToken);
            }
            catch (Exception error) when (end.TrySetException(error)) { }
        }
    }

    /// <summary>Lets a task run on its own: a cancellation ends it quietly, any other error is logged once.</summary>
    public static void Forget(this Task task)
    {
        // Not by an async void method: a test waits for the end of each of those, and no frame may follow that would bring it.
        task.ContinueWith(
            static task => Log.Unhandled(task.Exception!.InnerException!),
            CancellationToken.None,
            TaskContinuationOptions.OnlyOnFaulted | TaskContinuationOptions.ExecuteSynchronously,
            TaskScheduler.Default
        );
    }

    static async Task Pass(Func<double> clock, int milliseconds, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        // A hair less, so that rounding does not cost a frame.
        double end = clock() + milliseconds / 1000.0 - 1e-6;
        do await NextFrame(token);
        while (clock() < end);
    }
}
