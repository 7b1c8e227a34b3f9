namespace Roamly.ContentBuilder.Synth;

/// <summary>
/// Held tones (flute, reed, pad): a band-limited wave, read by one or more slightly detuned voices, with breath and vibrato.
/// </summary>
sealed class WindInstrument : Instrument
{
    /// <summary>Levels of the harmonics, from the fundamental up.</summary>
    public required double[] Harmonics { get; init; }
    public double Attack { get; init; } = 0.06;
    public double Release { get; init; } = 0.12;
    public double[] DetuneCents { get; init; } = [0];
    public double VibratoHz { get; init; } = 5;
    public double VibratoCents { get; init; }
    public double VibratoDelay { get; init; } = 0.35;
    public double Tremolo { get; init; }
    public double Breath { get; init; }
    public double ToneHz { get; init; } = 4500;

    public override float[] Play(double hz, double seconds, double velocity, Rng rng)
    {
        const int Size = 2048;
        var wave = new double[Size + 1];
        for (int h = 0; h < Harmonics.Length && hz * (h + 1) < 7000; h++)
        {
            double level = Harmonics[h] * Math.Pow(velocity, 0.35 * h),
                turn = 2 * Math.PI * (h + 1) / Size,
                shift = h * h * 0.7;
            for (int i = 0; i <= Size; i++)
                wave[i] += level * Math.Sin(turn * i + shift);
        }
        double held = Math.Max(seconds, Attack),
            total = held + Release;
        var result = new float[Rate.Samples(total)];
        var phases = DetuneCents.Select(_ => rng.Next() * Size).ToArray();
        var steps = DetuneCents.Select(c => hz * Math.Pow(2, c / 1200) * Size / Rate.Hz).ToArray();
        double level1 = velocity / Math.Sqrt(DetuneCents.Length),
            rate = VibratoHz * rng.Range(0.95, 1.05);
        var breath = Biquad.BandPass(Math.Min(hz * 2, 2500), 1.2);
        for (int i = 0; i < result.Length; i++)
        {
            double t = (double)i / Rate.Hz,
                swing = Math.Sin(2 * Math.PI * rate * t),
                depth = Shape.Smooth((t - VibratoDelay) / 0.4);
            double bend = VibratoCents == 0 ? 1 : 1 + swing * depth * VibratoCents * 0.00057762,
                sum = 0;
            for (int v = 0; v < phases.Length; v++)
            {
                int k = (int)phases[v];
                sum += wave[k] + (wave[k + 1] - wave[k]) * (phases[v] - k);
                phases[v] += steps[v] * bend;
                if (phases[v] >= Size)
                    phases[v] -= Size;
            }
            double air = Breath == 0 ? 0 : breath.Next(rng.Noise()) * Breath * (1 + 1.5 * Math.Exp(-t / 0.05));
            double envelope =
                Shape.Smooth(t / Attack) * (1 - Shape.Smooth((t - held) / Release)) * (0.82 + 0.18 * Math.Exp(-t / 0.5));
            result[i] = (float)((sum + air) * level1 * envelope * (1 + Tremolo * swing * depth));
        }
        var tone = Biquad.LowPass(ToneHz);
        tone.Run(result);
        Shape.Fade(result, 0.004, 0.01);
        return result;
    }
}
