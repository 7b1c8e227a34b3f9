namespace Code.UI.Passport;

/// <summary>The player's face at the upper left of the home screen, which opens the passport, if the game has profiles.</summary>
sealed class ProfileArea : InstallerBase
{
    readonly ProfileIconFacade? _icon;

    public ProfileArea(SceneObject on)
    {
        if (!AppHost.RemoteConfig.Get<bool>(Path.RemoteConfig.Keys.ProfileEnable))
            return;
        var place = Place.Around(98, 196, 124, 124);
        _icon = ProfileIconFacade.Build(on, place);
        var button = _icon.Object.Button(place);
        button.Object.Add<ProfileMenuButton>(menu => menu.Button = button);
    }

    public override void InstallBindings()
    {
        if (_icon == null)
            return;
        Container.BindInstance(_icon);
        Container.BindInterfaces<ProfileIcon>().AsSingle();
    }
}
