using System.Diagnostics;

namespace Roamly.Benchmarks;

/// <summary>Moves the camera about for a while, then leaves everything alone, and prints what both cost.</summary>
public sealed class Measurement : Component
{
    const int WarmUp = 120,
        Moving = 300,
        Still = 300;

    readonly Process _process = Process.GetCurrentProcess();
    readonly List<double> _frames = new(Moving);
    readonly List<long> _garbage = new(Moving + Still);

    /// <summary>What goes on beside it, if anything.</summary>
    public Arrival? Arrival;

    int _frame;
    long _allocated,
        _memory;
    TimeSpan _processor,
        _moving;
    long _start;

    protected override void OnUpdate()
    {
        long allocated = GC.GetAllocatedBytesForCurrentThread();
        _frame++;
        if (_frame > WarmUp && _frame <= WarmUp + Moving)
            _frames.Add(App.Current.Clock.Busy * 1000);
        if (_frame > WarmUp)
            _garbage.Add(allocated - _allocated);
        if (_frame <= WarmUp + Moving)
            Wander(_frame / 60f);
        if (_frame == WarmUp)
            (_processor, _memory) = (_process.TotalProcessorTime, Environment.WorkingSet);
        if (_frame == WarmUp + Moving)
            (_moving, _memory) = (_process.TotalProcessorTime - _processor, Environment.WorkingSet - _memory);
        if (_frame == WarmUp + Moving + 1)
            (_start, _processor) = (Stopwatch.GetTimestamp(), _process.TotalProcessorTime);
        if (_frame == WarmUp + Moving + Still)
            Report();
        _allocated = GC.GetAllocatedBytesForCurrentThread();
    }

    /// <summary>Pans and zooms over the whole picture.</summary>
    void Wander(float time)
    {
        var camera = Object.Get<Camera>()!;
        camera.OrthographicSize = 9 + 6 * MathF.Sin(time * .9f);
        float roomX = 20.48f - camera.OrthographicSize * camera.Aspect,
            roomY = 15.36f - camera.OrthographicSize;
        Transform.Position = new(roomX * MathF.Sin(time * .7f), roomY * MathF.Cos(time * .5f), -10);
    }

    void Report()
    {
        _frames.Sort();
        var moving = _garbage.Take(Moving).Order().ToList();
        var still = _garbage.Skip(Moving + 5).Order().ToList();
        double wall = Stopwatch.GetElapsedTime(_start).TotalSeconds,
            used = (_process.TotalProcessorTime - _processor).TotalSeconds;
        Console.WriteLine(
            $"panning and zooming   {_frames[Moving / 2]:f1} ms a frame, one in twenty over {_frames[Moving * 19 / 20]:f1} ms"
        );
        Console.WriteLine($"                      {_moving.TotalMilliseconds / Moving:f1} ms of work on all threads together");
        Console.WriteLine($"memory while moving   {_memory / 1e6:f1} MB more than before");
        Console.WriteLine($"garbage while moving  {moving[moving.Count / 2]} bytes a frame, on average {moving.Average():f0}");
        Console.WriteLine($"garbage while still   {still[still.Count / 2]} bytes a frame, on average {still.Average():f0}");
        Console.WriteLine($"nothing moves         {100 * used / wall:f1} % of one core");
        Arrival?.Report();
        Arrival?.Dispose();
        App.Current.End();
    }
}
