namespace Code.Data;

/// <summary>
/// Keeps the order of levels that the player is in the middle of, and fits it to the configured one when that has changed.
/// </summary>
public sealed class ProgressionUpdater(IProgress progress, IPrefs prefs, ICoreProgressionInfo info) : IInitializable
{
    public void Initialize()
    {
        var configured = info.Progression.Select(level => level.UID).ToList();
        if (Load() is not { } stored)
            Save(configured);
        else if (stored.OriginalProgression.SequenceEqual(configured))
            info.SetProgression(stored.Progression);
        else
            Merge(stored, configured);
        progress.GetData(info.GetLevel(progress.GetIter()).ID).Unlock = true;
        progress.SaveProgress();
    }

    /// <summary>Nothing for a new player. A damaged order is most likely the configured one.</summary>
    ProgressionPersistentData? Load()
    {
        if (!prefs.HasProgression())
            return progress.GetIter() > 0 ? OldProgression.Create() : null;
        var stored = SavedRecord.Read<ProgressionPersistentData>("progression", prefs.GetProgression());
        if (stored?.OriginalProgression.Count == 0)
            stored.OriginalProgression = stored.Progression;
        if (stored?.ProgressionIds.Count == 0)
            stored.ProgressionIds = stored.Progression;
        return stored;
    }

    void Merge(ProgressionPersistentData stored, List<string> configured)
    {
        var merge = new ProgressionMerge(progress, info, stored, progress.GetIter());
        info.SetProgression(merge.Merged);
        FitRecords(merge.Iter);
        prefs.SetMetaIter(merge.Iter);
        progress.SetIter(merge.Iter);
        progress.SaveProgress();
        Save(configured);
    }

    /// <summary>All levels before the current one are won in this pass, those after it are still to come.</summary>
    void FitRecords(int iter)
    {
        var order = info.Progression;
        var (loop, place) = Math.DivRem(iter, order.Count);
        for (int i = 0; i < order.Count; i++)
        {
            if (i < place)
            {
                var won = progress.GetData(order[i].ID);
                (won.Complete, won.Unlock, won.Loop) = (true, true, loop + 1);
            }
            else if (progress.TryGetData(order[i].ID, out var record))
            {
                record.Loop = Math.Clamp(record.Loop, 0, loop);
                if (i == place || record.Loop > 0)
                    continue;
                (record.Complete, record.Unlock) = (false, false);
                record.FindItem.Clear();
            }
        }
    }

    void Save(List<string> configured) =>
        prefs.SetProgression(
            Json.Write(
                new ProgressionPersistentData
                {
                    Progression = [.. info.Progression.Select(level => level.UID)],
                    ProgressionIds = [.. info.Progression.Select(level => level.ID)],
                    OriginalProgression = configured,
                }
            )
        );
}
