namespace Code.Modes.Stages;

/// <summary>All cells of a stage stay where they are: there are few of them.</summary>
public sealed class GamePartScrollBar(
    ILevel level,
    IItems items,
    ISound sound,
    ScrollBarFacade facade,
    ScrollBar.Settings settings
) : ScrollBar(level, items, sound, facade, settings)
{
    protected override void MoveCompleteGroupTween(IItemUI cell) { }
}
