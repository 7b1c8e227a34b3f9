namespace Code.Daily;

/// <summary>Ticks the day off. Finds are not saved: a picture that is left begins anew.</summary>
public sealed class DailySaveLevelData(IDailyProgress progress, DailyRequest request, MetaConfig meta) : ISaveProgress
{
    public void SaveItem(IPickableItem item) { }

    public void SaveLevel()
    {
        meta.GetCalendar().Save = default;
        progress.GetLevel(request.Date).Complete = true;
        progress.SaveProgress();
    }
}
