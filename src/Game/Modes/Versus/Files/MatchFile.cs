namespace Roamly.Game.Content.Files;

/// <summary>All that the sheets of matches are put together from. It lies under the key <see cref="Key"/>.</summary>
/// <param name="Packs">The keys of the things to find, in a fixed order; so are halves and tables.</param>
public sealed record MatchFile(IReadOnlyList<HalfEntry> Halves, IReadOnlyList<string> Packs, IReadOnlyList<TableEntry> Tables)
{
    public const string Key = "versus";
}

/// <summary>Half of a place.</summary>
/// <param name="Half">The key of its <see cref="HalfFile"/>.</param>
/// <param name="Light">Only halves in the same light meet.</param>
public sealed record HalfEntry(string Half, bool IsUpper, string Light);

/// <summary>What lies under all sheets of this light: two pictures, one above the other.</summary>
public sealed record TableEntry(string Light, string Top, string Bottom);
