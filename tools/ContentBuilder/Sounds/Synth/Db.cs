namespace Roamly.ContentBuilder.Synth;

static class Db
{
    public static double ToGain(double db) => Math.Pow(10, db / 20);

    public static double FromGain(double gain) => 20 * Math.Log10(Math.Max(gain, 1e-9));
}
