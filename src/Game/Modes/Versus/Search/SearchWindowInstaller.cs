namespace Code.Core.PvP;

/// <summary>Composes the search. All is made at once, since the containers above this one end on the way.</summary>
sealed class SearchWindowInstaller(SearchWindowFacade facade, OpponentWindowFacade opponents) : InstallerBase
{
    [Inject]
    readonly PvPCoreConfig _config = null!;

    public override void InstallBindings()
    {
        Container.BindInterfaces<SearchWindow>().AsSingle().WithArguments(facade);
        Container.BindInterfaces<PvPGameProfile>().AsCached().WithArguments(facade.Player, _config.GetPlayerData());
        Container.BindInterfaces<PvPGameProfile>().AsCached().WithArguments(facade.Opponent, _config.GetOpponentData());
        Container.BindInterfaces<OpponentWindow>().AsSingle().WithArguments(opponents);
        Container.BindInterfaces<SearchWindowAnimator>().AsSingle().WithArguments(facade, opponents).Eager();
        Container.Install(new LateInitializeInstaller());
    }
}
