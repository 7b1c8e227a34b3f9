namespace Code.Difference.RemoteContent;

public interface IDifferenceLevelsContentProvider : IRemoteContentProvider<DifferenceLevelDescriptor, DifferenceLevelContent>;

/// <summary>Knows the content of the levels with differences.</summary>
public sealed class DifferenceLevelsContentProvider(DifferenceConfig config)
    : BaseRemoteContentProvider<DifferenceLevelDescriptor, DifferenceLevelContent>,
        IDifferenceLevelsContentProvider
{
    protected override IEnumerable<object> GetContentObjects(DifferenceLevelDescriptor item, DifferenceLevelContent kinds) =>
        new[]
        {
            kinds.HasFlag(DifferenceLevelContent.Preview) ? item.Preview : null,
            kinds.HasFlag(DifferenceLevelContent.Level) ? item.Level : null,
        }.Where(static part => !part.IsNullOrEmpty())!;

    protected override IReadOnlyDictionary<string, object> GetMetadata(DifferenceLevelDescriptor item) =>
        new Dictionary<string, object>
        {
            [Path.Analytic.Parameter.Level] = item.UID,
            [Path.Analytic.Parameter.LevelNumber] = config.GetLevelIter(item.UID),
            [Path.Analytic.Parameter.Game] = DifferenceMode.Mode.Type,
        };
}
