namespace Code.UI.Spin;

sealed class SpinInstaller(SpinFacade facade) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInstance(facade);
        Container.BindInstance(new SpinLogic.Settings());
        Container.BindInstance<IReadOnlyList<SpinItem>>(CommonRemoteData.Read().SpinItems.Take(SpinLogic.Sectors).ToArray());
        Container.Bind<Present>().AsSingle();
        Container.BindInterfaces<SpinWindow>().AsSingle();
        Container.BindInterfaces<SpinLogic>().AsSingle();
    }
}

sealed class SpinRewardGiverInstaller(SpinRewardGiverFacade facade) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.Bind<Present>().AsSingle();
        Container.BindInterfaces<SpinRewardGiver>().AsSingle().WithArguments(facade);
    }
}
