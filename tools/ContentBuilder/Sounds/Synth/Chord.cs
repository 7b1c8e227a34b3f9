namespace Roamly.ContentBuilder.Synth;

/// <summary>A chord by name: G, Em7, Cmaj7, D/F#, Asus4, Gm6.</summary>
sealed record Chord(string Name, int[] Classes, int Bass)
{
    static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["m7"] = [0, 3, 7, 10],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["sus4"] = [0, 5, 7],
        ["7sus"] = [0, 5, 7, 10],
        ["sus2"] = [0, 2, 7],
        ["add9"] = [0, 4, 7, 2],
        ["madd9"] = [0, 3, 7, 2],
        ["5"] = [0, 7],
        ["m7b5"] = [0, 3, 6, 10],
        ["dim"] = [0, 3, 6],
    };

    public static Chord Parse(string name)
    {
        string[] parts = name.Split('/');
        int accidental = parts[0].Length > 1 && parts[0][1] is '#' or 'b' ? 2 : 1;
        int root = Pitch.Parse(parts[0][..accidental] + "0") % 12;
        return new Chord(
            name,
            [.. Kinds[parts[0][accidental..]].Select(k => (root + k) % 12)],
            parts.Length > 1 ? Pitch.Parse(parts[1] + "0") % 12 : root
        );
    }

    public bool Has(int midi) => Classes.Contains(((midi % 12) + 12) % 12);

    /// <summary>
    /// The voicing within a range that moves least from the last one, keeps the third, and leaves no narrow seconds at
    /// the bottom.
    /// </summary>
    public int[] Voice(int[]? last, int low, int high, int voices)
    {
        int[] tones = [.. Enumerable.Range(low, high - low + 1).Where(Has)];
        voices = Math.Min(voices, tones.Length);
        int[] best = [];
        double bestCost = double.MaxValue;
        Choose(0, []);
        return best;

        void Choose(int from, int[] taken)
        {
            if (taken.Length == voices)
            {
                double cost = Cost(taken);
                if (cost < bestCost)
                    (best, bestCost) = (taken, cost);
                return;
            }
            for (int i = from; i < tones.Length; i++)
                Choose(i + 1, [.. taken, tones[i]]);
        }

        double Cost(int[] v)
        {
            double cost = 0,
                middle = (low + high) / 2.0;
            for (int i = 0; i < v.Length; i++)
            {
                cost += last == null ? Math.Abs(v[i] - middle) * 0.3 : Math.Abs(v[i] - last[Math.Min(i, last.Length - 1)]);
                if (i > 0 && v[i] - v[i - 1] < 3)
                    cost += 5;
                if (i > 0 && v[i] - v[i - 1] > 8)
                    cost += 4;
            }
            for (int c = 0; c < Classes.Length; c++)
                if (!v.Any(p => p % 12 == Classes[c]))
                    cost +=
                        c == 1 ? 12
                        : c == 0 ? 4
                        : c == 3 ? 5
                        : 2;
            return cost + Math.Abs(v.Average() - middle) * 0.4;
        }
    }
}
