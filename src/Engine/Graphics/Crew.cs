namespace Roamly.Engine;

/// <summary>
/// Threads that do nothing but help to draw. The pool may be busy with pictures that are read for later, and a frame must not wait
/// for them.
/// </summary>
sealed class Crew
{
    /// <summary>More threads would mostly wait for each other.</summary>
    const int Most = 8;

    readonly Lock _gate = new();
    readonly SemaphoreSlim _calls = new(0);
    readonly ManualResetEventSlim _done = new();
    readonly int _helpers;
    Job? _job;

    Crew()
    {
        _helpers = Size - 1;
        for (int i = 0; i < _helpers; i++)
            new Thread(Help) { IsBackground = true, Name = "drawing" }.Start();
    }

    /// <summary>How many draw at once, the caller among them.</summary>
    public static int Size { get; } = Math.Clamp(Environment.ProcessorCount, 1, Most);

    public static Crew Shared { get; } = new();

    /// <summary>Does all parts of some work, and returns when the last one is done.</summary>
    public void Do(int parts, Action<int> work)
    {
        // Only tests draw several windows at once.
        if (!_gate.TryEnter())
        {
            for (int i = 0; i < parts; i++)
                work(i);
            return;
        }
        try
        {
            _done.Reset();
            var job = _job = new(parts, work);
            if (Math.Min(_helpers, parts - 1) is > 0 and var helpers)
                _calls.Release(helpers);
            Take(job);
            _done.Wait();
            _job = null;
            if (job.Failure != null)
                throw new AggregateException(job.Failure);
        }
        finally
        {
            _gate.Exit();
        }
    }

    void Help()
    {
        while (true)
        {
            _calls.Wait();
            // Whoever wakes up late finds everything done, or the next frame.
            if (Volatile.Read(ref _job) is { } job)
                Take(job);
        }
    }

    void Take(Job job)
    {
        for (int part; (part = Interlocked.Increment(ref job.Taken) - 1) < job.Parts; )
        {
            try
            {
                job.Work(part);
            }
            catch (Exception error)
            {
                job.Failure = error;
            }
            if (Interlocked.Decrement(ref job.Left) == 0)
                _done.Set();
        }
    }

    sealed class Job(int parts, Action<int> work)
    {
        public readonly int Parts = parts;
        public readonly Action<int> Work = work;

        public int Taken,
            Left = parts;

        public Exception? Failure;
    }
}
