using Roamly.ContentBuilder.Synth;
using static Roamly.ContentBuilder.Synth.Orchestra;

namespace Roamly.ContentBuilder;

/// <summary>An effect and how loud (LUFS, see Measure.Loudest) the game should play it over music at -24.</summary>
sealed record Effect(string Name, double PlayAt, Func<Wave> Render);

/// <summary>
/// All effects. Their notes come from C D E G A, which fits the keys of the themes, so that a sound does not argue with
/// the music under it. Only the two endings have chords of their own.
/// </summary>
static class Effects
{
    /// <summary>Heard most of all, so it does without E: the bazaar has E flat.</summary>
    static readonly string[] Ladder = ["D5", "G5", "A5", "C6", "D6"];

    public static IEnumerable<Effect> All()
    {
        // The interface: wood, short and quiet.
        yield return Make(
            "click",
            -25,
            0.3,
            0.05,
            s =>
            {
                s.Add(Wood(620, 0.055, 0.8, s.Rng));
                s.Add(Thump(170, 0.05), 0, 0.5);
            }
        );
        yield return Make(
            "tab",
            -25,
            0.4,
            0.08,
            s =>
            {
                s.Note(MutedMarimba, "G4", 0, 0.55, 0.05);
                s.Note(MutedMarimba, "D5", 0.055, 0.7, 0.07);
            }
        );
        yield return Make(
            "window_open",
            -23,
            1.2,
            0.25,
            s =>
            {
                s.Add(Air(500, 1500, 0.3), 0, 0.35);
                s.Note(Kalimba, "D5", 0.04, 0.45);
                s.Note(Kalimba, "A5", 0.11, 0.6);
            }
        );
        yield return Make(
            "window_close",
            -24,
            1.0,
            0.2,
            s =>
            {
                s.Add(Air(1300, 420, 0.26), 0, 0.35);
                s.Note(Kalimba, "A5", 0.02, 0.45);
                s.Note(Kalimba, "D5", 0.085, 0.5);
            }
        );
        yield return Make(
            "notification",
            -21,
            1.4,
            0.3,
            s =>
            {
                s.Note(Kalimba, "G5", 0, 0.6);
                s.Note(Kalimba, "C6", 0.13, 0.7);
                s.Note(MusicBox, "C6", 0.13, 0.2);
            }
        );

        // The search: each find answers a little higher.
        yield return Make(
            "pick",
            -19,
            0.6,
            0.12,
            s =>
            {
                s.Add(Blip(380, 720, 0.075));
                s.Add(Wood(720, 0.04, 0.4, s.Rng), 0, 0.5);
            }
        );
        for (int i = 0; i < Ladder.Length; i++)
        {
            string note = Ladder[i];
            yield return Make(
                $"land_{i + 1}",
                -18,
                0.8,
                0.2,
                s =>
                {
                    s.Add(Thump(150, 0.07), 0, 0.45);
                    s.Note(Kalimba, note, 0.008, 0.8);
                    s.Note(MusicBox, note, 0.012, 0.22);
                }
            );
        }
        yield return Make(
            "kind_complete",
            -16,
            2.0,
            0.35,
            s =>
            {
                string[] notes = ["G5", "C6", "E6"];
                for (int i = 0; i < 3; i++)
                {
                    s.Note(Kalimba, notes[i], i * 0.085, 0.65 + 0.08 * i, 0.2, (i - 1) * 0.25);
                    s.Note(Glockenspiel, notes[i], i * 0.085 + 0.006, 0.18, 0.2, (i - 1) * 0.25);
                }
                s.Note(Guitar, "C4", 0, 0.5, 0.8);
                s.Note(Guitar, "G4", 0.02, 0.4, 0.8);
            }
        );
        yield return Make(
            "miss",
            -20,
            0.7,
            0.1,
            s =>
            {
                s.Note(MutedMarimba, "G4", 0, 0.75, 0.07);
                s.Note(MutedMarimba, "D4", 0.11, 0.6, 0.1);
                // Small loudspeakers play little of the notes, but they play wood.
                s.Add(Wood(620, 0.045, 0.6, s.Rng), 0, 0.6);
                s.Add(Wood(520, 0.045, 0.6, s.Rng), 0.11, 0.6);
            }
        );

        // Hints.
        yield return Make(
            "hint_magnifier",
            -19,
            2.4,
            0.45,
            s =>
            {
                s.Add(Air(600, 2000, 0.7), 0, 0.22);
                string[] run = ["D5", "E5", "G5", "A5", "C6", "D6", "E6"];
                for (int i = 0; i < run.Length; i++)
                    s.Note(Harp, run[i], 0.05 + i * 0.062 - i * i * 0.0018, 0.35 + 0.05 * i, 0.6, -0.45 + i * 0.15);
                s.Note(Glockenspiel, "E6", 0.43, 0.28);
                s.Note(Glockenspiel, "A5", 0.44, 0.22);
            }
        );
        yield return Make(
            "hint_magnet",
            -19,
            1.8,
            0.2,
            s =>
            {
                s.Add(Hum(147, 294, 0.75));
                s.Add(Thump(130, 0.09), 0.74, 0.9);
                s.Note(Kalimba, "D5", 0.745, 0.65);
                s.Note(Kalimba, "A5", 0.765, 0.4);
            }
        );
        yield return Make(
            "compass_tick",
            -26,
            0.35,
            0.08,
            s =>
            {
                s.Add(Wood(1150, 0.035, 0.6, s.Rng));
                s.Note(MusicBox, "A5", 0.001, 0.12);
            }
        );

        // Time and lives.
        yield return Make("timer_tick", -27, 0.25, 0.04, s => s.Add(Wood(760, 0.04, 0.5, s.Rng)));
        yield return Make(
            "time_warning",
            -18,
            1.3,
            0.2,
            s =>
            {
                foreach (double at in new[] { 0, 0.19 })
                {
                    s.Note(Marimba, "A4", at, 0.75);
                    s.Note(Marimba, "E5", at + 0.004, 0.5);
                    s.Add(Wood(760, 0.05, 0.5, s.Rng), at, 0.4);
                }
            }
        );
        yield return Make(
            "life_lost",
            -18,
            1.9,
            0.3,
            s =>
            {
                s.Add(Thump(92, 0.16), 0, 0.9);
                s.Note(Vibraphone, "E5", 0.01, 0.55, 0.2);
                s.Note(Vibraphone, "C5", 0.16, 0.5, 0.25);
                s.Note(Vibraphone, "A4", 0.33, 0.5, 0.8);
                s.Note(Marimba, "A3", 0.33, 0.5);
            }
        );

        // Coins and prizes.
        yield return Make(
            "coin_start",
            -21,
            0.9,
            0.2,
            s =>
            {
                s.Add(Air(700, 1900, 0.22), 0, 0.4);
                Coins(s, 3, 0.03, 0.05);
                s.Add(Sparkle(9, 0.2, 0.15, s.Rng), 0.03, 0.1);
            }
        );
        // The next coin cuts it off after 0.04 s. Each has a tick that is over by then, or many coins would be one whistle; only
        // the last one rings.
        yield return Make(
            "coin_arrival",
            -22,
            0.8,
            0.12,
            s =>
            {
                s.Add(Wood(Pitch.Hz(Pitch.Parse("D6")), 0.05, 0.6, s.Rng), 0, 1.2);
                s.Note(Glockenspiel, "A5", 0, 0.12, 0.1);
                s.Note(Glockenspiel, "D6", 0.004, 0.18, 0.1);
                s.Add(Sparkle(5, 0.02, 0.1, s.Rng), 0, 0.14);
            }
        );
        yield return Make(
            "reward",
            -15,
            2.5,
            0.5,
            s =>
            {
                string[] run = ["G4", "C5", "D5", "E5", "G5", "C6"];
                for (int i = 0; i < run.Length; i++)
                    s.Note(Harp, run[i], i * 0.055, 0.5 + 0.05 * i, 1.4, -0.4 + i * 0.15);
                foreach (string n in new[] { "C4", "G4", "E5" })
                    s.Note(Guitar, n, 0.36, 0.55, 1.6);
                s.Note(Kalimba, "G5", 0.36, 0.6);
                s.Note(Kalimba, "E6", 0.5, 0.6);
                s.Note(Glockenspiel, "C6", 0.37, 0.3);
                s.Add(DrumInstrument.Jingles(10, 2500, 5000, 0.35, 0.3, 0.5, s.Rng), 0.36, 0.09);
                s.Add(Sparkle(10, 0.5, 0.25, s.Rng), 0.36, 0.11);
            }
        );
        yield return Make(
            "wheel_tick",
            -31,
            0.2,
            0.03,
            s =>
            {
                s.Add(Wood(540, 0.03, 0.7, s.Rng));
                s.Add(Wood(1300, 0.015, 0.35, s.Rng), 0, 0.4);
            }
        );
        yield return Make(
            "unlock",
            -17,
            1.9,
            0.35,
            s =>
            {
                s.Add(Wood(430, 0.05, 0.7, s.Rng), 0, 0.9);
                s.Add(Wood(620, 0.05, 0.8, s.Rng), 0.09, 0.9);
                s.Add(Thump(140, 0.08), 0.09, 0.6);
                s.Note(Kalimba, "G5", 0.2, 0.6);
                s.Note(Kalimba, "D6", 0.29, 0.7);
                s.Note(Glockenspiel, "D6", 0.295, 0.2);
                s.Note(Guitar, "G4", 0.2, 0.5, 0.9);
            }
        );
        for (int i = 0; i < 3; i++)
        {
            string low = new[] { "G5", "A5", "C6" }[i],
                high = new[] { "C6", "D6", "E6" }[i];
            yield return Make(
                $"star_{i + 1}",
                -17,
                1.4,
                0.3,
                s =>
                {
                    s.Add(Blip(300, 640, 0.06), 0, 0.8);
                    s.Note(Kalimba, low, 0.03, 0.6);
                    s.Note(Glockenspiel, high, 0.045, 0.35);
                }
            );
        }

        // Endings. The cells of a win come every 0.1 s, each louder than the last and cutting it off.
        yield return Make(
            "win_cell",
            -17,
            0.9,
            0.15,
            s =>
            {
                string[] notes = ["G5", "C6", "E6"];
                for (int i = 0; i < 3; i++)
                {
                    s.Note(MutedMarimba, notes[i], i * 0.012, 0.6 + 0.1 * i, 0.12, (i - 1) * 0.25);
                    s.Note(Celesta, notes[i], i * 0.012, 0.1 + 0.05 * i, 0.2, (i - 1) * 0.25);
                }
                s.Add(Sparkle(3, 0.02, 0.2, s.Rng), 0.02, 0.03);
            }
        );
        yield return Make("level_win", -13, 2.5, 0.35, Fanfare);
        yield return Make("firework", -19, 1, 0.35, Firework);
        yield return Make(
            "level_lost",
            -17,
            2.5,
            0.4,
            s =>
            {
                (string, double)[] fall = [("E5", 0), ("D5", 0.24), ("C5", 0.5), ("A4", 0.86)];
                foreach (var (n, at) in fall)
                {
                    s.Note(Vibraphone, n, at, 0.5, 0.5);
                    s.Note(Marimba, n, at, 0.35);
                }
                foreach (string n in new[] { "F3", "C4", "E4" })
                    s.Note(Guitar, n, 0.86, 0.5, 1.4);
                foreach (string n in new[] { "A3", "E4" })
                    s.Note(Guitar, n, 0, 0.45, 0.8);
            }
        );
        yield return Make(
            "opponent_found",
            -16,
            1.9,
            0.3,
            s =>
            {
                (string, double)[] call = [("D5", 0), ("G5", 0.11), ("A5", 0.22), ("D6", 0.36)];
                foreach (var (n, at) in call)
                {
                    s.Note(Pizzicato, n, at, 0.7, 0.1);
                    s.Note(Marimba, n, at, 0.65);
                }
                s.Note(Pizzicato, "D4", 0.36, 0.8, 0.3);
                s.Note(Pizzicato, "A4", 0.36, 0.7, 0.3);
                s.Note(Glockenspiel, "D6", 0.365, 0.25);
                s.Add(HandDrum.Play(1, 0, 0.9, s.Rng), 0.36, 0.7);
                s.Add(HandDrum.Play(1, 0, 0.6, s.Rng), 0, 0.5);
            }
        );
    }

