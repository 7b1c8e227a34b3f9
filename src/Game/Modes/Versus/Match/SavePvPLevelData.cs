namespace Code.Core.PvP;

/// <summary>Counts won and lost matches. What was found is forgotten: nobody goes on with a match later.</summary>
public sealed class SavePvPLevelData(IBotWinObserver botWin, IPrefs prefs) : ISaveProgress, IInitializable, IDisposable
{
    public void Initialize() => botWin.Win += CountLoss;

    public void Dispose() => botWin.Win -= CountLoss;

    public void SaveItem(IPickableItem item) { }

    public void SaveLevel() => Change(static progress => progress.Win++);

    void CountLoss() => Change(static progress => progress.Lose++);

    void Change(Action<PvPProgressData> change)
    {
        var progress = prefs.GetPvPProgress();
        change(progress);
        prefs.SetPvPProgress(progress);
    }
}
