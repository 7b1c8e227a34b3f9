namespace Code.Core.PvP;

/// <summary>Writes what the rival has found.</summary>
public sealed class BotWindow(IBotTracker bot, BotGameFacade facade) : IInitializable, IDisposable
{
    public void Initialize()
    {
        bot.UpdateScore += facade.Show;
        facade.Show(bot.GetScore());
    }

    public void Dispose() => bot.UpdateScore -= facade.Show;
}
