namespace Code.UI.DailyReward;

/// <summary>Binds the window. Days and track come first: the window asks what is chosen or waits.</summary>
sealed class DailyRewardInstaller(DailyRewardFacade facade) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInstance(facade);
        Container.Bind<Present>().AsSingle();
        Container.BindInterfaces<DailyRewardElements>().AsSingle();
        Container.BindInterfaces<DailyRewardSave>().AsSingle();
        Container.BindInstance(CommonRemoteData.Read().RewardData);
        Container.BindInterfaces<DailyRewardGift>().AsSingle();
        Container.BindInterfaces<DailyRewardWindow>().AsSingle();
    }
}
