namespace Code.Modes.Stages;

/// <summary>The panel with the finds of one stage.</summary>
sealed class GamePartPanel : PanelPart
{
    protected override void BindProgress()
    {
        Container.Bind<IProgressBarFacade>().FromInstance(Progress);
        Container.BindInterfaces<GamePartProgressBar>().AsSingle();
    }
}
