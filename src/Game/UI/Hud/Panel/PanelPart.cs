namespace Code.UI;

/// <summary>
/// The panel at the top: the name of the level, and below it how much is found, unless a mode shows something else.
/// </summary>
public class PanelPart : HudPart
{
    public Label Name = null!;
    public ProgressBarFacade Progress = null!;

    public override void Build(GameUI hud)
    {
        var panel = hud.Object.Image(Art.Panel.Row with { Face = Art.Palette.Paper }, (158, 34, 764, 134)).Object;
        Name = panel.Label(Words.Plain(""), 540, 69, 42, room: 700);
        BuildProgress(panel);
    }

    public override void InstallBindings()
    {
        Container.BindInterfaces<TopBar>().AsSingle();
        Container.BindInterfaces<LevelTitle>().AsSingle().WithArguments(Name);
        BindProgress();
    }

    protected virtual void BuildProgress(SceneObject panel) =>
        Progress = panel.Add<ProgressBarFacade>(progress =>
            progress.Bar = panel.Bar((194, 98, 692, 50), 0, Words.Plain("0"), 36)
        );

    protected virtual void BindProgress() => Container.BindInterfaces<ProgressBar>().AsSingle().WithArguments(Progress);
}
