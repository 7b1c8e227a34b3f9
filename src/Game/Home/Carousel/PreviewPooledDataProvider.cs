namespace Code.Airplane;

/// <summary>Makes the pages of the carousel, one pass through the order of levels at a time.</summary>
public sealed class PreviewPooledDataProvider : PooledDataProvider
{
    CoreConfig _config = null!;

    /// <summary>Pages in one pass.</summary>
    public int LoopSize => _config.Progression.Count;

    public void Construct(CoreConfig config) => _config = config;

    public override IReadOnlyList<PreviewPooledData> GetData() => GetLoop(0);

    /// <summary>The pass that begins at this place.</summary>
    public IReadOnlyList<PreviewPooledData> GetLoop(int start) =>
        [.. _config.Progression.Select((level, i) => new PreviewPooledData(start + i, level))];
}
