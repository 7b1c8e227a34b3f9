using Code.Daily;
using Code.Data;
using Code.Logic;
using Code.Menu;

namespace Code.Core;

/// <summary>Saves the levels of the journey: each find at once, and the win, which opens the next level.</summary>
/// <param name="isCompleteAnimation">Whether the home screen celebrates the first win in each pass through the order.</param>
public class SaveLevelData(
    ILevel level,
    IProgress progress,
    IPrefs prefs,
    MetaConfig metaConfig,
    CoreConfig coreConfig,
    bool isCompleteAnimation
) : ISaveProgress, IDisposable
{
    public void SaveItem(IPickableItem item)
    {
        var all = level.GetAllItem();
        all[all.IndexOf(item)] = null;
        level.GetHiddenItems().Remove(item);
        progress.GetData(level.GetID()).FindItem.Add(item.UniqueId.Id);
        progress.SaveProgress();
    }

    public void SaveLevel() => UpdateProgress();

    /// <summary>What was changed since the last save goes with the scene.</summary>
    public void Dispose() => progress.SaveProgress();

    protected virtual void UpdateProgress()
    {
        var record = progress.GetData(coreConfig.GetCurrent().ID);
        int next = coreConfig.GetIter() + 1;
        if (isCompleteAnimation && record.Loop < coreConfig.CalculateLoop())
        {
            metaConfig.SetCompleteAnimation(coreConfig.GetIter());
            prefs.SetMetaIter(next);
        }
        SetCompleteCurrentLevel(record);
        progress.GetData(coreConfig.IterRounding(next))!.Unlock = true;
        progress.SetIter(Math.Max(progress.GetIter(), next));
        progress.SaveProgress();
    }

    protected void SetCompleteCurrentLevel(ProgressData record)
    {
        record.ErrorCount = record.HintCount = record.NotFreeHintCount = record.Life = 0;
        record.Time = record.EndTime = 0;
        record.Complete = true;
        record.Loop = Math.Max(record.Loop, coreConfig.CalculateLoop());
        record.FindItem.Clear();
    }
}
