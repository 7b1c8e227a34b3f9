using Code.UI.Element;

namespace Code.UI;

/// <summary>The panels that show up beside finds.</summary>
public class FindsPart : HudPart
{
    /// <summary>Each panel is built when it shows.</summary>
    public override void Build(GameUI hud) { }

    public override void InstallBindings() => Container.BindInterfaces<InfoPanel>().AsSingle();
}
