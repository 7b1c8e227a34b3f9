namespace Code.Core.PvP;

/// <summary>Composes the tab.</summary>
sealed class PvPMetaTabInstaller(Button play, Button playAI, ProfileIconFacade icon) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfaces<ProfileIcon>().AsSingle().WithArguments(icon);
        Container.BindInterfaces<PvPMetaWindow>().AsSingle().WithArguments(play, playAI);
    }
}
