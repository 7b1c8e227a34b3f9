namespace Code.Difference;

/// <summary>Binds the interface of a level with differences.</summary>
sealed class DifferenceUIInstaller(
    DifferenceGameView gameView,
    DifferenceHeaderView headerView,
    DifferenceProgressView progressView
) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfacesAndSelf<DifferenceUI>().AsSingle().WithArguments(headerView, progressView, gameView);
        Container.BindInterfaces<DifferenceGameUI>().AsSingle().WithArguments(gameView);
        Container.BindInterfaces<LevelNumber>().AsSingle().WithArguments(headerView.Title);
    }
}
