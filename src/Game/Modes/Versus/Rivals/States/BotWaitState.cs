namespace Code.Core.PvP;

/// <summary>Leads by so much that it lets the player come nearer.</summary>
public sealed class BotWaitState(
    IBotStateMachine machine,
    RaceView race,
    BotDefaultState.Settings limits,
    PlayerDeltaTracker.Settings pace
) : BotState(race)
{
    protected override float GetTime() => pace.MaxDelta;

    protected override void Found(int behind) => SearchOn();

    protected override void PlayerFound(int behind)
    {
        if (-behind < limits.ToWait)
            machine.SetState<BotDefaultState>();
    }
}
