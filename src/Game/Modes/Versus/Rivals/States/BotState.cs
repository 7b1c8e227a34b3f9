namespace Code.Core.PvP;

/// <summary>
/// What all states share: each begins with a countdown of its own, and hears of both scores and of the wish as long as it lasts.
/// </summary>
public abstract class BotState(IPlayerTracker player, IBotTracker bot, IBotWish wish, IBotTimer timer) : IBotState
{
    public virtual void Enter()
    {
        player.UpdateScore += OnPlayerScore;
        bot.UpdateScore += OnBotScore;
        wish.Update += OnWish;
        SearchOn();
    }

    public void Exit()
    {
        player.UpdateScore -= OnPlayerScore;
        bot.UpdateScore -= OnBotScore;
        wish.Update -= OnWish;
        timer.StopTime();
    }

    /// <summary>Seconds until the next find.</summary>
    protected abstract float GetTime();

    /// <summary>The rival has found something. Unless another state takes over, it must search on.</summary>
    /// <param name="behind">How many things the player has found more; below 0 the rival leads.</param>
    protected abstract void Found(int behind);

    protected virtual void PlayerFound(int behind) { }

    protected virtual void ChangeWish(bool isTryWin, int behind) { }

    protected void SearchOn() => timer.SetTime(GetTime());

    void OnPlayerScore(int score) => PlayerFound(score - bot.GetScore());

    void OnBotScore(int score) => Found(player.GetScore() - score);

    void OnWish(bool isTryWin) => ChangeWish(isTryWin, player.GetScore() - bot.GetScore());
}
