namespace Roamly.ContentBuilder.Synth;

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

    /// <summary>With which the next section begins.</summary>
    public required Chord Next { get; init; }
    public required ScoreNote[] Melody { get; init; }
    public required int Bars { get; init; }
    public required Rng Rng { get; init; }

    public Chord ChordAt(double beat) =>
        beat < Bars * Piece.BeatsPerBar - 1e-6 ? Chords.Last(c => c.Beat <= beat + 1e-6).Chord : Next;

    /// <summary>Phrases of four bars rise and fall a little.</summary>
    public double Arch(double beat) => Section.Energy * (0.86 + 0.14 * Math.Sin(Math.PI * (beat / (Piece.BeatsPerBar * 4) % 1)));
}
