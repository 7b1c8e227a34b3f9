using Code.Core.Generation;
using Code.Core.PvP;
using Code.Services.SceneLoadService;
using Code.Utility;

namespace Code.Modes.Versus;

/// <summary>Starts matches from the console, and decides how they go.</summary>
sealed class VersusCommands : ConsoleCommands
{
    [Command("PvP", "Core", Closes = true)]
    public void PvPLevel()
    {
        var level = Get<IGenerateLevelAssetProvider>().GetLevelData(0);
        Get<PvPCoreConfig>().SetLevelData(level, new(), new(), withAI: true);
        Get<ISceneLoader>().Load(new VersusRequest(level)).Forget();
    }

    [Command("PvP lose", "Core", Closes = true)]
    public void PvPLevelLose()
    {
        if (GetContainer().TryResolve<IBotTrackerEditor>() is { } rival)
            rival.IncreaseScore(60);
        else
            Log.Warning("Nobody can lose outside of a match.");
    }

    /// <summary>For the next matches.</summary>
    [Command("Change Bot", "PvP", "Use in META")]
    public void ChangeBotLogic(BotType type) => App.Current.Store.Set(BotInstaller.Choice, type.ToString());
}
