namespace Code.Core.PvP;

/// <summary>What there is of matches as long as the game runs.</summary>
sealed class PvPRunInstaller : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfacesAndSelf<PvPCoreConfig>().Except<IGameConfig>().AsSingle();
        var ahead =
            AppHost.RemoteConfig.Get<GenerateLevelsDownloader.Settings>(Path.RemoteConfig.Keys.GeneratePreloadSettings) ?? new();
        Container.BindInterfaces<GenerateLevelAssetProvider>().AsSingle().WithArguments(ahead.PreloadLevelsCount);
        Container.BindInterfacesAndSelf<MatchPreparation>().AsSingle();
        Container.BindInterfaces<PvPLocationTracker>().AsSingle().WithArguments(new PvPLocationTracker.Settings());
        Container.BindInterfaces<FlagProvider>().AsSingle().WithArguments(new FlagProvider.Settings());
        Container.Install<SearchWindowData>();
    }
}
