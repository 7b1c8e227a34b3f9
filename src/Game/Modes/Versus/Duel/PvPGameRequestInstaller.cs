namespace Code.Core.PvP;

/// <summary>Composes the window in which somebody asks for a duel.</summary>
sealed class PvPGameRequestInstaller(PvPGameIconFacade opponent, GameRequestFacade facade) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfaces<PvPOpponent>().AsSingle();
        Container.BindInterfaces<PvPOpponentGameProfile>().AsSingle().WithArguments(opponent);
        Container.BindInterfaces<GameRequestWindow>().AsSingle().WithArguments(facade);
    }
}
