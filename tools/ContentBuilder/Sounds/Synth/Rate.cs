namespace Roamly.ContentBuilder.Synth;

/// <summary>The sample rate of everything: that of the stored files.</summary>
static class Rate
{
    public const int Hz = 48000;

    public static int Samples(double seconds) => (int)Math.Round(seconds * Hz);
}
