using System.Globalization;

namespace Roamly.ContentBuilder.Synth;

/// <summary>A note of the score; beats and length are in beats, velocity from 0 to 1.</summary>
public readonly record struct ScoreNote(double Beat, double Length, int Midi, double Velocity);

/// <summary>
/// A short idea in scale degrees, written "5:1 6:.5 r:.5 3:2 | ..." (degree, then length in beats; r rests; # and b
/// alter). Bars are counted when it is read.
/// </summary>
sealed record Motif(Motif.Tone[] Tones, double Beats)
{
    public readonly record struct Tone(double Beat, double Length, int Degree, int Alter);

    public static Motif Parse(string text, int beatsPerBar)
    {
        var tones = new List<Tone>();
        double beat = 0;
        foreach (string bar in text.Split('|'))
        {
            double start = beat;
            foreach (string word in bar.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                string[] parts = word.Split(':');
                double length = double.Parse(parts[1], CultureInfo.InvariantCulture);
                if (parts[0] != "r")
                    tones.Add(
                        new Tone(
                            beat,
                            length,
                            int.Parse(parts[0].TrimEnd('#', 'b'), CultureInfo.InvariantCulture),
                            parts[0][^1] == '#' ? 1
                                : parts[0][^1] == 'b' ? -1
                                : 0
                        )
                    );
                beat += length;
            }
            if (Math.Abs(beat - start - beatsPerBar) > 1e-6)
                throw new FormatException($"A bar of {beat - start} beats instead of {beatsPerBar}: {bar}");
        }
        return new Motif([.. tones], beat);
    }

    public Motif Move(int steps) => new([.. Tones.Select(t => t with { Degree = t.Degree + steps })], Beats);

    /// <summary>Says it again a little differently: some long notes get a neighbour, some pairs are joined.</summary>
    public Motif Vary(Rng rng)
    {
        var result = new List<Tone>();
        foreach (var t in Tones)
            if (t.Length >= 1 && t.Alter == 0 && rng.Chance(0.4))
            {
                double turn = t.Length >= 2 ? 1 : t.Length / 2;
                result.Add(t with { Length = t.Length - turn });
                result.Add(new Tone(t.Beat + t.Length - turn, turn / 2, t.Degree + 1, 0));
                result.Add(new Tone(t.Beat + t.Length - turn / 2, turn / 2, t.Degree, 0));
            }
            else
                result.Add(t);
        return new Motif([.. result], Beats);
    }

    /// <summary>Keeps the long notes and those on the beat, and lets them ring: the same tune, remembered.</summary>
    public Motif Thin()
    {
        var kept = Tones.Where(t => t.Length >= 1 || Math.Abs(t.Beat % 2) < 1e-6).ToArray();
        return new Motif(
            [
                .. kept.Select(
                    (t, i) => t with { Length = Math.Min(3, (i + 1 < kept.Length ? kept[i + 1].Beat : Beats) - t.Beat) }
                ),
            ],
            Beats
        );
    }
}

/// <summary>
/// A part of the form. Chords are written by bars ("G | C D"), the melody as motif names with optional changes:
/// "a" as it is, "a+2" moved by steps, "a~" varied, "a'" thinned, "-4" a rest of four bars.
/// </summary>
sealed record Section(string Chords, string Melody, double Energy, string Parts);

/// <summary>What a player knows when it plays a section.</summary>
sealed class Passage
{
    public required Piece Piece { get; init; }
    public required Section Section { get; init; }
    public required (double Beat, double Length, Chord Chord)[] Chords { get; init; }
    public required ScoreNote[] Melody { get; init; }
    public required int Bars { get; init; }
    public required Rng Rng { get; init; }

    public Chord ChordAt(double beat) => Chords.Last(c => c.Beat <= beat + 1e-6).Chord;

    /// <summary>Phrases of four bars rise and fall a little.</summary>
    public double Arch(double beat) => Section.Energy * (0.86 + 0.14 * Math.Sin(Math.PI * (beat / (Piece.BeatsPerBar * 4) % 1)));
}

