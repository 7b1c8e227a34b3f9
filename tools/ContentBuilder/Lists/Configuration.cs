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

    /// <summary>All groups of challenges that are offered, and all their levels.</summary>
    public IEnumerable<string> Challenges =>
        _root
            .GetProperty("challenge_progression")
            .EnumerateArray()
            .SelectMany(group => group.GetProperty("Levels").EnumerateArray().Prepend(group.GetProperty("ID")))
            .Select(id => id.GetString()!);

    /// <summary>How many kinds the level at this place of the order keeps, and how many items of each.</summary>
    public (int Kinds, int Each) PackAt(int place)
    {
        var packs = _root.GetProperty("pack_limit").EnumerateArray().ToArray();
        var pack = packs.FirstOrDefault(pack => Covers(pack.GetProperty("Levels").GetString()!, place), packs[^1]);
        return (pack.GetProperty("PackCount").GetInt32(), pack.GetProperty("PackSize").GetInt32());
    }

    /// <summary>"0-4,10" covers the first five levels and the eleventh, an empty text all.</summary>
    static bool Covers(string levels, int place) =>
        levels == ""
        || levels
            .Split(',')
            .Select(part => part.Split('-'))
            .Any(ends => int.Parse(ends[0]) <= place && place <= int.Parse(ends[^1]));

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
