using Code.Core.Timer;
using Keys = Code.Data.Path.RemoteConfig.Keys;

namespace Code.UI;

/// <summary>A clock below the panel, and the rule that lets it run down, if the journey is played against time.</summary>
public sealed class ClockPart(float top = 188) : HudPart
{
    /// <summary>The rule, as the configuration calls it.</summary>
    const string Time = "Time";

    TimerFacade _clock = null!;

    [Inject]
    readonly PlaceRequest _request = null!;

    public override void Build(GameUI hud)
    {
        Place box = (310, top, 460, 72);
        var pill = hud.Object.Image(new Art.Stock(null), box);
        pill.Object.IsActive = false;
        _clock = pill.Object.Add<TimerFacade>(facade =>
        {
            facade.Pill = pill;
            facade.Clock = pill.Object.Clock((box.Left + 68, box.Top + 14, 374, 42), Art.Stock.IconAt(box));
        });
    }

    public override void InstallBindings()
    {
        var config = AppHost.RemoteConfig;
        if (!_request.HasRule || config.Get<string>(Keys.RoamlyMode) != Time)
            return;
        Container.BindInstance(_clock);
        Container.BindInterfaces<Code.Core.Timer.Timer>().AsSingle();
        Container
            .BindInterfaces<TimerLogic>()
            .AsSingle()
            .WithArguments(
                new TimerLogic.Settings(config.Get<int>(Keys.AddTimeAtCore), config.Get<int>(Keys.RemoveTimeAtMistake))
            );
    }
}
