namespace Code.Core.PvP;

/// <summary>Binds the rival. Who has won a match with as many things meets one who plays alike.</summary>
public sealed class BotInstaller(BotGameFacade facade) : InstallerBase
{
    /// <summary>Under this key the developer's console keeps the name of the rival that it wants.</summary>
    public const string Choice = "pvp_bot";

    [Inject]
    readonly Prefs _prefs = null!;

    public override void InstallBindings()
    {
        Container.BindInterfacesAndSelf<MatchClock>().AsSingle();
        Container.BindInterfaces<BotTracker>().AsSingle();
        Container.BindInterfaces<BotTimer>().AsSingle();
        Container.BindInterfaces<BotWinObserver>().AsSingle();
        Container.BindInterfaces<BotWinAnimator>().AsSingle();
        Container.BindInterfaces<BotActivity>().AsSingle();
        Container.BindInterfaces<PlayerDeltaTracker>().AsSingle();
        Container.BindInterfaces<PlayerTracker>().AsSingle();
        Container.BindInterfaces<BotWindow>().AsSingle().WithArguments(facade);
        BindRival(MatchSize.Read());
        Container.BindInterfaces<BotWish>().AsSingle();
        Container.BindInterfaces<PvPGameStatsTracker>().AsSingle();
    }

    void BindRival(int items)
    {
        string choice = App.Current.Store.GetText(Choice);
        if (choice == nameof(BotType.V_2))
            BindStates();
        else if (choice == nameof(BotType.V_1) || _prefs.GetPvPGameStats().Find(items) == null)
        {
            Log.Info("bot v 1");
            Container.BindInterfaces<Bot>().AsSingle().WithArguments(items);
        }
        else
        {
            Log.Info("bot v 3");
            Container.BindInterfaces<MimicBot>().AsSingle();
        }
    }

    void BindStates()
    {
        Log.Info("bot v 2");
        Container.BindInterfaces<BotStateMachine>().AsSingle();
        Container.Bind<RaceView>().AsSingle();
        Container.Bind<BotDefaultState>().AsSingle();
        Container.Bind<BotForwardForceState>().AsSingle();
        Container.Bind<BotForceState>().AsSingle();
        Container.Bind<BotWaitState>().AsSingle();
    }
}
