namespace Code.Airplane;

/// <summary>Starts the place in front, by the button or by its card, or says why it is locked.</summary>
public sealed class Play(PlayFacade facade, Pager pager, ICompleteReader reader, FoundReader found, PlaceStarter starter)
    : IPlay,
        IInitializable,
        IDisposable
{
    public void Initialize()
    {
        facade.Button.Clicked += Open;
        facade.LockedButton.Clicked += Open;
        pager.PageChanged += Refresh;
        Refresh(pager.CurrentPage);
    }

    public void Dispose() => pager.PageChanged -= Refresh;

    public void Open() => starter.Open(pager.CurrentPage, IsLocked(pager.CurrentPage));

    /// <summary>A place may have been finished before the order put it ahead of the player.</summary>
    bool IsLocked(int iter) => !reader.IsCompleted(iter) && !reader.IsUnlocked(iter);

    void Refresh(int page)
    {
        if (reader.IsCompleted(page))
            facade.SetCompleted();
        else if (IsLocked(page))
            facade.SetLocked();
        else
        {
            var (count, all) = found.At(page);
            facade.SetActive(count, all);
        }
    }
}
