namespace Code.Modes.Stages;

public interface IGamePartProgressBar
{
    void UpdateProgress(IPickableItem? item);
}

/// <summary>Counts the finds of the present stage.</summary>
public sealed class GamePartProgressBar(IProgressBarFacade facade, IGamePartStage stage, ILevel level, IItemPickAnimation flights)
    : IPostPlay,
        IGamePartProgressBar,
        IDisposable
{
    public void PostPlay()
    {
        flights.Complete += UpdateProgress;
        UpdateProgress(null);
    }

    public void Dispose() => flights.Complete -= UpdateProgress;

    public void UpdateProgress(IPickableItem? item)
    {
        int total = stage.CurrentStage.ItemCount * stage.CurrentStage.PackCount,
            found = total - level.GetHiddenItems().Count;
        facade.UpdateText(found, total);
        facade.UpdateProgressBar(found, total);
    }
}
