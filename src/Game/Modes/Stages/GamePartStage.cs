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
        CurrentIter = FindCurrentStage();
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

    /// <summary>
    /// The first in which something is left to find. It need not follow on all that was found: the kinds of a place may have changed
    /// since.
    /// </summary>
    int FindCurrentStage()
    {
        var (kinds, hidden) = (
            level.GetAllItem().OfType<IPickableItem>().GroupBy(item => item.Type).ToArray(),
            level.GetHiddenItems()
        );
        int first = 0;
        for (int i = 0; i < Stages.Length - 1; i++)
        {
            var stage = Stages[i];
            if (kinds.Skip(first).Take(stage.PackCount).Any(kind => kind.Take(stage.ItemCount).Any(hidden.Contains)))
                return i;
            first += stage.PackCount;
        }
        return Stages.Length - 1;
    }
}
