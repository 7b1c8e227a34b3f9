namespace Roamly.ContentBuilder.Synth;

/// <summary>Balances tracks by measured loudness, adds the room, and finishes the sum to a loudness and a peak.</summary>
sealed class Mixer(double seconds, bool loop)
{
    readonly List<Track> _tracks = [];

    public int Length { get; } = Rate.Samples(seconds);

    public Track Add(double pan = 0, double send = 0.2, double? level = null)
    {
        var track = new Track(Length, loop)
        {
            Pan = pan,
            Send = send,
            Level = level,
        };
        _tracks.Add(track);
        return track;
    }

    public Wave Mix(Reverb reverb)
    {
        var mix = new Wave(Length);
        var send = new Wave(Length);
        foreach (var track in _tracks)
        {
            if (track.Level is double level && track.Dry.Peak() > 1e-5)
                track.Dry.Gain(Db.ToGain(level - Measure.Loudness(track.Dry)));
            for (int i = 0; i < Length; i++)
            {
                mix.Left[i] += track.Dry.Left[i];
                mix.Right[i] += track.Dry.Right[i];
                send.Left[i] += (float)(track.Dry.Left[i] * track.Send);
                send.Right[i] += (float)(track.Dry.Right[i] * track.Send);
            }
        }
        Run(send, reverb.Next);
        for (int i = 0; i < Length; i++)
        {
            mix.Left[i] += send.Left[i];
            mix.Right[i] += send.Right[i];
        }
        Biquad lowL = Biquad.HighPass(32),
            lowR = Biquad.HighPass(32),
            softL = Biquad.HighShelf(3000, loop ? 3 : 0),
            softR = Biquad.HighShelf(3000, loop ? 3 : 0);
        Run(mix, (l, r) => (softL.Next(lowL.Next(l)), softR.Next(lowR.Next(r))));
        return mix;
    }

    /// <summary>Runs a stereo process over a wave; over a loop's last seconds first, so that its memory joins up.</summary>
    void Run(Wave wave, Func<double, double, (double, double)> process)
    {
        if (loop)
            for (int i = Math.Max(0, Length - Rate.Samples(8)); i < Length; i++)
                process(wave.Left[i], wave.Right[i]);
        for (int i = 0; i < Length; i++)
        {
            var (l, r) = process(wave.Left[i], wave.Right[i]);
            wave.Left[i] = (float)l;
            wave.Right[i] = (float)r;
        }
    }

    /// <summary>Brings a loop to a loudness, saturates its loudest moments a little and holds its peaks under a ceiling.</summary>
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
