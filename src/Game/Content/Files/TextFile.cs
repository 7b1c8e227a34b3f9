namespace Roamly.Game.Content.Files;

/// <summary>All texts of one language, by their keys. It lies under "texts/" and the language's two letters.</summary>
public sealed record TextFile(string Language, IReadOnlyDictionary<string, string> Texts);
