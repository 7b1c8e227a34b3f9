namespace Roamly.ContentBuilder.Synth;

/// <summary>44.1 to 48 kHz (160 samples for 147) with a windowed sinc; a loop stays a loop.</summary>
static class Resampler
{
    const int Reach = 32;

    public static float[] To48(Wave wave, bool loop)
    {
        var taps = new float[160][];
        for (int phase = 0; phase < 160; phase++)
        {
            taps[phase] = new float[Reach * 2];
            double offset = phase * 147 % 160 / 160.0,
                sum = 0;
            for (int k = 0; k < Reach * 2; k++)
            {
                double x = k - Reach + 1 - offset,
                    w = Math.Cos(Math.PI * x / (2 * Reach)),
                    s = x == 0 ? 0.96 : Math.Sin(Math.PI * x * 0.96) / (Math.PI * x);
                taps[phase][k] = (float)(s * w * w);
                sum += taps[phase][k];
            }
            for (int k = 0; k < Reach * 2; k++)
                taps[phase][k] /= (float)sum;
        }
        int length = (int)((wave.Length * 160L + 146) / 147),
            n = wave.Length;
        var result = new float[length * 2];
        for (int i = 0; i < length; i++)
        {
            int from = (int)(i * 147L / 160) - Reach + 1;
            var h = taps[i % 160];
            double l = 0,
                r = 0;
            for (int k = 0; k < h.Length; k++)
            {
                int at = from + k;
                if (at < 0 || at >= n)
                {
                    if (!loop)
                        continue;
                    at = (at + n) % n;
                }
                l += wave.Left[at] * h[k];
                r += wave.Right[at] * h[k];
            }
            result[i * 2] = (float)l;
            result[i * 2 + 1] = (float)r;
        }
        return result;
    }
}
