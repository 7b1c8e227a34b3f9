namespace Mirvane.PelloqSDK;

/// <summary>The texts of the game. What a language lacks shows in English.</summary>
public sealed class PelloqTexts
{
    readonly Dictionary<string, IReadOnlyDictionary<string, string>> _tables = [];

    public Language CurrentLanguage { get; set; } = Language.English;

    /// <summary>Those in which texts have come with the game.</summary>
    public IEnumerable<Language> Languages =>
        Enum.GetValues<Language>()
            .DistinctBy(static language => language.ToCode())
            .Where(static language => App.Current.Content.Find(KeyOf(language)) != null);

    /// <summary>Each letter that the texts of the current language use.</summary>
    /// <param name="names">Also those in the many names of things, which are seldom written.</param>
    public IEnumerable<char> Letters(bool names) =>
        Table(CurrentLanguage)
            .Where(text => names || !text.Key.StartsWith("item_", StringComparison.Ordinal))
            .SelectMany(static text => text.Value)
            .Distinct();

    /// <summary>Lets the next question read the shipped texts anew.</summary>
    public void Reset() => _tables.Clear();

    public bool HasText(string id) => Find(id) != null;

    /// <summary>The text of an id; the id itself if there is none.</summary>
    public string GetText(string id) => Find(id) ?? id;

    string? Find(string id) =>
        Table(CurrentLanguage).TryGetValue(id, out string? text) || Table(Language.English).TryGetValue(id, out text)
            ? text
            : null;

    IReadOnlyDictionary<string, string> Table(Language language)
    {
        string key = KeyOf(language);
        if (!_tables.TryGetValue(key, out var table))
            _tables[key] = table = Load(key);
        return table;
    }

    static string KeyOf(Language language) => "texts/" + language.ToCode();

    static IReadOnlyDictionary<string, string> Load(string key)
    {
        try
        {
            return DataFile.Read<TextFile>(ShippedFile.Read(key)).Texts;
        }
        catch (Exception error)
        {
            Log.Error($"The texts '{key}' cannot be read: {error.Message}");
            return new Dictionary<string, string>();
        }
    }
}
