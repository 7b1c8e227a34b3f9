namespace Code.UI.Element;

/// <summary>The tab can be opened.</summary>
public sealed class ActiveState : INavButtonState
{
    public bool HasPadlock => false;

    public bool Select(NavigationButton button)
    {
        button.Transitions.PlayAsync(Path.UI.Transitions.Select).Forget();
        return true;
    }
}
