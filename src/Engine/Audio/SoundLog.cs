namespace Roamly.Engine;

/// <summary>Hears nothing and remembers everything: the sound card of tests.</summary>
public sealed class SoundLog : AudioDevice
{
    readonly List<Sound> _all = [];

    public override bool IsPaused { get; set; }

    /// <summary>Everything that was played, in order.</summary>
    public IReadOnlyList<Sound> All => _all;

    public override Voice Play(AudioClip clip, float volume, bool loops)
    {
        var sound = new Sound(clip.Name, loops) { Volume = volume };
        _all.Add(sound);
        return new LogVoice(sound);
    }

    /// <summary>One playing of a clip, with its volume now or at its end. The clip itself may go: music has megabytes.</summary>
    public sealed record Sound(string Clip, bool Loops)
    {
        public float Volume { get; internal set; }
        public bool WasStopped { get; internal set; }
    }

    sealed class LogVoice(Sound sound) : Voice
    {
        public override float Volume
        {
            set => sound.Volume = value;
        }

        public override void Stop() => sound.WasStopped = true;
    }
}
