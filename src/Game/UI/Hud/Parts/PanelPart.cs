namespace Code.UI;

/// <summary>The name of the level and how much of it is found.</summary>
public sealed class PanelPart : HudPart
{
    public ProgressBarFacade Progress = null!;

    public override void Build(GameUI hud, SceneObject root, SceneObject bar)
    {
        var panel = root.Image(Art.Panel.Row with { Face = Art.Palette.Paper }, (158, 34, 764, 134)).Object;
        hud.LevelName = panel.Label(Words.Plain(""), 540, 69, 42, room: 700);
        Progress = panel.Add<ProgressBarFacade>(progress =>
            progress.Bar = panel.Bar((194, 98, 692, 50), 0, Words.Plain("0"), 36)
        );
    }

    public override void InstallBindings() =>
        Container.BindInterfaces<ProgressBar>().AsCached().WithArguments(Progress);
}
