namespace Code.Daily.UI;

/// <summary>A clock below the panel, in the place of the lives, for levels whose panel tells how much is found.</summary>
public sealed class CountdownPart : HudPart
{
    DailyTimerFacade _clock = null!;

    public override void Build(GameUI hud)
    {
        Place box = (310, 188, 460, 72);
        var pill = hud.Object.Image(new Art.Stock(null), box).Object;
        _clock = DailyTimerFacade.Build(pill, (box.Left + 68, box.Top + 14, 374, 42), Art.Stock.IconAt(box));
    }

    public override void InstallBindings() => Container.BindInterfaces<DailyTimerUI>().AsSingle().WithArguments(_clock);
}
