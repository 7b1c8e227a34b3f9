namespace Code.Daily;

/// <summary>Tells the scene about the level of a day, which is called like the day.</summary>
public sealed class DailyLevelName(DailyRequest request, DailyConfig config, ILocalizationCulture localizationCulture)
    : IGameConfig
{
    public string GetId() => request.Level.ID;

    public string GetName()
    {
        var culture = localizationCulture.GetCulture();
        return request.Date.ToString(culture.DateTimeFormat.MonthDayPattern, culture);
    }

    public int GetLevelIter(string uid) => config.GetLevelIter(uid);
}
