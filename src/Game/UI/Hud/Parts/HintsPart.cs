using Code.Core;
using Code.UI.Element;

namespace Code.UI;

/// <summary>The buttons of the hints, from right to left.</summary>
public sealed class HintsPart : HudPart
{
    public HintButtonFacade Magnifier = null!,
        Magnet = null!,
        Compass = null!;

    public override void Build(GameUI hud, SceneObject root, SceneObject bar)
    {
        Magnifier = Hint(Art.Icons.Magnifier, 682);
        Magnet = Hint(Art.Icons.Magnet, 836);
        Compass = Hint(Art.Icons.Compass, 990);
        (hud.Hint, hud.MagnetHint, hud.CompassHint) = (Magnifier.Look.Button, Magnet.Look.Button, Compass.Look.Button);

        HintButtonFacade Hint(Art.Icon icon, float x) => HintButtonFacade.Build(bar, icon, Place.Around(x, 1548, 126, 126));
    }

    public override void InstallBindings()
    {
        Bind(Magnifier, HintType.Magnifier);
        Bind(Magnet, HintType.Magnet);
        Bind(Compass, HintType.Compass);

        void Bind(HintButtonFacade facade, HintType type) =>
            Container.BindInterfacesAndSelf<HintButton>().AsCached().WithArguments(facade, type);
    }
}
