namespace Code.Core.PvP;

/// <summary>Binds what leaves a lost match.</summary>
sealed class PvPLoseInstaller(Button leave) : InstallerBase
{
    public override void InstallBindings() => Container.BindInterfaces<PvPLoseObserve>().AsSingle().WithArguments(leave);
}
