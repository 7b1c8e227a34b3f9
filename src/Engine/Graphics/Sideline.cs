using System.Collections.Concurrent;
using System.Runtime.InteropServices;

namespace Roamly.Engine;

/// <summary>Threads for work that can wait: whoever draws a frame goes first where there are too few processors for all.</summary>
sealed partial class Sideline
{
    /// <summary>
    /// How far Linux puts them back. .NET does not tell it what priority a thread has. With much more, everybody would wait for them
    /// when memory is collected.
    /// </summary>
    const int Niceness = 5;

    readonly BlockingCollection<Action> _work = [];

    public Sideline(int threads)
    {
        for (int i = 0; i < threads; i++)
            new Thread(Work)
            {
                IsBackground = true,
                Name = "sideline",
                Priority = ThreadPriority.BelowNormal,
            }.Start();
    }

    public Task<T> Do<T>(Func<T> work)
    {
        var result = new Task<T>(work, TaskCreationOptions.RunContinuationsAsynchronously);
        _work.Add(() => result.RunSynchronously(TaskScheduler.Default));
        return result;
    }

    void Work()
    {
        if (OperatingSystem.IsLinux())
            _ = SetPriority(0, 0, Niceness);
        foreach (var work in _work.GetConsumingEnumerable())
            work();
    }

    /// <summary>Of this thread, if both numbers are 0.</summary>
    [LibraryImport("libc", EntryPoint = "setpriority")]
    private static partial int SetPriority(int kind, int id, int niceness);
}
