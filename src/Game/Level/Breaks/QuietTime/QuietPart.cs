namespace Code.Services.Advertising;

/// <summary>The way to quiet time, where breaks come by the clock and the player can push them back.</summary>
public sealed class QuietPart : HudPart
{
    Button _button = null!;

    public override void Build(GameUI hud) =>
        _button = hud.Object.Button(new Art.RoundButton { Icon = Art.Icons.Shield }, 998, 232, 108);

    public override void InstallBindings()
    {
        bool isWanted = AppHost.RemoteConfig.Get<string>(Path.RemoteConfig.Keys.AdsShowMode) == "stamina";
        _button.Object.IsActive = isWanted;
        if (isWanted)
            Container.BindInterfaces<QuietButton>().AsSingle().WithArguments(_button);
    }
}
