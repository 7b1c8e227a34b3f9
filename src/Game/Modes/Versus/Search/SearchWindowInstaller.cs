using Code.Services.LateInitializeService;

namespace Code.Core.PvP;

/// <summary>Composes the search. What it needs for the whole way is made at once: its container's parents end on the way.</summary>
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
