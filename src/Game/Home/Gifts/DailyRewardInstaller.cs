namespace Code.UI.DailyReward;

/// <summary>Binds the window. The days come first: the window asks which of them is chosen.</summary>
sealed class DailyRewardInstaller(DailyRewardFacade facade) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInstance(facade);
        Container.Bind<Present>().AsSingle();
        Container.BindInterfaces<DailyRewardElements>().AsSingle();
        Container.BindInterfaces<DailyRewardSave>().AsSingle();
        Container.BindInterfaces<DailyRewardWindow>().AsSingle();
        Container.BindInstance(CommonRemoteData.Read().RewardData);
        Container.BindInterfaces<DailyRewardGift>().AsSingle();
    }
}
