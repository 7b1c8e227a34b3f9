using System.Globalization;

namespace Roamly.ContentBuilder.Synth;

sealed class Piece
{
    /// <summary>Seconds kept for players who come in early, and for what rings on behind the end.</summary>
    const double Early = .05,
        Tail = 7;

    const double Loudness = -21;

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

    /// <summary>
    /// Over how many beats it slows down before its last section, the chord on which it ends; 0 if it just goes round.
    /// </summary>
    public double Slowing { get; init; }

    /// <summary>What is played after it, before it comes again.</summary>
    public Piece[] Then { get; init; } = [];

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
            var next = Chord.Parse(Sections[(s + 1) % Sections.Length].Chords.Split(' ')[0]);
            var passage = new Passage
            {
                Piece = this,
                Section = section,
                Bars = bars.Length,
                Chords = chords,
                Next = next,
                Melody = [],
                Rng = Rng.For($"{Name}/{s}"),
            };
            passage = new Passage
            {
                Piece = this,
                Section = section,
                Bars = bars.Length,
                Chords = chords,
                Next = next,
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

    IEnumerable<ScoreNote> Sing(Passage passage)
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

    /// <summary>
    /// Plays it and what comes after it, all equally loud. What still rings at an end is heard over the next beginning.
    /// </summary>
    public Wave Render()
    {
        Piece[] pieces = [this, .. Then];
        var all = new Wave(pieces.Sum(piece => piece.Length));
        int at = -Rate.Samples(Early);
        foreach (var piece in pieces)
        {
            var wave = piece.Perform();
            all.Add(wave, Db.ToGain(Loudness - Measure.Loudness(wave)), at);
            at += piece.Length;
        }
        return all;
    }

    int Length => Rate.Samples(SecondsAt(Sections.Sum(BarsOf) * BeatsPerBar));

    static int BarsOf(Section section) => section.Chords.Split('|').Length;

    /// <summary>When a beat falls: before its last section a piece may take its time.</summary>
    double SecondsAt(double beat)
    {
        double last = Sections.SkipLast(1).Sum(BarsOf) * BeatsPerBar,
            x = Slowing > 0 ? Math.Clamp(1 + (beat - last) / Slowing, 0, 1) : 0;
        return (beat + Slowing * x * x * .15) * 60 / Bpm;
    }

    Wave Perform()
    {
        var score = Compose(out _);
        double beatSeconds = 60 / Bpm;
        var mixer = new Mixer(Early + (double)Length / Rate.Hz + Tail);
        foreach (var part in Parts)
        {
            var rng = Rng.For($"{Name}/{part.Name}");
            mixer.Add(track => Play(part, track, rng), part.Pan, part.Send, part.Level);
        }
        return mixer.Mix(Room(), airDb: 3);

        void Play(Part part, Track track, Rng rng)
        {
            foreach (var n in score[part])
            {
                double fraction = n.Beat - Math.Floor(n.Beat),
                    late = Swing * (fraction < 0.5 ? fraction * 2 : (1 - fraction) * 2);
                double at = Early + SecondsAt(n.Beat + late) + rng.Gauss() * part.Loose,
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
    }
}
