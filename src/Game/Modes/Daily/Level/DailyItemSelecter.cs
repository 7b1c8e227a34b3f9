using Code.Tutorial;

namespace Code.Daily;

/// <summary>
/// Shows the first thing of a player's first daily picture. Until it is found, there are no buttons and the clock stands.
/// </summary>
/// <param name="hasLimit">Whether there is a clock, which calls it when the introduction has been read.</param>
public sealed class DailyItemSelecter(
    IItemSelecter selecter,
    ILevel level,
    ICameraMover mover,
    Camera camera,
    GameUI hud,
    Prefs prefs,
    bool hasLimit
) : ILateInitializable, IStartGame
{
    const string Words = "tutorial_daily_select",
        WordsWithClock = "tutorial_daily_select_clock";

    public void LateInitialize() => hud.Withdraw();

    public void StartGame()
    {
        if (!hasLimit)
            Play(static () => { });
    }

    /// <param name="then">What follows the find.</param>
    public void Play(Action then)
    {
        float size = camera.OrthographicSize;
        if (level.GetHiddenItems().GetNearItem(camera.Transform.Position) is { } first)
            selecter.Play(first, Complete, hasLimit ? WordsWithClock : Words);
        else
            Complete();

        void Complete()
        {
            prefs.CompleteDailyCollectTutor();
            hud.Setup();
            mover.StepBack(camera, size);
            then();
        }
    }
}
