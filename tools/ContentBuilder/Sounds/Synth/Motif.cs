using System.Globalization;

namespace Roamly.ContentBuilder.Synth;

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

    /// <summary>Says it again a little differently: some long notes get a neighbour, never two in a row.</summary>
    public Motif Vary(Rng rng)
    {
        var result = new List<Tone>();
        bool turned = false;
        foreach (var t in Tones)
        {
            turned = t.Length >= 1 && t.Alter == 0 && rng.Chance(0.4) && !turned;
            if (turned)
            {
                double turn = t.Length >= 1.5 ? 1 : t.Length / 2;
                result.Add(t with { Length = t.Length - turn });
                result.Add(new Tone(t.Beat + t.Length - turn, turn / 2, t.Degree + 1, 0));
                result.Add(new Tone(t.Beat + t.Length - turn / 2, turn / 2, t.Degree, 0));
            }
            else
                result.Add(t);
        }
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
