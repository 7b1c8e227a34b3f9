namespace Code.Tutorial;

/// <summary>
/// Saves what is found in the first picture. Whoever has found everything knows how to play, whatever the guide still had to say.
/// </summary>
public sealed class TutorialSaveLevelData(IProgress progress, ILevel level, ITutorialStateEditor tutorial)
    : ISaveProgress,
        IDisposable
{
    public void SaveItem(IPickableItem item)
    {
        progress.GetData(level.GetID()).FindItem.Add(item.UniqueId.Id);
        progress.SaveProgress();
    }

    public void SaveLevel()
    {
        tutorial.MarkAsComplete();
        var record = progress.GetData(level.GetID());
        record.ErrorCount = record.HintCount = record.NotFreeHintCount = 0;
        record.Time = 0;
        record.Complete = true;
        record.FindItem.Clear();
        progress.SaveProgress();
    }

    public void Dispose() => progress.SaveProgress();
}