/// <summary>One musician: an instrument, its place in the mix and the way it plays.</summary>
sealed record Part(
    string Name,
    Instrument Instrument,
    double Level,
    double Pan,
    double Send,
    Func<Passage, IEnumerable<ScoreNote>> Player,
    double Loose = 0.006
)
{
    /// <summary>How far the pitches of this part are spread around its place; each pitch keeps its own.</summary>
    public double Width { get; init; } = Instrument is DrumInstrument || Instrument.Name == "double bass" ? 0 : 0.3;
}

sealed class Piece
{
    public required string Name { get; init; }
    public required double Bpm { get; init; }
    public required int BeatsPerBar { get; init; }
    public required Scale Scale { get; init; }
    public required Dictionary<string, string> Motifs { get; init; }
    public required Section[] Sections { get; init; }
    public required Part[] Parts { get; init; }

    /// <summary>How far the off-beats are delayed, in beats.</summary>
    public double Swing { get; init; }
    public Func<Reverb> Room { get; init; } = () => new Reverb(1.9);

    /// <summary>Writes the whole score, part by part.</summary>
    public Dictionary<Part, List<ScoreNote>> Compose(out double beats)
    {
        var score = Parts.ToDictionary(p => p, _ => new List<ScoreNote>());
        double start = 0;
        for (int s = 0; s < Sections.Length; s++)
        {
            var section = Sections[s];
            string[] bars = section.Chords.Split('|');
            var chords = bars.SelectMany(
                    (bar, b) =>
                    {
                        string[] names = bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                        double length = (double)BeatsPerBar / names.Length;
                        return names.Select((n, i) => (b * BeatsPerBar + i * length, length, Chord.Parse(n)));
                    }
                )
                .ToArray();
            var passage = new Passage
            {
                Piece = this,
                Section = section,
                Bars = bars.Length,
                Chords = chords,
                Melody = [],
                Rng = Rng.For($"{Name}/{s}"),
            };
            passage = new Passage
            {
                Piece = this,
                Section = section,
                Bars = bars.Length,
                Chords = chords,
                Melody = [.. Sing(passage)],
                Rng = passage.Rng,
            };
            string[] playing = section.Parts.Split(' ');
            foreach (var part in Parts.Where(p => playing.Contains(p.Name)))
                score[part].AddRange(part.Player(passage).Select(n => n with { Beat = n.Beat + start }));
            start += bars.Length * BeatsPerBar;
        }
        beats = start;
        return score;
    }

    private IEnumerable<ScoreNote> Sing(Passage passage)
    {
        double start = 0;
        foreach (string word in passage.Section.Melody.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (word[0] == '-')
            {
                start += BeatsPerBar * int.Parse(word[1..], CultureInfo.InvariantCulture);
                continue;
            }
            string name = word.TrimEnd('~', '\'');
            int sign = name.IndexOfAny(['+', '-']),
                move = sign < 0 ? 0 : int.Parse(name[sign..], CultureInfo.InvariantCulture);
            var motif = Motif.Parse(Motifs[sign < 0 ? name : name[..sign]], BeatsPerBar).Move(move);
            if (word[^1] == '~')
                motif = motif.Vary(passage.Rng);
            if (word[^1] == '\'')
                motif = motif.Thin();
            foreach (var t in motif.Tones)
            {
                double beat = start + t.Beat;
                int midi = Scale.At(t.Degree) + t.Alter;
                // Long notes belong to the harmony: the nearest chord tone within two steps takes the place of a stranger.
                if (t.Length >= 1.5 && t.Alter == 0 && !passage.ChordAt(beat).Has(midi))
                    foreach (int step in (ReadOnlySpan<int>)[-1, 1, -2, 2])
                        if (passage.ChordAt(beat).Has(Scale.At(t.Degree + step)))
                        {
                            midi = Scale.At(t.Degree + step);
                            break;
                        }
                double accent =
                    t.Beat % BeatsPerBar == 0 ? 0.85
                    : t.Length < 1 ? 0.66
                    : 0.76;
                yield return new ScoreNote(beat, t.Length, midi, accent * passage.Arch(beat));
            }
            start += motif.Beats;
        }
        if (start > 0 && start != passage.Bars * BeatsPerBar)
            throw new FormatException($"{Name}: a melody of {start} beats over {passage.Bars} bars: {passage.Section.Melody}");
    }

