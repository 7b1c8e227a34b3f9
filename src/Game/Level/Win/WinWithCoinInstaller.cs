namespace Code.Installer;

/// <summary>Binds a win window that pays coins, if there are any in the game.</summary>
/// <param name="income">Under which the configuration says how many.</param>
public sealed class WinWithCoinInstaller(WinUIFacade facade, WinWithCoinFacade coins, string income) : WinInstaller(facade)
{
    [Inject]
    readonly CoinsRemoteData _coins = null!;

    protected override void BindCloseObserver()
    {
        if (!_coins.IsEnable)
        {
            base.BindCloseObserver();
            return;
        }
        Container.BindInterfaces<CoinCollectAnimator>().AsSingle();
        Container.BindInterfaces<WinWithCoinStarter>().AsSingle().WithArguments(Facade, coins, income);
    }
}
