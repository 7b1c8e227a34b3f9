namespace Code.Challenges;

/// <summary>Opens challenges from the console, also those that are not offered.</summary>
sealed class ChallengeCommands : ConsoleCommands
{
    [Command("load challenge", "Mode", Closes = true)]
    public void LoadChallenge(string uid)
    {
        var config = Get<ChallengeConfig>();
        if (config.GetLevelByUID(uid) is { } level)
            Get<ISceneLoader>().Load(config.At(level)).Forget();
        else
            Log.Warning($"There is no challenge '{uid}'.");
    }
}
