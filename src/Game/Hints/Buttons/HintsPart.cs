namespace Code.UI;

/// <summary>The buttons of the hints. Those that the level does not offer in the end are hidden.</summary>
public sealed class HintsPart : HudPart
{
    /// <summary>Between the middles of two buttons.</summary>
    const float Step = 154;

    static readonly (HintType Type, Art.Icon Icon)[] FromTheRight =
    [
        (HintType.Compass, Art.Icons.Compass),
        (HintType.Magnet, Art.Icons.Magnet),
        (HintType.Magnifier, Art.Icons.Magnifier),
        (HintType.Timer, Art.Icons.Timer),
    ];

    /// <summary>Those that there is room for.</summary>
    public HintType Kinds { get; init; } = HintType.Magnifier | HintType.Magnet | HintType.Compass;

    public Dictionary<HintType, HintButtonFacade> Buttons { get; } = [];

    public override void Build(GameUI hud)
    {
        float x = 990;
        foreach (var (type, icon) in FromTheRight)
            if (Kinds.HasFlag(type))
            {
                Buttons[type] = HintButtonFacade.Build(hud.Foot, icon, Place.Around(x, 1548, 126, 126));
                hud.Hints[type] = Buttons[type].Look.Button;
                x -= Step;
            }
    }

    public override void InstallBindings()
    {
        foreach (var (type, button) in Buttons)
            Container.BindInterfacesAndSelf<HintButton>().AsCached().WithArguments(button, type);
    }
}
