namespace Code.Services.CurtainEventsService;

/// <summary>For scenes with an <see cref="IBeforeCurtainShown"/>.</summary>
public sealed class CurtainEventsInstaller : InstallerBase
{
    public override void InstallBindings() => Container.BindInterfaces<CurtainEventsNotifier>().AsSingle();
}
