namespace Code.Difference;

/// <summary>Binds the rules of a level with differences. They begin, and hear of each other's events, in this order.</summary>
sealed class DifferenceInstaller(Camera camera, DifferenceHealthView healthView) : InstallerBase
{
    [Inject]
    readonly DifferenceRequest _request = null!;

    [Inject]
    readonly DifferenceConfig _config = null!;

    public override void InstallBindings()
    {
        _config.SetLevel(_request.Level);
        // Other modes may have said for the whole run what they play.
        Container.Bind<IGameConfig>().FromInstance(_config);
        Container.BindInterfaces<Game>().AsSingle();
        Container.BindInterfaces<DifferenceCoreLoader>().AsSingle();
        Container.BindInterfaces<DifferenceRenderController>().AsSingle().WithArguments(camera);
        Container.BindInterfaces<DifferenceCameraController>().AsSingle().WithArguments(camera);
        Container.BindInterfaces<DifferenceClickHandler>().AsSingle().WithArguments(camera);
        Container
            .BindInterfaces<DifferenceItemsController>()
            .AsSingle()
            .WithArguments(Math.Max(0, AppHost.RemoteConfig.Get<int>(Path.RemoteConfig.Keys.DifferenceNumberOfItems)));
        Container.BindInterfaces<DifferenceWinDetector>().AsSingle();
        Container.BindInterfaces<DifferenceWinPresenter>().AsSingle();
        Container.BindInterfaces<DifferenceHealth>().AsSingle().WithArguments(healthView);
        Container.BindInterfaces<DifferenceItemSelector>().AsSingle();
        Container.BindInterfaces<DifferenceSaver>().AsSingle();
        Container.BindInterfaces<DifferenceHint>().AsSingle();
        Container.BindInterfacesAndSelf<DifferenceFocusHint>().AsSingle();
        Container.BindInterfaces<DifferenceErrorHandler>().AsSingle().WithArguments(camera);
        Container.BindInterfaces<DifferenceCameraAnimator>().AsSingle().WithArguments(camera);
        Container.BindInterfaces<DifferenceAds>().AsSingle();
        Container.BindInterfaces<DifferenceAnalytic>().AsSingle();
        Container.BindInterfaces<AdsOnWin>().AsSingle();
    }
}
