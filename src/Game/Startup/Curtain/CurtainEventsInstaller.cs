namespace Code.Services.CurtainEventsService;

/// <summary>For scenes with an <see cref="IBeforeCurtainShown"/>.</summary>
public sealed class CurtainEventsInstaller : Installer
{
    public override void InstallBindings() => Container.BindInterfaces<CurtainEventsNotifier>().AsSingle();
}
