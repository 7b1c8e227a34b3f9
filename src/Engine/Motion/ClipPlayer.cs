namespace Roamly.Engine;

/// <summary>Plays clips, one at a time.</summary>
public sealed class ClipPlayer : Mover
{
    readonly Dictionary<string, Clip> _named = [];
    Clip? _playing;

    /// <summary>The clip that is meant when no name is said.</summary>
    public Clip? Clip { get; set; }

    /// <summary>Whether <see cref="Clip"/> plays each time the object appears.</summary>
    public bool PlaysAtOnce { get; set; }

    /// <summary>Whether it plays on while the game stands still.</summary>
    public bool IgnoresScale { get; set; }

    public bool IsPlaying => _playing is { IsPlaying: true };

    public Clip this[string name]
    {
        get =>
            _named.TryGetValue(name, out var clip)
                ? clip
                : throw new KeyNotFoundException(
                    $"'{Object.Name}' has no clip '{name}', only: {string.Join(", ", _named.Keys)}."
                );
        set => _named[name] = value;
    }

    /// <summary>Plays <see cref="Clip"/> from its beginning, if there is one.</summary>
    public void Play() => Play(Clip);

    public void Play(string name) => Play(this[name]);

    /// <summary>Stops where it is.</summary>
    public void Stop() => _playing?.Stop();

    /// <summary>Stops, with everything as in the first frame of the clip.</summary>
    public void Rewind()
    {
        var clip = _playing ?? Clip;
        clip?.Start();
        clip?.Stop();
    }

    internal override void Move(float seconds) => _playing?.Advance(IgnoresScale ? App.Current.Clock.RealDelta : seconds);

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        if (PlaysAtOnce)
            Play();
    }

    void Play(Clip? clip)
    {
        _playing?.Stop();
        _playing = clip;
        clip?.Start();
    }
}
