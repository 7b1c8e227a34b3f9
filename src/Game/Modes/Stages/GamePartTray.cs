namespace Code.Modes.Stages;

/// <summary>The tray with the cells of one stage.</summary>
sealed class GamePartTray : TrayPart
{
    protected override void BindCells() => Container.BindInterfaces<GamePartScrollBar>().AsSingle();
}
