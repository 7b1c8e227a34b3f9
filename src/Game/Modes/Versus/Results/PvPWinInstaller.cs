namespace Code.Core.PvP;

/// <summary>Binds who has played, and how it has ended.</summary>
/// <param name="isWin">Whose face wears the crown.</param>
sealed class PvPWinInstaller(PvPGameIconFacade winner, PvPPlayerScoreFacade playerScore, BotGameFacade botScore, bool isWin)
    : InstallerBase
{
    [Inject]
    readonly PvPCoreConfig _match = null!;

    public override void InstallBindings()
    {
        var profile = isWin ? _match.GetPlayerData() : _match.GetOpponentData();
        Container.BindInterfaces<PvPGameProfile>().AsSingle().WithArguments(winner, profile);
        Container.BindInterfaces<PvPPlayerScore>().AsSingle().WithArguments(playerScore);
        Container.BindInterfaces<BotWindow>().AsSingle().WithArguments(botScore);
    }
}
