using System.Numerics;

namespace Roamly.Engine;

/// <summary>
/// A written movement of certain objects, made in the template that makes them: what has which value when, and what is called on
/// the way. A <see cref="ClipPlayer"/> or a <see cref="StateMachine"/> plays it.
/// </summary>
public sealed class Clip
{
    const double Hair = 1e-6;

    readonly List<Track> _tracks = [];
    readonly List<(float At, Action Call)> _calls = [];
    double _time;
    int _nextCall,
        _start;

    /// <summary>Up to the last key or call.</summary>
    public float Length { get; private set; }

    /// <summary>1 is as written, 0 stands still.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Whether it begins again at its end.</summary>
    public bool Loops { get; init; }

    public bool IsPlaying { get; private set; }

    public Clip Move(Transform target, params Key<Vector3>[] local) =>
        Add(new Track<Vector3>(local, value => target.LocalPosition = value, Vector3.Lerp));

    public Clip Move(RectTransform target, params Key<Vector2>[] anchored) =>
        Add(new Track<Vector2>(anchored, value => target.AnchoredPosition = value, Vector2.Lerp));

    /// <summary>Turns to so many degrees counter-clockwise.</summary>
    public Clip Turn(Transform target, params Key<float>[] degrees) => Value(value => target.LocalAngle = value, degrees);

    public Clip Scale(Transform target, params Key<float>[] even) => Value(value => target.LocalScale = new(value), even);

    public Clip Fade(CanvasGroup target, params Key<float>[] alpha) => Value(value => target.Alpha = value, alpha);

    public Clip Fade(Graphic target, params Key<float>[] alpha) =>
        Value(value => target.Colour = target.Colour.Fade(value), alpha);

    /// <summary>Switches an object on and off.</summary>
    public Clip Show(SceneObject target, params Key<bool>[] active) => Steps(value => target.IsActive = value, active);

    /// <summary>Any number of any component.</summary>
    public Clip Value(Action<float> set, params Key<float>[] keys) => Add(new Track<float>(keys, set, float.Lerp));

    /// <summary>Anything that jumps from one value to the next, such as a sprite.</summary>
    public Clip Steps<T>(Action<T> set, params Key<T>[] keys) => Add(new Track<T>(keys, set, null));

    /// <summary>Calls an operation once in each pass, also at the very end and when a long frame jumps over it.</summary>
    public Clip Call(float at, Action operation)
    {
        int place = _calls.Count;
        while (place > 0 && _calls[place - 1].At > at)
            place--;
        _calls.Insert(place, (at, operation));
        Length = MathF.Max(Length, at);
        return this;
    }

    /// <summary>Begins from its first frame, which shows at once.</summary>
    internal void Start()
    {
        (_time, _nextCall, IsPlaying) = (0, 0, true);
        _start++;
        foreach (var track in _tracks)
            track.Start();
        Show();
    }

    /// <summary>Stops where it is.</summary>
    internal void Stop()
    {
        IsPlaying = false;
        _start++;
    }

    internal void Advance(float seconds)
    {
        if (!IsPlaying || seconds * Speed == 0)
            return;
        // Frames are no round numbers: without a hair's breadth the end would now and then come a frame late.
        _time += seconds * Speed + Hair;
        int passes = Loops && Length > 0 ? (int)(_time / Length) : 0;
        IsPlaying = Loops && Length > 0 || _time < Length;
        _time = IsPlaying ? _time - Hair - passes * Length : Length;
        Show();
        int start = _start;
        for (; passes > 0 && start == _start; passes--)
            CallUpTo(Length, again: true);
        if (start == _start)
            CallUpTo(_time + Hair);
    }

    Clip Add(Track track)
    {
        _tracks.Add(track);
        Length = MathF.Max(Length, track.Length);
        return this;
    }

    void Show()
    {
        foreach (var track in _tracks)
            track.Show((float)_time);
    }

    /// <summary>Calls what is due. A call may stop the clip, start it anew, or destroy everything.</summary>
    void CallUpTo(double time, bool again = false)
    {
        int start = _start;
        while (_nextCall < _calls.Count && _calls[_nextCall].At <= time)
        {
            var call = _calls[_nextCall++].Call;
            if (call.Target is not Component component || component.Exists())
                call();
            if (start != _start)
                return;
        }
        if (again)
            _nextCall = 0;
    }
}
