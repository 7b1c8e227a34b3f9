namespace Code.Core.PvP;

/// <summary>Goes along at the player's pace.</summary>
public sealed class BotDefaultState(IBotStateMachine machine, RaceView race, BotDefaultState.Settings settings) : BotState(race)
{
    protected override float GetTime() => Race.Pace.GetDelta() * Chance.Range(settings.Min, settings.Max);

    protected override void PlayerFound(int behind)
    {
        if (Race.Wish.IsTryWin && behind >= settings.ToForwardForce)
            machine.SetState<BotForwardForceState>();
        else if (behind >= settings.ToForce)
            machine.SetState<BotForceState>();
    }

    protected override void Found(int behind)
    {
        if (-behind < settings.ToWait)
            SearchOn();
        else
            machine.SetState<BotWaitState>();
    }

    protected override void ChangeWish(bool isTryWin, int behind)
    {
        if (isTryWin && behind >= settings.ToForwardForce)
            machine.SetState<BotForwardForceState>();
    }

    public sealed class Settings
    {
        /// <summary>
        /// How many times as long as the player it takes. The last things cost the player much more than those before.
        /// </summary>
        public float Min = 1.6f,
            Max = 2.6f;

        /// <summary>
        /// The player's lead with which it begins to catch up, and that with which it tries to win, if it wants to.
        /// </summary>
        public int ToForce = 3,
            ToForwardForce = 2;

        /// <summary>Its own lead with which it begins to wait.</summary>
        public int ToWait = 4;
    }
}