    /// <summary>Plays the score into a mixer. The tracks stay there to be measured.</summary>
    public Wave Render(out Mixer mixer)
    {
        var score = Compose(out double beats);
        double beatSeconds = 60 / Bpm;
        mixer = new Mixer(beats * beatSeconds, loop: true);
        foreach (var part in Parts)
        {
            var rng = Rng.For($"{Name}/{part.Name}");
            var track = mixer.Add(part.Name, part.Pan, part.Send, part.Level);
            foreach (var n in score[part])
            {
                double fraction = n.Beat - Math.Floor(n.Beat),
                    late = Swing * (fraction < 0.5 ? fraction * 2 : (1 - fraction) * 2);
                double at = (n.Beat + late) * beatSeconds + rng.Gauss() * part.Loose,
                    velocity = Math.Clamp(n.Velocity * (1 + 0.07 * rng.Gauss()), 0.05, 1);
                double hz = part.Instrument is DrumInstrument ? 1 : Pitch.Hz(n.Midi + 0.008 * rng.Gauss());
                track.Add(
                    part.Instrument.Play(hz, n.Length * beatSeconds, velocity, rng),
                    at,
                    1,
                    part.Width * Math.Sin(n.Midi * 1.7) + 0.03 * rng.Gauss()
                );
            }
        }
        return mixer.Mix(Room());
    }
}

/// <summary>Ways of playing. Patterns hold one bar each; several, parted by |, take turns.</summary>
static class Play
{
    /// <summary>The section's melody, in any octave.</summary>
    public static Func<Passage, IEnumerable<ScoreNote>> Melody(int octave = 0, double legato = 1) =>
        p => p.Melody.Select(n => n with { Midi = n.Midi + 12 * octave, Length = n.Length * legato });

    /// <summary>A second voice under the long notes: the next chord tone at least a third below.</summary>
    public static Func<Passage, IEnumerable<ScoreNote>> Harmony(int octave = 0) =>
        p =>
            from n in p.Melody
            where n.Length >= 1.5
            let chord = p.ChordAt(n.Beat)
            let under = Enumerable.Range(3, 10).First(d => chord.Has(n.Midi - d))
            select n with
            {
                Midi = n.Midi - under + 12 * octave,
                Velocity = n.Velocity * 0.7,
            };

    /// <summary>Answers in the melody's pauses: a few chord tones, not every time.</summary>
    public static Func<Passage, IEnumerable<ScoreNote>> Answer(int low, int high, double step, double chance) =>
        p => Fill(p, low, high, step, chance);

    static IEnumerable<ScoreNote> Fill(Passage p, int low, int high, double step, double chance)
    {
        double end = p.Bars * p.Piece.BeatsPerBar;
        for (int i = 0; i <= p.Melody.Length; i++)
        {
            double from = i == 0 ? 0 : p.Melody[i - 1].Beat + Math.Min(p.Melody[i - 1].Length, 2),
                to = i < p.Melody.Length ? p.Melody[i].Beat : end;
            // A pause of many bars is answered every second bar.
            for (double stop = from; stop < to; )
            {
                double start = stop;
                stop = Math.Min(to, (Math.Floor(start / (p.Piece.BeatsPerBar * 2) + 1e-6) + 1) * p.Piece.BeatsPerBar * 2);
                if (stop - start < 1 || !p.Rng.Chance(chance))
                    continue;
                int count = Math.Min(3 + (p.Rng.Chance(0.4) ? 1 : 0), (int)((stop - start) / step)),
                    lowest = p.Rng.Chance(0.5) ? 1 : 2;
                bool rising = p.Rng.Chance(0.6);
                for (int k = 0; k < count; k++)
                {
                    double beat = stop - (count - k) * step;
                    int[] tones = [.. Enumerable.Range(low, high - low).Where(p.ChordAt(beat).Has)];
                    int at = lowest + (rising ? k : count - 1 - k);
                    yield return new ScoreNote(
                        beat,
                        step * 1.5,
                        tones[at < tones.Length ? at : Math.Max(0, 2 * tones.Length - 2 - at)],
                        (0.5 + 0.08 * k) * p.Arch(beat)
                    );
                }
            }
        }
    }

