namespace Code.UI.Passport;

sealed class ProfileInstaller(ProfileWindowFacade facade, ProfileIconFacade icon) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInstance(facade);
        Container.BindInterfaces<ProfileWindow>().AsSingle();
        Container.BindInterfaces<ProfileBar>().AsSingle();
        Container.BindInterfaces<ProfileIcon>().AsSingle().WithArguments(icon);
        Container.BindInterfaces<ProfilePictureSelectHandler>().AsSingle();
        Container.BindInterfaces<ProfileFrameSelectHandler>().AsSingle();
        Container.BindInterfaces<ProfileAnalytic>().AsSingle();
        Container.Install<LateInitializeInstaller>();
    }
}
