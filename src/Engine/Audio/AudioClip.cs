namespace Roamly.Engine;

/// <summary>A sound or a piece of music. Short ones are decoded once, long ones while they play.</summary>
public sealed class AudioClip
{
    const int LongestDecoded = 5 * OggOpus.Rate;

    /// <summary>Takes some milliseconds for each second of a short sound: not for the main thread.</summary>
    public AudioClip(string name, byte[] opus)
    {
        Name = name;
        File = opus;
        int length = new OpusLoop(opus).Length;
        Seconds = (float)length / OggOpus.Rate;
        if (length <= LongestDecoded)
            Samples = OggOpus.Decode(opus);
    }

    public string Name { get; }
    public float Seconds { get; }

    internal byte[] File { get; }

    /// <summary>The whole of a short sound, 48 kHz stereo.</summary>
    internal float[]? Samples { get; }

    public override string ToString() => Name;
}
