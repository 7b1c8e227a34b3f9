namespace Code.Core.PvP;

/// <summary>Catches up.</summary>
public sealed class BotForceState(
    IBotStateMachine machine,
    RaceView race,
    BotForceState.Settings settings,
    BotDefaultState.Settings limits
) : BotState(race)
{
    protected override float GetTime() => Race.Pace.GetDelta() * Chance.Range(settings.Min, settings.Max);

    protected override void Found(int behind)
    {
        if (behind <= settings.Exit)
            machine.SetState<BotDefaultState>();
        else
            SearchOn();
    }

    protected override void ChangeWish(bool isTryWin, int behind)
    {
        if (isTryWin && behind >= limits.ToForwardForce)
            machine.SetState<BotForwardForceState>();
    }

    public sealed class Settings
    {
        /// <summary>How many times as long as the player it takes.</summary>
        public float Min = .5f,
            Max = .8f;

        /// <summary>It is near enough when the player leads by no more.</summary>
        public float Exit = 1;
    }
}
