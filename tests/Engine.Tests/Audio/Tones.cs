namespace Roamly.Engine.Tests.Audio;

/// <summary>Sounds that are easy to measure.</summary>
static class Tones
{
    /// <summary>A steady tone of half the full volume.</summary>
    public static AudioClip Clip(float seconds, bool loop = false)
    {
        float[] samples = new float[(int)(seconds * OggOpus.Rate) * 2];
        for (int i = 0; i < samples.Length; i++)
            samples[i] = .5f * MathF.Sin(i / 2 * MathF.Tau * 200 / OggOpus.Rate);
        return new("tone", OggOpus.Encode(samples, loop, 96000));
    }
}
