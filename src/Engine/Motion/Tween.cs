namespace Roamly.Engine;

/// <summary>How a tween goes on after its first pass.</summary>
public enum Loop
{
    /// <summary>From the start again.</summary>
    Restart,

    /// <summary>Back the way it came.</summary>
    YoYo,

    /// <summary>The same way once more, from where it has got to.</summary>
    Incremental,
}

/// <summary>
/// Something that moves by itself from the moment it is made. <see cref="Moves"/> makes them for places, colours and the like,
/// <see cref="Value"/> for everything else, and <see cref="Sequence"/> puts them in order. With its target a tween ends silently.
/// </summary>
public abstract class Tween
{
    /// <summary>As often as it likes.</summary>
    public const int Endless = int.MaxValue;

    /// <summary>Frames are no round numbers: without it a tween would now and then need one more.</summary>
    const double Hair = 1e-6;

    readonly Tweens _tweens = App.Current.Motion.Tweens;
    double _time;
    bool _begun;
    TaskCompletionSource? _end;

    private protected Tween() => _tweens.Add(this);

    /// <summary>Neither complete nor killed.</summary>
    public bool IsRunning => State == TweenState.Running;

    /// <summary>Stands still until it is set back.</summary>
    public bool IsPaused { get; set; }

    /// <summary>In whose name <see cref="KillAll"/> and <see cref="CompleteAll"/> end it: at first its target.</summary>
    public object? Owner { get; internal set; }

    internal TweenState State { get; private set; }
    internal double DelaySeconds { get; set; }
    internal int Times { get; set; } = 1;
    internal Loop Loop { get; set; }
    internal Action? Completed { get; set; }

    /// <summary>Whether a sequence moves it.</summary>
    internal bool IsPart { get; set; }

    /// <summary>Seconds of one pass.</summary>
    internal abstract double Pass { get; }

    /// <summary>Seconds from its start to its end; an endless one counts a single pass.</summary>
    internal double Length => DelaySeconds + Pass * (Times == Endless ? 1 : Times);

    private protected abstract bool IsTargetGone { get; }

    /// <summary>Takes any value from one number to another; both ends are given, so the start is set at once.</summary>
    public static Tween<float> Value(float from, float to, float seconds, Action<float> set) =>
        new ValueTween<Action<float>, float>(set, to, seconds, null, static (set, value) => set(value), float.Lerp).From(from);

    /// <summary>Stops all tweens of this owner where they are.</summary>
    public static void KillAll(object owner)
    {
        foreach (var tween in App.Current.Motion.Tweens.Of(owner))
            tween.Kill();
    }

    /// <summary>Lets all tweens of this owner jump to their end.</summary>
    /// <param name="silently">Without their completion steps.</param>
    public static void CompleteAll(object owner, bool silently = false)
    {
        foreach (var tween in App.Current.Motion.Tweens.Of(owner))
            tween.Complete(silently);
    }

    /// <summary>Stops it where it is. Its completion step does not run.</summary>
    public void Kill() => End(TweenState.Killed);

    /// <summary>Jumps to the end; an endless one to the end of its first pass.</summary>
    /// <param name="silently">Without the completion step.</param>
    public void Complete(bool silently = false)
    {
        if (IsTargetGone)
            Kill();
        if (!IsRunning)
            return;
        if (silently)
            Completed = null;
        Finish();
    }

    /// <summary>Waits until it is complete or killed. A cancelled token stops it and ends the wait as usual.</summary>
    public async Task WaitForEnd(CancellationToken token = default)
    {
        using var stop = token.Register(Kill);
        if (IsRunning)
            await (_end ??= new()).Task;
        token.ThrowIfCancellationRequested();
    }

    internal void Advance(double seconds)
    {
        if (!IsPaused)
            GoTo(_time += seconds);
    }

    /// <summary>Takes the place that belongs to this time since its start.</summary>
    internal void GoTo(double time)
    {
        if (!IsRunning)
            return;
        if (IsTargetGone)
        {
            Kill();
            return;
        }
        time += Hair - DelaySeconds;
        if (time < 0)
            return;
        if (!_begun)
            Begin();
        _begun = true;
        double passes = Pass > 0 ? time / Pass : Times;
        if (passes >= Times)
            Finish();
        else
            Show((int)passes, (float)(passes - (int)passes));
    }

    /// <summary>Back to the start of its first pass, for the next round of its sequence.</summary>
    internal void Rewind()
    {
        if (State == TweenState.Killed)
            return;
        State = TweenState.Running;
        if (_begun && !IsTargetGone)
            Restart();
    }

    /// <summary>Its turn has come: now is the time to look where it starts from.</summary>
    private protected abstract void Begin();

    /// <summary>Takes the place at a share of a pass.</summary>
    private protected abstract void Show(int pass, float share);

    /// <summary>Takes the place from which the first pass began.</summary>
    private protected virtual void Restart() => Show(0, 0);

    /// <summary>It is over, one way or the other.</summary>
    private protected virtual void Ended() { }

    private protected static bool IsGone(object? thing) =>
        thing is SceneObject { IsDestroyed: true } || thing is Component component && !component.Exists();

    void Finish()
    {
        if (!_begun)
            Begin();
        _begun = true;
        Show(Times == Endless ? 0 : Times - 1, 1);
        if (!IsRunning)
            return;
        End(TweenState.Complete);
        Completed?.Invoke();
    }

    void End(TweenState state)
    {
        if (!IsRunning)
            return;
        State = state;
        if (_end != null)
            _tweens.Release(_end);
        _end = null;
        Ended();
    }
}

enum TweenState : byte
{
    Running,
    Complete,
    Killed,
}
