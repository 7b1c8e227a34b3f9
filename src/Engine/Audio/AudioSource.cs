namespace Roamly.Engine;

/// <summary>Plays one clip at a time: a new one cuts the old one off.</summary>
public sealed class AudioSource : Component
{
    Voice? _voice;
    double _end;

    /// <summary>What <see cref="Play"/> plays. What is heard already goes on until then.</summary>
    public AudioClip? Clip { get; set; }

    public bool Loops { get; set; }

    /// <summary>From 0 to 1; heard at once.</summary>
    public float Volume
    {
        get;
        set
        {
            field = value;
            if (_voice != null)
                _voice.Volume = value;
        }
    } = 1;

    /// <summary>Told by the clock of the game, so that it holds without a sound card as well.</summary>
    public bool IsPlaying => Time.RealNow < _end;

    /// <summary>From the beginning.</summary>
    public void Play()
    {
        Stop();
        if (Clip == null || !IsLive)
            return;
        _end = Loops ? double.PositiveInfinity : Time.RealNow + Clip.Seconds;
        _voice = App.Current.Audio?.Play(Clip, Volume, Loops);
    }

    public void Stop()
    {
        _voice?.Stop();
        (_voice, _end) = (null, 0);
    }

    protected internal override void OnDisabled() => Stop();
}
