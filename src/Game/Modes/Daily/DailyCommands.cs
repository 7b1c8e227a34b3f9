namespace Code.Modes.Daily;

/// <summary>Opens any level of the calendar from the console, as if it were today's.</summary>
sealed class DailyCommands : ConsoleCommands
{
    [Command("load daily", "Mode", Closes = true)]
    public void LoadDaily(string id)
    {
        var config = Get<DailyConfig>();
        if (config.Progression.FirstOrDefault(level => level.UID == id) is { } level)
            Get<ISceneLoader>()
                .Load(new DailyRequest(DailyMode.Mode, level, DailyConfig.Today) { Number = config.GetLevelIter(id) })
                .Forget();
        else
            Log.Warning($"There is no daily picture '{id}'.");
    }
}
