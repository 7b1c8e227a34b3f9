using System.Text.Json;
using Roamly.Engine;

namespace Roamly.ContentBuilder;

/// <summary>The configuration that the game ships with. The order of the journey stands in it.</summary>
public sealed class Configuration
{
    public const string Path = "content/default-game-config.json";

    readonly string _text;
    readonly JsonElement _root;

    public Configuration(string text)
    {
        _text = text;
        try
        {
            using var document = JsonDocument.Parse(text);
            _root = document.RootElement.Clone();
        }
        catch (JsonException error)
        {
            throw new ContentError(Path, (int)(error.LineNumber ?? 0) + 1, $"This is no JSON: {error.Message}");
        }
    }

    /// <summary>The levels of an order list, by their UIDs.</summary>
    public string[] Order(string key) =>
        _root.TryGetProperty(key, out var order) && order.TryGetProperty("Levels", out var levels)
            ? [.. levels.EnumerateArray().Select(level => level.GetString()!)]
            : throw Wrong("{", $"There is no order '{key}' with 'Levels'.");

    /// <summary>How many kinds the level at this place of the order keeps, and how many items of each.</summary>
    public (int Kinds, int Each) PackAt(int place)
    {
        var entries = _root.GetProperty("pack_limit").EnumerateArray().ToArray();
        var entry = entries.FirstOrDefault(
            entry => entry.GetProperty("Levels").GetString() is var levels && (levels == "" || levels == $"{place}"),
            entries[^1]
        );
        return (entry.GetProperty("PackCount").GetInt32(), entry.GetProperty("PackSize").GetInt32());
    }

    /// <summary>A complaint about the first line that holds these words.</summary>
    public ContentError Wrong(string words, string sentence) =>
        new(
            Path,
            _text[..Math.Max(0, _text.IndexOf(words, StringComparison.Ordinal))].Count(letter => letter == '\n') + 1,
            sentence
        );

    public Job Job() => new Packing(_text);

    sealed class Packing(string text) : Job("configuration")
    {
        public override IReadOnlyList<string> Inputs => [Path];

        public override IEnumerable<Pack> Make() =>
            [new(Name, [new("default-game-config", "Text", System.Text.Encoding.UTF8.GetBytes(text))])];
    }
}
