namespace Code.Modes.Stages;

/// <summary>Finds fly to cells that can all be seen.</summary>
public sealed class GamePartItemPickAnimator(
    IScrollBar scrollBar,
    IScrollBarEditor scrollBarEditor,
    IPickObserver pickObserver,
    ItemPickAnimator.Settings settings,
    EnvironmentData environment
) : ItemPickAnimator(scrollBar, scrollBarEditor, pickObserver, settings, environment)
{
    protected override void MoveScrollBar(IPickableItem item) { }
}
