namespace Code.Modes.Stages;

/// <summary>The last stage has had its own celebration: the window comes at once.</summary>
public sealed class GamePartWinAnimator(
    IItemPickAnimation itemPickAnimation,
    IWinObserver winObserver,
    IScrollBar scrollBar,
    ISound sound,
    ISoundEditor soundEditor,
    IWindowFactory windowFactory,
    WinAnimator.Settings settings,
    bool paysCoins
) : WinAnimator(itemPickAnimation, winObserver, scrollBar, sound, soundEditor, windowFactory, settings, paysCoins)
{
    protected override void ScrollBarAnimation() => OpenWindow();
}
