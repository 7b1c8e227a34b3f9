namespace Code.Daily.RemoteContent;

/// <summary>The parts of a daily level.</summary>
[Flags]
public enum DailyLevelContent
{
    /// <summary>It has none.</summary>
    Preview = 1,
    Level = 2,
    All = 65535,
}

public interface IDailyLevelsContentProvider : IRemoteContentProvider<DailyLevelDescriptor, DailyLevelContent>;

/// <summary>Knows the content of the levels of the calendar.</summary>
public sealed class DailyLevelsContentProvider(DailyConfig config)
    : BaseRemoteContentProvider<DailyLevelDescriptor, DailyLevelContent>,
        IDailyLevelsContentProvider
{
    protected override IEnumerable<object> GetContentObjects(DailyLevelDescriptor item, DailyLevelContent kinds) =>
        kinds.HasFlag(DailyLevelContent.Level) ? item.GetContentReferences(default) : [];

    protected override IReadOnlyDictionary<string, object> GetMetadata(DailyLevelDescriptor item) =>
        new Dictionary<string, object>
        {
            [Path.Analytic.Parameter.Level] = item.UID,
            [Path.Analytic.Parameter.LevelNumber] = config.GetLevelIter(item.UID),
            [Path.Analytic.Parameter.Game] = Path.Analytic.Value.GameType.Daily,
        };
}
