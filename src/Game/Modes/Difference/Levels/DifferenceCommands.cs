namespace Code.Difference;

/// <summary>Opens levels with differences from the console.</summary>
sealed class DifferenceCommands : ConsoleCommands
{
    [Command("load difference")]
    public void LoadDifference(string uid)
    {
        if (Get<DifferenceConfig>().GetLevelByUID(uid) is { } level)
            Get<ISceneLoader>().Load(new DifferenceRequest(level)).Forget();
        else
            Log.Warning($"There is no level with differences '{uid}'.");
    }
}