    static void Fanfare(Stage s)
    {
        // F, G, C: the last chord opens and rings.
        (string[] Notes, double At, double Held)[] chords =
        [
            (["F3", "C4", "A4"], 0, 0.3),
            (["G3", "D4", "B4"], 0.34, 0.3),
            (["C3", "G3", "E4", "C5"], 0.68, 1.6),
        ];
        foreach (var (notes, at, held) in chords)
            for (int i = 0; i < notes.Length; i++)
            {
                s.Note(Guitar, notes[i], at + i * 0.012, 0.65, held);
                s.Note(Pizzicato, notes[i], at, 0.5, 0.15, 0.2);
            }
        (string, double, double)[] tune =
        [
            ("C5", 0, 0.16),
            ("F5", 0.17, 0.16),
            ("D5", 0.34, 0.16),
            ("G5", 0.51, 0.16),
            ("E5", 0.68, 0.22),
            ("G5", 0.9, 0.1),
            ("C6", 1.02, 0.75),
        ];
        foreach (var (n, at, held) in tune)
        {
            s.Note(Marimba, n, at, 0.8);
            s.Note(Kalimba, n, at, 0.45, 0.2, 0.15);
            s.Note(Whistle, n, at, 0.22, held, -0.2);
        }
        s.Note(Glockenspiel, "C6", 1.02, 0.3);
        s.Note(Glockenspiel, "E6", 1.1, 0.25);
        s.Note(Glockenspiel, "G6", 1.18, 0.16);
        foreach (double at in new[] { 0, 0.34, 0.68, 1.02 })
            s.Add(HandDrum.Play(1, 0, 0.8, s.Rng), at, 0.6);
        s.Add(DrumInstrument.Jingles(14, 2500, 5200, 0.3, 0.4, 0.5, s.Rng), 1.02, 0.1);
    }

