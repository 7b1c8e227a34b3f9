using System.Globalization;

namespace Code.Logic;

/// <summary>
/// Gives each level its pack. One that has been started keeps its composition, even if the configuration changes.
/// </summary>
/// <param name="packs">Those of the configuration, if it has some.</param>
public sealed class LevelPack(IProgress progress, CoreConfig config, LevelPackData[]? packs) : ILevelPack
{
    /// <summary>Levels of events have no place in the order.</summary>
    const int NoPlace = int.MaxValue;

    readonly LevelPackData[] _data = packs is { Length: > 0 } ? packs : [new()];

    public LevelPackData GetPack(int iter)
    {
        var entry = Array.Find(_data, entry => IsFor(entry.Levels, iter)) ?? _data[^1];
        if (iter == NoPlace || progress.GetData(config.IterRounding(iter)) is not { } record)
            return entry;
        int loop = config.CalculateLoop(iter);
        if (record.FindsIn(loop).Count == 0 && record.Loop < loop)
        {
            record.PackData = entry;
            return entry;
        }
        var started = record.PackData;
        return new()
        {
            Levels = started.Levels,
            PackCount = started.PackCount,
            PackSize = started.PackSize,
            DoublePackCount = started.DoublePackCount,
            Stages = started.Stages,
            Scale = entry.Scale,
            Life = entry.Life,
            Timer = entry.Timer,
        };
    }

    /// <summary>Reads a list such as "0-4,10". What is no number is passed over.</summary>
    static bool IsFor(string levels, int iter) =>
        levels == "" || levels.Split(',').Any(piece => Contains(piece.Split('-'), iter));

    static bool Contains(string[] range, int iter) =>
        int.TryParse(range[0], CultureInfo.InvariantCulture, out int first)
        && int.TryParse(range[Math.Min(1, range.Length - 1)], CultureInfo.InvariantCulture, out int last)
        && first <= iter
        && iter <= last;
}
