namespace Code.Difference.RemoteContent;

/// <summary>What downloads have to know of the levels. Places count on from pass to pass.</summary>
public interface IDifferenceLevelsDataBridge
{
    IReadOnlyList<DifferenceLevelDescriptor> Progression { get; }

    /// <summary>The place of the level that comes next.</summary>
    int GetCurrentLevelIndex();

    DifferenceLevelDescriptor GetLevel(int position);
}

/// <inheritdoc cref="IDifferenceLevelsDataBridge"/>
public sealed class DifferenceLevelsDataBridge(DifferenceConfig config, IDifferenceProgress progress)
    : IDifferenceLevelsDataBridge
{
    public IReadOnlyList<DifferenceLevelDescriptor> Progression => config.Progression;

    public int GetCurrentLevelIndex() => progress.GetIter();

    public DifferenceLevelDescriptor GetLevel(int position) => Progression[position % Progression.Count];
}
