using Code.Airplane;

namespace Code.Core.PvP;

/// <summary>What leads from the home screen into a match.</summary>
sealed class PvPMetaInstaller : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfaces<PvPProfileProvider>().AsSingle().WithArguments(new PvPProfileProvider.Settings());
        Container
            .BindInterfaces<PvPLevelLoader>()
            .AsSingle()
            .WithArguments(AppHost.RemoteConfig.Get<string>(Path.RemoteConfig.Keys.PvPEnterPrice) ?? "");
        if (StartWindows.Read().Find(Window.PvPGameRequest) is { } rules)
            Container.BindInterfaces<PvPGameRequest>().AsSingle().WithArguments(rules, new PvPGameRequest.Settings());
    }
}
