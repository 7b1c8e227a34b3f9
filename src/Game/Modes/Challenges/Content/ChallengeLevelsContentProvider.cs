namespace Code.Challenges.RemoteContent;

/// <summary>The parts of a challenge level.</summary>
[Flags]
public enum ChallengeLevelContent
{
    Preview = 1,
    Level = 2,
    All = 65535,
}

/// <summary>Knows the content of challenge levels.</summary>
public sealed class ChallengeLevelsContentProvider(ChallengeConfig config)
    : BaseRemoteContentProvider<ChallengeLevelDescriptor, ChallengeLevelContent>
{
    protected override IEnumerable<object> GetContentObjects(ChallengeLevelDescriptor level, ChallengeLevelContent kinds)
    {
        if (kinds.HasFlag(ChallengeLevelContent.Preview) && !level.Preview.IsNullOrEmpty())
            yield return level.Preview!;
        if (kinds.HasFlag(ChallengeLevelContent.Level) && !level.Level.IsNullOrEmpty())
            yield return level.Level!;
    }

    protected override IReadOnlyDictionary<string, object> GetMetadata(ChallengeLevelDescriptor level) =>
        new Dictionary<string, object>
        {
            [Path.Analytic.Parameter.Level] = level.UID,
            [Path.Analytic.Parameter.LevelNumber] = config.GetLevelIter(level.UID),
            [Path.Analytic.Parameter.Game] = ChallengesMode.Mode.Type,
        };
}
