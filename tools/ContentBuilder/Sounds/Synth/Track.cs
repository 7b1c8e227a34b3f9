namespace Roamly.ContentBuilder.Synth;

/// <summary>One layer of a mix. Notes are added at any time.</summary>
sealed class Track(Wave dry)
{
    public double Pan { get; init; }

    public void Add(float[] note, double seconds, double gain = 1, double pan = 0)
    {
        double angle = (Math.Clamp(Pan + pan, -1, 1) + 1) * Math.PI / 4;
        float left = (float)(Math.Cos(angle) * gain * 1.4142),
            right = (float)(Math.Sin(angle) * gain * 1.4142);
        int at = Rate.Samples(seconds);
        for (int i = Math.Max(0, -at); i < Math.Min(note.Length, dry.Length - at); i++)
        {
            dry.Left[at + i] += note[i] * left;
            dry.Right[at + i] += note[i] * right;
        }
    }
}
