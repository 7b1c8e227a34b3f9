namespace Code.Core.PvP;

/// <summary>Tries to win: it finds things as fast as it can until it leads.</summary>
public sealed class BotForwardForceState(
    IBotStateMachine machine,
    RaceView race,
    BotForwardForceState.Settings settings,
    BotDefaultState.Settings limits
) : BotState(race)
{
    /// <summary>The lead that is enough this time.</summary>
    int _exit;

    public override void Enter()
    {
        _exit = Chance.Range(settings.MinExit, settings.MaxExit + 1);
        base.Enter();
    }

    protected override float GetTime() => settings.Min + Chance.Range(0, Race.Pace.GetLastDelta() * .5f);

    protected override void Found(int behind)
    {
        if (-behind >= _exit)
            machine.SetState<BotDefaultState>();
        else
            SearchOn();
    }

    protected override void ChangeWish(bool isTryWin, int behind)
    {
        if (isTryWin)
            return;
        if (behind >= limits.ToForce)
            machine.SetState<BotForceState>();
        else
            machine.SetState<BotDefaultState>();
    }

    public sealed class Settings
    {
        /// <summary>Seconds that each find takes at least.</summary>
        public float Min = 5;

        /// <summary>Between these is the lead with which it is content.</summary>
        public int MinExit = 1,
            MaxExit = 3;
    }
}
