namespace Code.Airplane;

/// <inheritdoc cref="ICompleteReader"/>
public sealed class CompleteReader(CoreConfig config, IProgress progress) : ICompleteReader
{
    public bool IsCompleted(int iter) => progress.GetData(config.GetLevel(iter).ID).Loop >= config.CalculateLoop(iter);

    public bool IsUnlocked(int iter) => iter <= progress.GetIter();
}
