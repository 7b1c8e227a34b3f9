using Code.Data;
using Code.UI.Windows;

namespace Code.Airplane;

/// <summary>
/// Starts the place that the carousel shows, by the button or by its photo, or says why it is locked. Where there are several ways to
/// play a finished place, it asks for one.
/// </summary>
public sealed class PlayHomePhoto(
    PlayHomePhotoFacade facade,
    Pager pager,
    IWindowFactory windows,
    ICompleteReader reader,
    IProgress progress,
    ILevelLoader loader,
    AdditionalModes modes
) : IInitializable, IDisposable
{
    bool _isOpening;

    public void Initialize()
    {
        facade.Button.Clicked += Open;
        facade.LockedButton.Clicked += Open;
        pager.PageChanged += Refresh;
        Refresh(pager.CurrentPage);
    }

    public void Dispose() => pager.PageChanged -= Refresh;

    /// <summary>A photo beside the one in front comes to the middle first.</summary>
    public void Touch(int iter)
    {
        if (iter == pager.CurrentPage)
            Open();
        else
            pager.GoTo(iter);
    }

    void Refresh(int page)
    {
        _isOpening = false;
        facade.Show(reader.IsUnlocked(page), progress.GetIter() - page);
    }

    /// <summary>One tap starts one level. Who gives up its download can start it again.</summary>
    void Open()
    {
        int iter = pager.CurrentPage;
        if (!reader.IsUnlocked(iter))
            windows.CreateWindow(Window.ProgressLockPopup, false);
        else if (reader.IsCompleted(iter) && modes.AreAt(iter))
            windows.CreateWindow(Window.ModeChoose, includeSafeArea: true, iter);
        else if (!_isOpening)
        {
            _isOpening = true;
            loader.MainLevelLoad(iter, null, () => _isOpening = false);
        }
    }
}
