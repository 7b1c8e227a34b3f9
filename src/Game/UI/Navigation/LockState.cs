namespace Code.UI.Element;

/// <summary>The tab looks as if it were open, and a window says what has to be done first.</summary>
public sealed class LockState(Window lockWindow, IWindowFactory factory) : INavButtonState
{
    public bool HasPadlock => false;

    public bool Select(NavigationButton button)
    {
        factory.CreateWindow(lockWindow, includeSafeArea: false);
        return false;
    }
}
