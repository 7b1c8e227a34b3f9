namespace Code.Core.PvP;

/// <summary>
/// What all states share: each begins with a countdown of its own, and hears of both scores and of the wish as long as it lasts.
/// </summary>
public abstract class BotState(RaceView race) : IBotState
{
    protected RaceView Race => race;

    public virtual void Enter()
    {
        race.Player.UpdateScore += OnPlayerScore;
        race.Bot.UpdateScore += OnBotScore;
        race.Wish.Update += OnWish;
        SearchOn();
    }

    public void Exit()
    {
        race.Player.UpdateScore -= OnPlayerScore;
        race.Bot.UpdateScore -= OnBotScore;
        race.Wish.Update -= OnWish;
        race.Timer.StopTime();
    }

    /// <summary>Seconds until the next find.</summary>
    protected abstract float GetTime();

    /// <summary>The rival has found something. Unless another state takes over, it must search on.</summary>
    /// <param name="behind">How many things the player has found more; below 0 the rival leads.</param>
    protected abstract void Found(int behind);

    protected virtual void PlayerFound(int behind) { }

    protected virtual void ChangeWish(bool isTryWin, int behind) { }

    protected void SearchOn() => race.Timer.SetTime(GetTime());

    void OnPlayerScore(int score) => PlayerFound(score - race.Bot.GetScore());

    void OnBotScore(int score) => Found(race.Player.GetScore() - score);

    void OnWish(bool isTryWin) => ChangeWish(isTryWin, race.Player.GetScore() - race.Bot.GetScore());
}
