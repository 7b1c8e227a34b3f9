namespace Roamly.ContentBuilder.Synth;

/// <summary>Balances tracks by measured loudness, adds the room, and finishes the sum to a loudness and a peak.</summary>
sealed class Mixer(double seconds)
{
    readonly Wave _mix = new(Rate.Samples(seconds)),
        _send = new(Rate.Samples(seconds)),
        _dry = new(Rate.Samples(seconds));

    /// <summary>Plays a track into the mix. The next one takes its memory: a piece has ten, of 40 MB each.</summary>
    public void Add(Action<Track> play, double pan = 0, double send = 0.2, double? level = null)
    {
        Array.Clear(_dry.Left);
        Array.Clear(_dry.Right);
        play(new(_dry) { Pan = pan });
        double gain = level is double wanted ? Db.ToGain(wanted - Measure.Loudness(_dry)) : 1;
        _mix.Add(_dry, gain);
        _send.Add(_dry, gain * send);
    }

    /// <param name="airDb">By how much everything above 3 kHz is raised.</param>
    public Wave Mix(Reverb reverb, double airDb = 0)
    {
        Biquad lowL = Biquad.HighPass(32),
            lowR = Biquad.HighPass(32),
            airL = Biquad.HighShelf(3000, airDb),
            airR = Biquad.HighShelf(3000, airDb);
        for (int i = 0; i < _mix.Length; i++)
        {
            var (l, r) = reverb.Next(_send.Left[i], _send.Right[i]);
            _mix.Left[i] = (float)airL.Next(lowL.Next(_mix.Left[i] + l));
            _mix.Right[i] = (float)airR.Next(lowR.Next(_mix.Right[i] + r));
        }
        return _mix;
    }

    /// <summary>
    /// Brings a loop to a loudness, saturates its loudest moments a little and holds its peaks under a ceiling.
    /// </summary>
    public static void Master(Wave wave, double lufs, double ceilingDb)
    {
        wave.Gain(Db.ToGain(lufs - Measure.Loudness(wave)));
        double ceiling = Db.ToGain(ceilingDb);
        int n = wave.Length,
            reach = Rate.Samples(0.006);
        var need = new float[n];
        Array.Fill(need, 1f);
        for (int i = 0; i < n; i++)
        {
            wave.Left[i] = (float)Shape.Saturate(wave.Left[i]);
            wave.Right[i] = (float)Shape.Saturate(wave.Right[i]);
            double peak = Math.Max(Math.Abs(wave.Left[i]), Math.Abs(wave.Right[i]));
            if (peak > ceiling)
                for (int k = -reach; k <= reach; k++)
                {
                    int at = (i + k + n) % n;
                    need[at] = Math.Min(need[at], (float)(ceiling / peak));
                }
        }
        double sum = 0;
        for (int k = -reach; k <= reach; k++)
            sum += need[(k + n) % n];
        for (int i = 0; i < n; i++)
        {
            float gain = (float)(sum / (2 * reach + 1));
            wave.Left[i] *= gain;
            wave.Right[i] *= gain;
            sum += need[(i + reach + 1) % n] - need[(i - reach + n) % n];
        }
    }

    /// <summary>Finishes an effect: cuts the silence behind it, rounds its end and brings its peak to a level.</summary>
    public static Wave Finish(Wave wave, double peakDb, double longest)
    {
        double peak = wave.Peak(),
            quiet = peak * 0.0012;
        int end = wave.Length;
        while (end > 1 && Math.Abs(wave.Left[end - 1]) < quiet && Math.Abs(wave.Right[end - 1]) < quiet)
            end--;
        end = Math.Min(end, Rate.Samples(longest));
        var result = new Wave(wave.Left[..end], wave.Right[..end]);
        foreach (var channel in new[] { result.Left, result.Right })
            Shape.Fade(channel, 0.001, Math.Min(0.25, result.Seconds * 0.3));
        result.Gain(Db.ToGain(peakDb) / result.Peak());
        return result;
    }
}
