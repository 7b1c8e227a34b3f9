namespace Roamly.Engine;

/// <summary>
/// Tweens one after the other and side by side, with pauses and calls between them. A tween that is added starts with its turn;
/// an endless one ends with the sequence.
/// </summary>
public sealed class Sequence : Tween
{
    readonly List<Part> _parts = [];
    double _end,
        _lastStart;
    int _pass;

    internal override double Pass => _end;

    private protected override bool IsTargetGone => IsGone(Owner);

    /// <summary>Starts the tween when everything before has ended.</summary>
    public Sequence Append(Tween tween) => Insert((float)_end, tween);

    /// <summary>Starts the tween together with the one that was added last.</summary>
    public Sequence Join(Tween tween) => Insert((float)_lastStart, tween);

    /// <summary>Starts the tween so many seconds after the sequence.</summary>
    public Sequence Insert(float at, Tween tween)
    {
        tween.IsPart = true;
        _lastStart = at;
        return Add(at, tween.Length, new(at, tween, null));
    }

    /// <summary>A pause before whatever is appended next.</summary>
    public Sequence Wait(float seconds)
    {
        _end += seconds;
        return this;
    }

    /// <summary>Calls this when everything before has ended.</summary>
    public Sequence Call(Action action) => Call((float)_end, action);

    /// <summary>Calls this so many seconds after the start.</summary>
    public Sequence Call(float at, Action action) => Add(at, 0, new(at, null, action));

    private protected override void Begin() { }

    private protected override void Show(int pass, float share)
    {
        while (_pass < pass)
        {
            Play(_end);
            if (!IsRunning)
                return;
            RewindParts();
            _pass++;
        }
        Play(share * _end);
    }

    private protected override void Restart()
    {
        _pass = 0;
        RewindParts();
    }

    private protected override void Ended()
    {
        foreach (var part in _parts)
            part.Tween?.Kill();
    }

    Sequence Add(double at, double length, Part part)
    {
        // Kept in the order of their times; what starts together keeps the order in which it was added.
        int place = _parts.Count;
        while (place > 0 && _parts[place - 1].At > at)
            place--;
        _parts.Insert(place, part);
        _end = Math.Max(_end, at + length);
        return this;
    }

    void RewindParts()
    {
        for (int i = _parts.Count - 1; i >= 0; i--)
            _parts[i].Rewind();
    }

    void Play(double time)
    {
        for (int i = 0; i < _parts.Count && IsRunning; i++)
            if (_parts[i].At <= time + 1e-6)
                _parts[i].Play(time);
    }

    sealed class Part(double at, Tween? tween, Action? action)
    {
        bool _called;

        public double At => at;
        public Tween? Tween => tween;

        public void Play(double time)
        {
            tween?.GoTo(time - at);
            if (action == null || _called)
                return;
            _called = true;
            action();
        }

        public void Rewind()
        {
            _called = false;
            tween?.Rewind();
        }
    }
}
