namespace Code.UI;

/// <summary>
/// Has no views: it binds who asks for a rating in the middle of a level, if that is where the configuration wants it.
/// </summary>
public sealed class RatePart : HudPart
{
    [Inject]
    readonly Prefs _prefs = null!;

    public override void Build(GameUI hud) { }

    public override void InstallBindings()
    {
        var config = AppHost.RemoteConfig;
        bool isHere = config.Get<string>(Path.RemoteConfig.Keys.ReviewPlacement) == Path.RemoteConfig.ReviewPlacement.AfterGroup;
        if (isHere && !_prefs.WasRateUsShown())
            Container.BindInterfaces<GameRateUsDemonstrator>().AsSingle();
    }
}
