namespace Code.Difference;

/// <summary>A level in the list of all levels with differences.</summary>
public sealed class DifferenceLevelPooledData(DifferenceLevelDescriptor level, ElementState state) : PooledData
{
    public DifferenceLevelDescriptor Level => level;
    public ElementState State => state;
}

/// <summary>All of them: those that are won, the one that comes next, and locked ones.</summary>
public sealed class DifferenceLevelPooledDataProvider : PooledDataProvider
{
    DifferenceConfig _config = null!;
    IDifferenceProgress _progress = null!;

    public override IReadOnlyList<PooledData> GetData()
    {
        int next = _progress.GetIter();
        return
        [
            .. _config.Progression.Select(
                (level, place) =>
                    new DifferenceLevelPooledData(
                        level,
                        place == next ? ElementState.Default
                            : place < next ? ElementState.Complete
                            : ElementState.Lock
                    )
            ),
        ];
    }

    void Construct(DifferenceConfig config, IDifferenceProgress progress) => (_config, _progress) = (config, progress);
}
