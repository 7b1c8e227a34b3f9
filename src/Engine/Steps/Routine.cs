using System.Collections;

namespace Roamly.Engine;

/// <summary>
/// A method that is advanced frame by frame on behalf of a component. It yields <c>null</c> for the next frame,
/// <see cref="Seconds"/> for a pause, or another routine or enumerator, which runs to its end first.
/// </summary>
public sealed class Routine
{
    readonly Component _owner;
    readonly Stack<IEnumerator> _steps = new();
    double _pauseEnd;
    Routine? _awaited;

    internal Routine(Component owner, IEnumerator steps)
    {
        _owner = owner;
        _steps.Push(steps);
    }

    /// <summary>A pause in scaled seconds.</summary>
    public readonly record struct Seconds(float Length);

    public bool IsRunning => _steps.Count > 0;

    /// <summary>Ends it, and whatever it waits for inside itself, where it stands.</summary>
    public void Stop()
    {
        while (_steps.TryPop(out var steps))
            (steps as IDisposable)?.Dispose();
        _awaited?.Stop();
        _awaited = null;
    }

    /// <summary>Advances it by one step. False when it has ended.</summary>
    internal bool Advance(Clock clock)
    {
        if (!_owner.Exists() || !_owner.Object.IsActiveInScene)
            Stop();
        if (_awaited is { IsRunning: true } || clock.Now < _pauseEnd)
            return IsRunning;
        _awaited = null;
        while (_steps.TryPeek(out var steps))
        {
            if (!Next(steps))
            {
                if (_steps.TryPeek(out var top) && top == steps)
                    _steps.Pop();
                continue;
            }
            if (steps.Current is IEnumerator inner)
            {
                _steps.Push(inner);
                continue;
            }
            if (steps.Current is Seconds pause)
                _pauseEnd = clock.Now + pause.Length - 1e-6;
            _awaited = steps.Current as Routine;
            break;
        }
        return IsRunning;
    }

    bool Next(IEnumerator steps)
    {
        try
        {
            return steps.MoveNext();
        }
        catch (Exception error)
        {
            Log.Unhandled(error);
            Stop();
            return false;
        }
    }
}
