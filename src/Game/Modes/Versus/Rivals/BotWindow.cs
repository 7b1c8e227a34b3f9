namespace Code.Core.PvP;

/// <summary>
/// Writes what the rival has found. It may have searched on behind a lost connection, but there is not more than everything.
/// </summary>
public sealed class BotWindow(IBotTracker bot, ILevel level, BotGameFacade facade) : IInitializable, IDisposable
{
    public void Initialize()
    {
        bot.UpdateScore += Show;
        Show(bot.GetScore());
    }

    public void Dispose() => bot.UpdateScore -= Show;

    void Show(int score) => facade.Show(Math.Min(score, level.GetAllItem().Count));
}