    /// <summary>
    /// Chords, voice-led, broken or strummed: a digit plays that voice from the bottom, * all of them, . none. A note
    /// rings until its voice sounds again or the chord ends.
    /// </summary>
    public static Func<Passage, IEnumerable<ScoreNote>> Chords(
        string patterns,
        int low,
        int high,
        int voices = 4,
        double strum = 0.03
    )
    {
        int[]? last = null;
        return p => Walk(p);

        IEnumerable<ScoreNote> Walk(Passage p)
        {
            foreach (var (beat, symbol, step, _) in Steps(p, patterns))
            {
                var now = p.Chords.Last(c => c.Beat <= beat + 1e-6);
                if (Math.Abs(now.Beat - beat) < 1e-6 || last == null)
                    last = now.Chord.Voice(last, low, high, voices);
                double left = now.Beat + now.Length - beat,
                    accent = beat % p.Piece.BeatsPerBar == 0 ? 0.8 : 0.62;
                if (symbol == '*')
                    for (int v = 0; v < last.Length; v++)
                        yield return new ScoreNote(beat + v * strum, left - v * strum, last[v], accent * 0.85 * p.Arch(beat));
                else if (symbol != '.')
                    yield return new ScoreNote(
                        beat,
                        Math.Max(step, Math.Min(left, step * 5)),
                        last[(symbol - '0') % last.Length],
                        accent * p.Arch(beat)
                    );
            }
        }
    }

    /// <summary>Held chords, one a bar or chord, each note with a start of its own.</summary>
    public static Func<Passage, IEnumerable<ScoreNote>> Pad(int low, int high, int voices = 3)
    {
        int[]? last = null;
        return p =>
            p.Chords.SelectMany(c =>
                {
                    last = c.Chord.Voice(last, low, high, voices);
                    return last.Select((m, i) => new ScoreNote(c.Beat + i * 0.05, c.Length, m, 0.7 * p.Arch(c.Beat)));
                })
                .ToArray();
    }

    /// <summary>Bass: r the chord's bass, 5 the fifth above, 4 the fifth below, o the octave, 3 the third, a the step that leads to the next root.</summary>
    public static Func<Passage, IEnumerable<ScoreNote>> Bass(string patterns, int low) =>
        p =>
            from s in Steps(p, patterns)
            where s.Symbol != '.'
            let chord = p.ChordAt(s.Beat)
            let root = low + ((chord.Bass - low) % 12 + 12) % 12
            let next = p.ChordAt(Math.Min(s.Beat + s.Step * 2, p.Bars * p.Piece.BeatsPerBar - 0.01)).Bass
            let midi = s.Symbol switch
            {
                '5' => Enumerable.Range(root + 5, 5).FirstOrDefault(chord.Has, root + 7),
                '4' => Enumerable.Range(root - 6, 4).FirstOrDefault(chord.Has, root),
                '3' => Enumerable.Range(root + 3, 3).FirstOrDefault(chord.Has, root),
                'o' => root + 12,
                'a' => low + ((next - low) % 12 + 12) % 12 - 2 is var a && chord.Has(a)
                || p.Piece.Scale.Steps.Contains(((a - p.Piece.Scale.Tonic) % 12 + 12) % 12)
                    ? a
                    : a + 1,
                _ => root,
            }
            select new ScoreNote(s.Beat, s.Ring, midi, (s.Beat % p.Piece.BeatsPerBar == 0 ? 0.85 : 0.68) * p.Arch(s.Beat));

    /// <summary>Percussion: digits are strengths from 1 to 9.</summary>
    public static Func<Passage, IEnumerable<ScoreNote>> Beat(string patterns) =>
        p =>
            from s in Steps(p, patterns)
            where s.Symbol != '.'
            select new ScoreNote(s.Beat, s.Step, 60, (s.Symbol - '0') / 9.0 * p.Arch(s.Beat));

    static IEnumerable<(double Beat, char Symbol, double Step, double Ring)> Steps(Passage p, string patterns)
    {
        string[] bars = [.. patterns.Split('|').Select(b => b.Replace(" ", ""))];
        for (int bar = 0; bar < p.Bars; bar++)
        {
            string pattern = bars[bar % bars.Length];
            double step = (double)p.Piece.BeatsPerBar / pattern.Length;
            for (int i = 0; i < pattern.Length; i++)
            {
                int next = i + 1;
                while (next < pattern.Length && pattern[next] == '.')
                    next++;
                yield return (bar * p.Piece.BeatsPerBar + i * step, pattern[i], step, (next - i) * step);
            }
        }
    }
}
