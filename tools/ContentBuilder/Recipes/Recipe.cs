using System.Globalization;

namespace Roamly.ContentBuilder;

/// <summary>
/// An authored file: lines of the form "name: value", comments that begin with #, and empty lines. A value may go on in indented
/// lines. Whoever reads it asks for every value, and then for <see cref="Done"/>, which complains about what nobody asked for.
/// </summary>
public sealed class Recipe
{
    readonly Dictionary<string, Value> _values = [];
    readonly HashSet<string> _asked = [];

    /// <summary>The file as it is named in messages.</summary>
    public string File { get; }

    public string Name => Path.GetFileNameWithoutExtension(File);

    /// <summary>All names, in the order of the file.</summary>
    public IEnumerable<string> Names => _values.Keys;

    public Recipe(string file, string text)
    {
        File = file;
        Value? last = null;
        int line = 0;
        foreach (string raw in text.Split('\n'))
        {
            line++;
            string trimmed = raw.Trim();
            if (trimmed.Length == 0 || trimmed[0] == '#')
                continue;
            if (char.IsWhiteSpace(raw[0]) && last != null)
            {
                last.Add(line, trimmed);
                continue;
            }
            int colon = trimmed.IndexOf(':');
            if (colon < 1)
                throw new ContentError(file, line, $"'{trimmed}' is no line of the form 'name: value'.");
            string name = trimmed[..colon].TrimEnd();
            last = new(line, trimmed[(colon + 1)..].Trim());
            if (!_values.TryAdd(name, last))
                throw new ContentError(file, line, $"'{name}' already stands in line {_values[name].Line}. Keep one of them.");
        }
    }

    public bool Has(string name)
    {
        _asked.Add(name);
        return _values.ContainsKey(name);
    }

    public string Text(string name)
    {
        _asked.Add(name);
        return _values.TryGetValue(name, out var value)
            ? value.Text
            : throw new ContentError(File, 1, $"There is no line '{name}: ...'.");
    }

    /// <summary>
    /// A list that has a line for each of its entries, with the numbers of these lines; empty if the recipe has none.
    /// </summary>
    public IReadOnlyList<(int Line, string Text)> Lines(string name) => Has(name) ? _values[name].Lines : [];

    public string[] Words(string name) => Text(name).Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public float Number(string name, float least, float most) => Parse(name, Text(name), least, most);

    /// <summary>So many numbers, parted by spaces.</summary>
    public float[] Numbers(string name, int count, float least, float most)
    {
        var words = Words(name);
        return words.Length == count
            ? [.. words.Select(word => Parse(name, word, least, most))]
            : throw Wrong(name, $"'{name}' needs {count} numbers, not {words.Length}.");
    }

    /// <summary>The thing that bears the name which the recipe gives.</summary>
    public T OneOf<T>(string name, string word, IEnumerable<T> things, Func<T, string> nameOf)
    {
        var all = things.ToArray();
        return all.FirstOrDefault(thing => nameOf(thing) == word)
            ?? throw Wrong(name, $"There is no '{word}'. {Nearest(word, [.. all.Select(nameOf)])}");
    }

    public ContentError Wrong(string name, string sentence) => new(File, _values.GetValueOrDefault(name)?.Line ?? 1, sentence);

    /// <summary>Complains about lines that nobody asked for: a misspelt name must not pass in silence.</summary>
    public void Done()
    {
        if (_values.Keys.FirstOrDefault(name => !_asked.Contains(name)) is { } unknown)
            throw Wrong(unknown, $"'{unknown}' means nothing here. {Nearest(unknown, [.. _asked])}");
    }

    float Parse(string name, string word, float least, float most)
    {
        if (float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out float number))
            if (number >= least && number <= most)
                return number;
        FormattableString sentence = $"'{word}' is no number from {least} to {most}.";
        throw Wrong(name, FormattableString.Invariant(sentence));
    }

    /// <summary>What was probably meant, and all there is if that is not much.</summary>
    static string Nearest(string word, string[] all)
    {
        string nearest = all.MinBy(other => Distance(word.ToLowerInvariant(), other.ToLowerInvariant())) ?? "";
        string choice = all.Length <= 24 ? $" There are: {string.Join(", ", all)}." : "";
        return $"Did you mean '{nearest}'?{choice}";
    }

    /// <summary>How many letters must be changed, added or left out.</summary>
    static int Distance(string one, string other)
    {
        var row = Enumerable.Range(0, other.Length + 1).ToArray();
        for (int i = 0; i < one.Length; i++)
        {
            int corner = row[0]++;
            for (int j = 0; j < other.Length; j++)
                (corner, row[j + 1]) = (
                    row[j + 1],
                    Math.Min(Math.Min(row[j], row[j + 1]) + 1, corner + (one[i] == other[j] ? 0 : 1))
                );
        }
        return row[^1];
    }

    sealed class Value(int line, string text)
    {
        public int Line => line;
        public string Text => string.Join(' ', Lines.Select(part => part.Text));
        public List<(int Line, string Text)> Lines { get; } = text == "" ? [] : [(line, text)];

        public void Add(int line, string text) => Lines.Add((line, text));
    }
}