    /// <summary>The fanfare follows half a second later and cuts it off, so the rocket must be quick.</summary>
    static void Firework(Stage s)
    {
        const double bang = 0.2;
        s.Add(Air(900, 2300, bang), 0, 0.16);
        s.Add(Blip(520, 1150, bang, 0.3), 0, 0.1);
        s.Add(Thump(74, 0.3), bang, 1.1);
        var boom = new float[Rate.Samples(0.7)];
        var low = new OnePole(420);
        var lower = new OnePole(900);
        for (int i = 0; i < boom.Length; i++)
            boom[i] = (float)(lower.Next(low.Next(s.Rng.Noise())) * Math.Exp(-i / (0.13 * Rate.Hz)) * 3);
        s.Add(boom, bang, 0.7);
        string[] sparks = ["D6", "G6", "E6", "A5", "C6", "D6", "A6", "E6", "G5", "C6", "D6", "E6"];
        for (int i = 0; i < 12; i++)
        {
            double at = bang + 0.02 + 0.5 * Math.Pow(s.Rng.Next(), 1.3);
            s.Note(
                MusicBox,
                sparks[s.Rng.NextBits() % (ulong)sparks.Length],
                at,
                0.3 * (1 - at) + 0.03,
                0.1,
                s.Rng.Range(-0.8, 0.8)
            );
            s.Add(Wood(s.Rng.Range(1100, 2300), 0.012, 0.4, s.Rng), at, 0.1, s.Rng.Range(-0.9, 0.9));
            s.Add(Sparkle(3, 0.05, 0.15, s.Rng), at, 0.055, s.Rng.Range(-0.9, 0.9));
        }
    }

