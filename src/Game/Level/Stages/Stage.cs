namespace Code.Core.GamePart;

/// <summary>
/// Divides the finds of a level into stages of the same length. All things are there from the start; only breaks and the strip
/// below the panel know of it. A stage ends where so many are left that the rest divides evenly.
/// </summary>
/// <param name="length">Finds in a stage, above 0.</param>
public sealed class Stage(ILevel level, IPickObserver pickObserver, int length)
    : IStage,
        IInitializable,
        ILateInitializable,
        IDisposable
{
    public event Action? OnStageComplete;

    public int CurrentStage { get; private set; }
    public int TotalStage { get; private set; }

    public void Initialize() => pickObserver.Pick += CollectItem;

    public void LateInitialize()
    {
        int all = level.GetAllItem().Count;
        (CurrentStage, TotalStage) = ((all - level.GetHiddenItems().Count) / length, all / length);
    }

    public void Dispose() => pickObserver.Pick -= CollectItem;

    void CollectItem(IPickableItem item)
    {
        int hidden = level.GetHiddenItems().Count;
        if (hidden == 0 || hidden % length != 0)
            return;
        OnStageComplete?.Invoke();
        CurrentStage++;
    }
}
