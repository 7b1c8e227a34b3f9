using System.Collections;

namespace Roamly.Engine;

/// <summary>All running routines, advanced once a frame after the updates.</summary>
public sealed class Routines(Clock clock)
{
    readonly List<Routine> _running = [];

    /// <summary>Runs the first step now; the rest follows frame by frame.</summary>
    public Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        if (routine.Advance(clock))
            _running.Add(routine);
        return routine;
    }

    internal void Update()
    {
        // Those started during this walk have had their step for this frame.
        for (int i = 0, count = _running.Count; i < count; i++)
            _running[i].Advance(clock);
        _running.RemoveAll(static routine => !routine.IsRunning);
    }
}

/// <summary>Routines as components start them.</summary>
public static class RoutineExtensions
{
    public static Routine StartRoutine(this Component owner, IEnumerator steps) => App.Current.Routines.Start(owner, steps);
}
