namespace Code.Airplane;

/// <summary>Starts the places on the photos, and shows the way back to where the player has come.</summary>
public sealed class PlayHomePhoto(
    PlayHomePhotoFacade facade,
    Pager pager,
    ICompleteReader reader,
    IProgress progress,
    PlaceStarter starter
) : PlaceInFront(facade, pager, starter)
{
    protected override bool IsLocked(int iter) => !reader.IsUnlocked(iter);

    protected override void Refresh(int page) => facade.Show(reader.IsUnlocked(page), progress.GetIter() - page);
}
