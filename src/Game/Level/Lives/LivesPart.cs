using Keys = Code.Data.Path.RemoteConfig.Keys;

namespace Code.UI;

/// <summary>The hearts below the panel, and the rule that counts them, if the journey is played with lives.</summary>
public sealed class LivesPart(float x = 540) : HudPart
{
    /// <summary>The rule, as the configuration calls it.</summary>
    const string Life = "Life";

    LifeFacade _lives = null!;

    [Inject]
    readonly PlaceRequest _request = null!;

    public override void Build(GameUI hud)
    {
        var place = Place.Around(x, 206, 178, 72);
        var pill = hud.Object.Image(new Art.Stock(null), place);
        pill.Object.IsActive = false;
        _lives = pill.Object.Add<LifeFacade>(life =>
        {
            life.Pill = pill;
            life.Heart = pill.Object.Image(Art.Icons.Heart, Art.Stock.IconAt(place));
            life.Count = pill.Object.Label(Words.Plain(""), new Art.Stock(null).Inside(place), 44);
        });
    }

    public override void InstallBindings()
    {
        var config = AppHost.RemoteConfig;
        if (!_request.HasRule || config.Get<string>(Keys.RoamlyMode) != Life)
            return;
        Container.BindInstance(_lives);
        Container
            .BindInterfaces<LifeLogic>()
            .AsSingle()
            .WithArguments(
                new LifeLogic.Settings(
                    config.Get<int>(Keys.LifeCountAtCore),
                    config.Get<int>(Keys.AddLifeAtCore),
                    config.Get<int>(Keys.FreeLifeOffer)
                )
            );
    }
}
