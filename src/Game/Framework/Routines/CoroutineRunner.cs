using System.Collections;

namespace Code.Utility;

/// <summary>A component of the project context, so that its routines outlive the scenes.</summary>
public sealed class CoroutineRunner : Component, ICoroutineRunner
{
    readonly List<Running> _all = [];

    public Routine StartCoroutine(IEnumerator routine, object? target = null)
    {
        _all.RemoveAll(static one => !one.Routine.IsRunning);
        var started = this.StartRoutine(routine);
        _all.Add(new(target, routine, started));
        return started;
    }

    public void StopCoroutine(IEnumerator routine) => Stop(one => one.Steps == routine);

    public void StopAllCoroutinesForTarget(object target) => Stop(one => one.Target == target);

    void Stop(Predicate<Running> which)
    {
        foreach (var one in _all.FindAll(which))
            one.Routine.Stop();
    }

    sealed record Running(object? Target, IEnumerator Steps, Routine Routine);
}
