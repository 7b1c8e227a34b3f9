namespace Code.Modes.Versus;

/// <summary>Starts matches from the console, and decides how they go.</summary>
sealed class VersusCommands : ConsoleCommands
{
    [Command("PvP", "Core", Closes = true)]
    public void PvPLevel() =>
        With<IPvPLevelLoader>(
            "A match begins at home.",
            loader => loader.StartLevel(null, skipSearch: false, withAI: false, null)
        );

    /// <summary>The same: there is no other kind of match.</summary>
    [Command("Generate", "Core", Closes = true)]
    public void GenerateLevel() => PvPLevel();

    [Command("PvP lose", "Core", Closes = true)]
    public void PvPLevelLose() =>
        With<IBotTrackerEditor>("Nobody can lose outside of a match.", rival => rival.IncreaseScore(60));

    /// <summary>For the next matches.</summary>
    [Command("Change Bot", "PvP", "Use in META")]
    public void ChangeBotLogic(BotType type) => App.Current.Store.Set(BotInstaller.Choice, type.ToString());

    static void With<T>(string otherwise, Action<T> act)
        where T : class
    {
        if (GetContainer().TryResolve<T>() is { } part)
            act(part);
        else
            Log.Warning(otherwise);
    }
}