    /// <summary>Tiny bells above everything else.</summary>
    static float[] Sparkle(int count, double spread, double decay, Rng rng) =>
        DrumInstrument.Jingles(count, 5400, 9800, spread, decay, 1, rng);

    static void Coins(Stage s, int count, double from, double step)
    {
        string[] notes = ["A5", "D6", "C6", "E6"];
        for (int i = 0; i < count; i++)
            s.Note(Glockenspiel, notes[i % 4], from + i * step + 0.008 * s.Rng.Gauss(), 0.3, 0.1, s.Rng.Range(-0.4, 0.4));
    }

    /// <summary>A round bump that gives a sound its weight.</summary>
    static float[] Thump(double hz, double decay)
    {
        var result = new float[Rate.Samples(decay * 2.5)];
        double phase = 0;
        for (int i = 0; i < result.Length; i++)
        {
            double t = (double)i / Rate.Hz;
            result[i] = (float)(Math.Sin(phase) * Math.Exp(-3 * t / decay));
            phase += 2 * Math.PI * hz * (1 + 0.5 * Math.Exp(-t / 0.012)) / Rate.Hz;
        }
        Shape.Fade(result, 0.003, decay);
        return result;
    }

    /// <summary>A soft bubble: a sine that slides.</summary>
    static float[] Blip(double from, double to, double seconds, double tail = 0.06)
    {
        var result = new float[Rate.Samples(seconds + tail)];
        double phase = 0;
        for (int i = 0; i < result.Length; i++)
        {
            double t = (double)i / Rate.Hz,
                x = Shape.Smooth(t / seconds);
            result[i] = (float)(
                (Math.Sin(phase) + 0.12 * Math.Sin(2 * phase))
                * (t < seconds ? 0.55 + 0.45 * x : Math.Exp(-(t - seconds) / tail * 4))
            );
            phase += 2 * Math.PI * from * Math.Pow(to / from, x) / Rate.Hz;
        }
        Shape.Fade(result, 0.006, tail);
        return result;
    }

