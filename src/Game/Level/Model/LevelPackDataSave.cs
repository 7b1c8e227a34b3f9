namespace Code.Logic;

/// <summary>
/// How much of a level there is to find. A level that was started keeps it, whatever the configuration says later.
/// </summary>
public class LevelPackDataSave
{
    /// <summary>The places of the level order that it is for, such as "0-4,10"; empty for all.</summary>
    public string Levels = "";

    /// <summary>How many kinds of items.</summary>
    public int PackCount = 12;

    /// <summary>How many items of each kind.</summary>
    public int PackSize = 5;

    /// <summary>The most kinds that a Double level hides, in pairs.</summary>
    public int DoublePackCount = 30;

    public StageData[] Stages =
    [
        new() { ItemCount = 5, PackCount = 3 },
        new() { ItemCount = 5, PackCount = 4 },
        new() { ItemCount = 5, PackCount = 5 },
    ];

    /// <summary>How many things there are to find when everything is hidden in pairs.</summary>
    public int CountInPairs => 2 * DoublePackCount;

    /// <summary>How many there are otherwise. No level hides more than it has.</summary>
    public int CountIn(LevelDescriptor level) => Math.Min(level.ItemsCount, PackCount * PackSize);

    /// <summary>Chooses them: as many kinds as the pack says, the last by their names, and of each the last things.</summary>
    public List<T> Choose<T>(IEnumerable<T> things, Func<T, string> kindOf) =>
        [
            .. things
                .GroupBy(kindOf)
                .OrderBy(static kind => kind.Key, StringComparer.Ordinal)
                .TakeLast(PackCount)
                .SelectMany(kind => kind.TakeLast(Math.Max(1, PackSize))),
        ];
}
