namespace Code.Modes.Stages;

/// <inheritdoc cref="IGamePartStageAdvance"/>
/// <remarks>Where the player is follows from what was found in earlier visits; nothing else is saved.</remarks>
public sealed class GamePartStage(ILevelPack packs, IPickObserver picks, ILevel level, PlaceRequest request)
    : IGamePartStageAdvance,
        ILateInitializable,
        ILatePlay,
        IStageCount,
        IDisposable
{
    public event Action? OnStateUpgrade;
    public event Action? OnStateCompleted;

    public StageData[] Stages { get; private set; } = [];
    public int CurrentIter { get; private set; }
    public StageData CurrentStage => Stages[CurrentIter];

    int IStageCount.Number => CurrentIter + 1;

    int IStageCount.Things => CurrentStage.ItemCount * CurrentStage.PackCount;

    public void LateInitialize()
    {
        Stages = packs.GetPack(request.Iter).Stages;
        if (Stages.Length == 0)
            Stages = new LevelPackDataSave().Stages;
    }

    public void LatePlay()
    {
        picks.Pick += ItemPicked;
        CurrentIter = FindCurrentStage(level.GetAllItem().Count - level.GetHiddenItems().Count);
    }

    public void Dispose() => picks.Pick -= ItemPicked;

    public void Upgrade()
    {
        CurrentIter++;
        OnStateUpgrade?.Invoke();
    }

    public void ItemPicked(IPickableItem? item)
    {
        if (level.GetHiddenItems().Count == 0)
            OnStateCompleted?.Invoke();
    }

    int FindCurrentStage(int found)
    {
        int sum = 0;
        for (int i = 0; i < Stages.Length - 1; i++)
        {
            sum += Stages[i].ItemCount * Stages[i].PackCount;
            if (found < sum)
                return i;
        }
        return Stages.Length - 1;
    }
}
