namespace Code.Installer;

/// <summary>
/// The services that need nothing but the engine, and the steps that bring all others. The order of the rows is that in which
/// they are initialized.
/// </summary>
public sealed class ProjectInstaller(BootScreen screen, GameModes modes) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfaces<AppStartupHandler>().AsSingle();
        Container.BindInstance(modes);
        Container.BindInstance(screen);
        Container.Bind<ContextParentsSetuper>().AsSingle();
        Container.BindInterfaces<BootstrapPipeline>().AsSingle().WithArguments(Steps());
        Container.BindInterfaces<InitializationProgressBar>().AsSingle();
        Container.BindInterfaces<EngineConnectivityService>().AsSingle();
        Container.BindInterfaces<StorageInfo>().AsSingle();
        Container.BindInterfacesAndSelf<Prefs>().AsSingle();
        BindWorldRoot();
        Container.BindInterfaces<ApplicationFocus>().AsSingle();
        Container.BindInterfaces<SafeArea>().AsSingle();
        Container.BindInterfaces<Vibro>().AsSingle();
        Container.BindInterfaces<Consumables>().AsSingle();
        Container.BindInterfaces<AppStartupStatistics>().AsSingle();
        Container.BindInterfaces<PostprocessingController>().AsSingle();
    }

    static BootstrapPipelineDescriptor Steps() =>
        new BootstrapPipelineDescriptor()
            .AddStep<AppHostInitializationStep>()
            .AddInstallerStep<PostAppHostInstaller>()
            .AddStep<GlobalUIInitializationStep>()
            .AddInstallerStep<PostAddressablesInstaller>()
            .AddStep<ContentDataLoadingStep>()
            .AddInstallerStep<PostContentInstaller>()
            .AddStep<LoadFirstSceneStep>();

    /// <summary>
    /// What lives in the world through all scenes: the curtain, and whoever runs the routines of plain objects.
    /// </summary>
    void BindWorldRoot()
    {
        var root = new SceneObject("world_root");
        App.Current.World.Scenes.Keep(root);
        Container.Bind<SceneObject>().FromInstance(root).WithId("world_root");
        Container.BindInstance(CurtainTemplate.Template.Create(root.Transform).Get<LoaderCurtainAnimator>()!);
        Container.Bind<ICoroutineRunner>().FromInstance(root.Add<CoroutineRunner>());
    }
}
