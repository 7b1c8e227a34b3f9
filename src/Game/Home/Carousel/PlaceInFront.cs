namespace Code.Airplane;

/// <summary>Starts the place in front of a carousel, by the button or by its card, or says why it is locked.</summary>
public abstract class PlaceInFront(PlayButtons buttons, Pager pager, PlaceStarter starter) : IPlay, IInitializable, IDisposable
{
    public void Initialize()
    {
        buttons.Button.Clicked += Open;
        buttons.LockedButton.Clicked += Open;
        pager.PageChanged += Refresh;
        Refresh(pager.CurrentPage);
    }

    public void Dispose() => pager.PageChanged -= Refresh;

    public void Open() => starter.Open(pager.CurrentPage, IsLocked(pager.CurrentPage));

    protected abstract bool IsLocked(int iter);

    /// <summary>Shows how it is with the place that has come to the front.</summary>
    protected abstract void Refresh(int page);
}
