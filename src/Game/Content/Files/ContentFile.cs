namespace Roamly.Game.Content.Files;

/// <summary>The root of all content: the lists of levels and collections. It lies under the key <see cref="Key"/>.</summary>
/// <param name="Levels">The main levels, in the order of the journey.</param>
/// <param name="Collections">Keys of the item collections.</param>
public sealed record ContentFile(IReadOnlyList<LevelEntry> Levels, IReadOnlyList<string> Collections)
{
    public const string Key = "content";

    /// <summary>The levels of events. The journey does not visit them.</summary>
    public IReadOnlyList<LevelEntry> Events { get; init; } = [];

    public IReadOnlyList<ChallengeGroupEntry> ChallengeGroups { get; init; } = [];

    /// <summary>The levels with differences, in their order.</summary>
    public IReadOnlyList<DifferenceLevelEntry> Differences { get; init; } = [];

    /// <summary>The levels of the calendar. The configuration orders them.</summary>
    public IReadOnlyList<DailyLevelEntry> DailyLevels { get; init; } = [];
}

/// <summary>What the game knows of a level before it loads it. Pictures are named by their content keys.</summary>
/// <param name="UID">Names this version of the level; order lists use it.</param>
/// <param name="ID">Names the level across versions; progress hangs on it.</param>
/// <param name="DisplayedName">The text key of its name; the first two letters give the country.</param>
/// <param name="Level">The key of its <see cref="LevelFile"/>.</param>
/// <param name="Backgrounds">Pictures without the items, one for each background of the level.</param>
/// <param name="Brightness">From 0 to 1: all of the picture but its brightest twentieth is darker than this.</param>
/// <param name="Ground">A strip of the place on which its card can stand.</param>
public sealed record LevelEntry(
    string UID,
    string ID,
    string DisplayedName,
    string Preview,
    string Level,
    int ItemsCount,
    string Flag,
    IReadOnlyList<string> Backgrounds,
    float Brightness = 1,
    string? Ground = null
);

/// <summary>What the game knows of a level with differences before it loads it.</summary>
/// <param name="DisplayedName">The text key of its name.</param>
/// <param name="Level">The key of its <see cref="DifferenceFile"/>.</param>
public sealed record DifferenceLevelEntry(string ID, string DisplayedName, string Preview, string Level, int ItemsCount);

/// <summary>What the game knows of a level of the calendar before it loads it.</summary>
/// <param name="Level">The key of its <see cref="LevelFile"/>.</param>
/// <param name="Kind">The one kind of thing that is hidden in it.</param>
/// <param name="Sprite">The key of that thing's picture.</param>
public sealed record DailyLevelEntry(string ID, string Level, string Kind, string Sprite);
