namespace Code.Airplane;

/// <summary>Starts the places on the classic cards, and tells how far the player has come there.</summary>
public sealed class Play(PlayFacade facade, Pager pager, ICompleteReader reader, FoundReader found, PlaceStarter starter)
    : PlaceInFront(facade, pager, starter)
{
    /// <summary>A place may have been finished before the order put it ahead of the player.</summary>
    protected override bool IsLocked(int iter) => !reader.IsCompleted(iter) && !reader.IsUnlocked(iter);

    protected override void Refresh(int page)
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
