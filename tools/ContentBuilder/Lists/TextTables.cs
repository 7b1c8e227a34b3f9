using System.Text.RegularExpressions;

namespace Roamly.ContentBuilder;

/// <summary>
/// The texts of all languages. English has them all; another language may lack some, which then show in English.
/// </summary>
public sealed partial class TextTables
{
    readonly Recipe _english;
    readonly HashSet<string> _asked = [];

    /// <summary>All languages, English first.</summary>
    public IReadOnlyList<Recipe> Languages { get; }

    public TextTables(IEnumerable<Recipe> languages)
    {
        Languages =
        [
            .. languages.OrderBy(language => language.Name != "en").ThenBy(language => language.Name, StringComparer.Ordinal),
        ];
        _english = Languages[0];
        foreach (var language in Languages.Skip(1))
        foreach (string key in language.Names)
        {
            if (!_english.Has(key))
                throw language.Wrong(
                    key,
                    $"The English table has no text '{key}'. Rename or remove it, or add it to {_english.File}."
                );
            if (!Placeholders(language, key).SetEquals(Placeholders(_english, key)))
                throw language.Wrong(key, $"'{key}' must have the same placeholders as in English: '{_english.Text(key)}'.");
        }
    }

    /// <summary>Asks for the English text that something needs; the complaint names the place that needs it.</summary>
    public ContentError? Ask(string key, string file, int line)
    {
        _asked.Add(key);
        return _english.Has(key)
            ? null
            : new(file, line, $"There is no English text '{key}'. Add the line '{key}: ...' to {_english.File}.");
    }

    /// <summary>The same for what cannot do without.</summary>
    public void Demand(string key, string file, int line)
    {
        if (Ask(key, file, line) is { } complaint)
            throw complaint;
    }

    /// <summary>Takes note of a word in the game's code. It may be the name of a text, or half of one.</summary>
    public void Hear(string word) => _asked.Add(word);

    /// <summary>What nobody asks for, neither as a whole nor put together from two words.</summary>
    public IEnumerable<string> Unasked =>
        _english.Names.Where(key =>
            !_asked.Contains(key)
            && !Enumerable.Range(1, key.Length - 1).Any(cut => _asked.Contains(key[..cut]) && _asked.Contains(key[cut..]))
        );

    /// <summary>What a language lacks.</summary>
    public IEnumerable<string> MissingIn(Recipe language) => _english.Names.Where(key => !language.Has(key));

    static HashSet<string> Placeholders(Recipe language, string key) =>
        [.. Placeholder().Matches(language.Text(key)).Select(match => match.Value)];

    /// <summary>{0} and the like, and words of capitals that the game replaces, such as TIME_LIMIT.</summary>
    [GeneratedRegex(@"\{\d+|(?<![A-Za-z])[A-Z]+_[A-Z]+(?![A-Za-z])")]
    private static partial Regex Placeholder();
}
