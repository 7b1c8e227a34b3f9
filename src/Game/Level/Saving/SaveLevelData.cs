namespace Code.Core;

/// <summary>Saves the levels of the journey: each find at once, and the win, which opens the next level.</summary>
public class SaveLevelData(IProgress progress, IPrefs prefs, MetaConfig metaConfig, CoreConfig order, PlaceRequest request)
    : ISaveProgress,
        IDisposable
{
    public void SaveItem(IPickableItem item)
    {
        progress.GetData(request.Level.ID).FindItem.Add(item.UniqueId.Id);
        progress.SaveProgress();
    }

    public void SaveLevel() => UpdateProgress();

    /// <summary>What was changed since the last save goes with the scene.</summary>
    public void Dispose() => progress.SaveProgress();

    protected virtual void UpdateProgress()
    {
        var record = progress.GetData(request.Level.ID);
        int next = request.Iter + 1;
        if (record.Loop < request.Loop)
        {
            metaConfig.SetCompleteAnimation(request.Iter);
            prefs.SetMetaIter(next);
        }
        SetCompleteCurrentLevel(record);
        progress.GetData(order.IterRounding(next))!.Unlock = true;
        progress.SetIter(Math.Max(progress.GetIter(), next));
        progress.SaveProgress();
    }

    protected void SetCompleteCurrentLevel(ProgressData record)
    {
        record.ErrorCount = record.HintCount = record.NotFreeHintCount = record.Life = 0;
        record.Time = record.EndTime = 0;
        record.ClearFinds();
        if (!request.IsAhead)
            (record.Complete, record.Loop) = (true, Math.Max(record.Loop, request.Loop));
    }
}
