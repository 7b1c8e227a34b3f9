using Code.Core.Life;

namespace Code.UI;

/// <summary>The hearts below the panel. They show when a rule counts them.</summary>
public sealed class LivesPart : HudPart
{
    LifeFacade _lives = null!;

    public override void Build(GameUI hud, SceneObject root, SceneObject bar)
    {
        var place = Place.Around(540, 206, 178, 72);
        var pill = root.Image(new Art.Stock(null), place);
        pill.Object.IsActive = false;
        _lives = pill.Object.Add<LifeFacade>(life =>
        {
            life.Pill = pill;
            life.Heart = pill.Object.Image(Art.Icons.Heart, Art.Stock.IconAt(place));
            life.Count = pill.Object.Label(Words.Plain(""), new Art.Stock(null).Inside(place), 44);
        });
    }

    public override void InstallBindings() => Container.BindInstance(_lives);
}
