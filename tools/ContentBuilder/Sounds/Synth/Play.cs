namespace Roamly.ContentBuilder.Synth;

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

    /// <summary>
    /// The section's first chord alone, left to ring: rolled from the bottom, or from the top if the roll is negative.
    /// </summary>
    public static Func<Passage, IEnumerable<ScoreNote>> Last(int low, int high, int voices, double roll = 0.12) =>
        p =>
        {
            double length = p.Bars * p.Piece.BeatsPerBar,
                first = roll < 0 ? roll * (1 - voices) : 0;
            return p.Chords[0]
                .Chord.Voice(null, low, high, voices)
                .Select((midi, i) => new ScoreNote(first + i * roll, length, midi, 0.8 * p.Section.Energy));
        };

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

    /// <summary>
    /// Bass: r the chord's bass, 5 the fifth above, 4 the fifth below, o the octave, 3 the third, a the step that leads to the
    /// next root. The note with which a chord begins is always its bass.
    /// </summary>
    public static Func<Passage, IEnumerable<ScoreNote>> Bass(string patterns, int low) =>
        p =>
            from s in Steps(p, patterns)
            where s.Symbol != '.'
            let chord = p.ChordAt(s.Beat)
            let root = low + ((chord.Bass - low) % 12 + 12) % 12
            let next = p.ChordAt(s.Beat + s.Step).Bass
            let midi = s.Symbol switch
            {
                _ when p.Chords.Any(c => Math.Abs(c.Beat - s.Beat) < 1e-6) => root,
                '5' => Enumerable.Range(root + 5, 5).OrderBy(m => Math.Abs(m - root - 7)).FirstOrDefault(chord.Has, root + 7),
                '4' => Enumerable.Range(root - 6, 4).FirstOrDefault(chord.Has, root),
                '3' => Enumerable.Range(root + 3, 3).FirstOrDefault(chord.Has, root),
                'o' => root + 12,
                'a' => low + ((next - low) % 12 + 12) % 12 - 2 is var a
                && !chord.Has(a + 1)
                && (chord.Has(a) || p.Piece.Scale.Steps.Contains(((a - p.Piece.Scale.Tonic) % 12 + 12) % 12))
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
