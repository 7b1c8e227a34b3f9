namespace Code.UI;

/// <summary>The panels that show up beside finds.</summary>
/// <param name="settings">Those of the level's interface, if it needs no others.</param>
public class FindsPart(InfoPanel.Settings? settings = null) : HudPart
{
    /// <summary>Each panel is built when it shows.</summary>
    public override void Build(GameUI hud) { }

    public override void InstallBindings()
    {
        var panels = Container.BindInterfaces<InfoPanel>().AsSingle();
        if (settings != null)
            panels.WithArguments(settings);
    }
}
