namespace Roamly.ContentBuilder.Synth;

/// <summary>One layer of a mix. Notes are added at any time; in a loop, tails that pass the end come round to the start.</summary>
sealed class Track(int length, bool loop)
{
    public Wave Dry { get; } = new(length);
    public double Pan { get; init; }

    /// <summary>How much of the track goes to the reverb.</summary>
    public double Send { get; init; } = 0.2;

    /// <summary>The loudness (LUFS) the mixer brings this track to, or null to leave it as played.</summary>
    public double? Level { get; init; }

    public void Add(float[] note, double seconds, double gain = 1, double pan = 0)
    {
        double angle = (Math.Clamp(Pan + pan, -1, 1) + 1) * Math.PI / 4;
        float left = (float)(Math.Cos(angle) * gain * 1.4142),
            right = (float)(Math.Sin(angle) * gain * 1.4142);
        int at = Rate.Samples(seconds);
        for (int i = 0; i < note.Length; i++)
        {
            int k = at + i;
            if (loop)
                k = ((k % length) + length) % length;
            else if (k < 0 || k >= length)
                continue;
            Dry.Left[k] += note[i] * left;
            Dry.Right[k] += note[i] * right;
        }
    }
}
