namespace Code.UI.StageComplete;

sealed class StageCompleteInstaller(StageCompleteFacade facade) : InstallerBase
{
    /// <summary>A few coins in a hurry: the next stage waits.</summary>
    static readonly CoinCollectAnimator.Settings Quick = new()
    {
        StartPositionNoiseStrength = 90,
        StartDuration = .12f,
        WaitDelay = 0,
        MoveDuration = .3f,
        StartDelay = .15f,
    };

    [Inject]
    readonly CoinsRemoteData _coins = null!;

    public override void InstallBindings()
    {
        Container.BindInstance(facade);
        Container.BindInterfaces<StageCompleteWindow>().AsSingle();
        if (_coins.IsEnable)
        {
            Container.BindInstance(Quick);
            Container.BindInterfaces<CoinCollectAnimator>().AsSingle();
            Container.BindInterfaces<StageCompleteCoinStarter>().AsSingle();
        }
        if (AppHost.RemoteConfig.Get<bool>(Path.RemoteConfig.Keys.AutoClosePopups))
            Container.BindInterfaces<StageAutoCollect>().AsSingle();
    }
}
