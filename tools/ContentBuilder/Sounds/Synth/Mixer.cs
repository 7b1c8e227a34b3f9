namespace Roamly.ContentBuilder.Synth;

/// <summary>One layer of a mix. Notes are added at any time; in a loop, tails that pass the end come round to the start.</summary>
sealed class Track(string name, int length, bool loop)
{
    public string Name { get; } = name;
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

/// <summary>Balances tracks by measured loudness, adds the room, and finishes the sum to a loudness and a peak.</summary>
sealed class Mixer(double seconds, bool loop)
{
    /// <summary>A loop's length is a multiple of 147 samples, so that it also has a whole length at 48 kHz.</summary>
    public int Length { get; } = (int)Math.Round(seconds * Rate.Hz / 147) * 147;
    public List<Track> Tracks { get; } = [];
    public double RoomLevel { get; init; } = 1;

    /// <summary>After mixing: how loud the room is against the dry sound, in dB.</summary>
    public double Wet { get; private set; }

    public Track Add(string name, double pan = 0, double send = 0.2, double? level = null)
    {
        var track = new Track(name, Length, loop)
        {
            Pan = pan,
            Send = send,
            Level = level,
        };
        Tracks.Add(track);
        return track;
    }

    public Wave Mix(Reverb reverb)
    {
        var mix = new Wave(Length);
        var send = new Wave(Length);
        foreach (var track in Tracks)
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
        Wet = Measure.Loudness(send) - Measure.Loudness(mix) + Db.FromGain(RoomLevel);
        for (int i = 0; i < Length; i++)
        {
            mix.Left[i] += (float)(send.Left[i] * RoomLevel);
            mix.Right[i] += (float)(send.Right[i] * RoomLevel);
        }
        Biquad lowL = Biquad.HighPass(32),
            lowR = Biquad.HighPass(32),
            softL = Biquad.HighShelf(3000, loop ? 3 : 0),
            softR = Biquad.HighShelf(3000, loop ? 3 : 0);
        Run(mix, (l, r) => (softL.Next(lowL.Next(l)), softR.Next(lowR.Next(r))));
        return mix;
    }

    /// <summary>Runs a stereo process over a wave; over a loop's last seconds first, so that its memory joins up.</summary>
    private void Run(Wave wave, Func<double, double, (double, double)> process)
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
