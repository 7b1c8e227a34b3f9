namespace Code.Core.PvP;

/// <summary>The rival's countdown runs from the beginning of the scene until somebody wins.</summary>
public sealed class BotActivity(IBotTimerLife timer, IBotWinObserver botWin, IWinObserver winObserver)
    : IInitializable,
        ISceneLoadCompleted,
        IDisposable
{
    public void Initialize()
    {
        botWin.Win += End;
        winObserver.Win += End;
    }

    public void CompleteLoadScene() => timer.Start();

    public void Dispose()
    {
        botWin.Win -= End;
        winObserver.Win -= End;
    }

    void End()
    {
        Dispose();
        timer.Stop();
    }
}
