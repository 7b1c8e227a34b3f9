using Code.Data;

namespace Code.Airplane;

/// <summary>Starts the place that the carousel shows, by the button or by its photo, or says why it is locked.</summary>
public sealed class PlayHomePhoto(
    PlayHomePhotoFacade facade,
    Pager pager,
    ICompleteReader reader,
    IProgress progress,
    PlaceStarter starter
) : IPlay, IInitializable, IDisposable
{
    public void Initialize()
    {
        facade.Button.Clicked += Open;
        facade.LockedButton.Clicked += Open;
        pager.PageChanged += Refresh;
        Refresh(pager.CurrentPage);
    }

    public void Dispose() => pager.PageChanged -= Refresh;

    public void Open() => starter.Open(pager.CurrentPage, isLocked: !reader.IsUnlocked(pager.CurrentPage));

    void Refresh(int page) => facade.Show(reader.IsUnlocked(page), progress.GetIter() - page);
}
