namespace Roamly.Engine;

/// <summary>Makes clips heard: the sound card, or a test that listens.</summary>
public abstract class AudioDevice : IDisposable
{
    /// <summary>Silent until it is set back; then everything goes on where it was.</summary>
    public abstract bool IsPaused { get; set; }

    /// <summary>Plays a clip from its beginning, over everything that is heard already.</summary>
    public abstract Voice Play(AudioClip clip, float volume, bool loops);

    public virtual void Dispose() { }
}

/// <summary>One playing of a clip.</summary>
public abstract class Voice
{
    /// <summary>From 0 to 1; heard at once.</summary>
    public abstract float Volume { set; }

    public abstract void Stop();
}