    /// <summary>A breath of air whose colour slides.</summary>
    static float[] Air(double from, double to, double seconds)
    {
        var rng = Rng.For($"air {from} {to}");
        var result = new float[Rate.Samples(seconds)];
        double low = 0,
            band = 0;
        for (int i = 0; i < result.Length; i++)
        {
            double x = (double)i / result.Length,
                f = 2 * Math.Sin(Math.PI * from * Math.Pow(to / from, x) / Rate.Hz);
            low += f * band;
            band += f * (rng.Noise() - low - 0.7 * band);
            result[i] = (float)(band * Math.Pow(Math.Sin(Math.PI * Math.Pow(x, 0.7)), 2));
        }
        for (int pass = 0; pass < 2; pass++)
        {
            var soft = Biquad.LowPass(3200);
            soft.Run(result);
        }
        return result;
    }

    /// <summary>A round, wobbling pull.</summary>
    static float[] Hum(double from, double to, double seconds)
    {
        var result = new float[Rate.Samples(seconds)];
        double phase = 0;
        for (int i = 0; i < result.Length; i++)
        {
            double t = (double)i / Rate.Hz,
                x = t / seconds,
                wobble = Math.Sin(2 * Math.PI * (6 * t + 5 * t * t));
            result[i] = (float)(
                (Math.Sin(phase) + 0.3 * Math.Sin(2 * phase) + 0.12 * Math.Sin(3 * phase))
                * (0.75 + 0.25 * wobble)
                * Shape.Smooth(x / 0.08)
                * (0.4 + 0.4 * x)
            );
            phase += 2 * Math.PI * from * Math.Pow(to / from, x * x) / Rate.Hz;
        }
        Shape.Fade(result, 0.02, 0.03);
        return result;
    }

    static Effect Make(string name, double playAt, double seconds, double room, Action<Stage> play) =>
        new(
            name,
            playAt,
            () =>
            {
                var mixer = new Mixer(seconds + 0.6);
                mixer.Add(track => play(new Stage(track, Rng.For(name))), send: room);
                return Mixer.Finish(mixer.Mix(new Reverb(0.9, 0.5, 3800, 0.006)), -3, seconds);
            }
        );

    sealed record Stage(Track Track, Rng Rng)
    {
        public void Note(Instrument instrument, string note, double at, double velocity, double held = 0.3, double pan = 0) =>
            Track.Add(instrument.Play(Pitch.Hz(Pitch.Parse(note)), held, velocity, Rng), at, 1, pan);

        public void Add(float[] sound, double at = 0, double gain = 1, double pan = 0) => Track.Add(sound, at, gain, pan);
    }
}
