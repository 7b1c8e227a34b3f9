namespace Code.Modes.Stages;

/// <summary>Lets the passage from one stage to the next change what can be found.</summary>
public interface IGamePartLogicEditor
{
    /// <summary>Brings out the things and the cells of the present stage.</summary>
    void SetCurrentStage();

    /// <summary>The stage with this index is done. The last one wins the level.</summary>
    void StageUpgraded(int stage);
}

public interface IGamePartWinObserver : IWinObserver;

/// <summary>
/// Knows which things can be found: those of the present stage, with a cell for each of their kinds. A stage is paid at once, so
/// that its coins are saved together with its last find; the window only shows them.
/// </summary>
public sealed class GamePartLogic(
    IGamePartStageAdvance stage,
    IProgress progress,
    ISaveProgress saveProgress,
    IScrollBar scrollBar,
    ScrollBarFacade tray,
    IItems items,
    ILevel level,
    ICoinsHandler coins,
    PlaceRequest request
) : IPostPlay, IGamePartWinObserver, IGamePartLogicEditor, IStageIncome
{
    bool _isPaid;

    public event Action? Win;

    public bool IsCompleted { get; private set; }

    List<string> Found => progress.GetData(request.ID).FindItem;

    public void PostPlay() => SetCurrentStage();

    public void SetCurrentStage()
    {
        foreach (var cell in scrollBar.Items.Values)
            cell.GetTransform().Object.IsActive = false;
        foreach (var item in level.GetHiddenItems())
            item.Deactivate();
        level.GetHiddenItems().Clear();
        int first = stage.Stages.Take(stage.CurrentIter).Sum(before => before.PackCount);
        var kinds = scrollBar.Items.Skip(first).Take(stage.CurrentStage.PackCount).ToArray();
        foreach (var (kind, cell) in kinds)
            BringOut(kind, cell);
        tray.FitSpacing(kinds.Length);
        level.Later = level.GetAllItem().Count - Found.Count - level.GetHiddenItems().Count;
        stage.ItemPicked(null);
    }

    public void StageUpgraded(int done)
    {
        if (done + 1 < stage.Stages.Length)
        {
            coins.AddCoins(StageCompleteCoinStarter.CoinIncomeID, HintPrice.Free);
            _isPaid = true;
            return;
        }
        IsCompleted = true;
        saveProgress.SaveLevel();
        Win?.Invoke();
    }

    public bool TakePaid()
    {
        bool was = _isPaid;
        _isPaid = false;
        return was;
    }

    /// <summary>From now on its kind counts as many as the stage asks for; what was found of it stays found.</summary>
    void BringOut(string kind, IItemUI cell)
    {
        var count = items.Instance[kind];
        int wanted = stage.CurrentStage.ItemCount;
        (count.Hidden, count.Total) = (count.Hidden + wanted - count.Total, wanted);
        cell.GetTransform().Object.IsActive = true;
        cell.UpdateText(count.Total, count.Hidden);
        if (count.Hidden <= 0)
            cell.SetupCompleteState();
        else
            Hide(kind, wanted);
    }

    void Hide(string kind, int count)
    {
        foreach (var item in level.GetAllItem().OfType<IPickableItem>().Where(item => item.Type == kind).Take(count))
            if (!Found.Contains(item.UniqueId.Id))
            {
                item.Activate();
                level.GetHiddenItems().Add(item);
            }
    }
}
