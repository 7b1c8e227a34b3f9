namespace Code.UI.Passport;

/// <summary>Shows the player as they want to be seen.</summary>
public interface IProfileIcon
{
    Task RefreshPictureAsync(string? id);

    Task RefreshFrameAsync(string? id);
}

/// <inheritdoc cref="IProfileIcon"/>
public sealed class ProfileIcon(IProfilePictureProvider pictures, ProfileIconFacade facade, Prefs prefs)
    : IProfileIcon,
        IInitializable,
        IDisposable
{
    CancellationTokenSource? _picture,
        _frame;

    public void Initialize()
    {
        Refresh();
        facade.Update += Refresh;
    }

    public void Dispose()
    {
        facade.Update -= Refresh;
        _picture?.CancelAndDispose();
        _frame?.CancelAndDispose();
        _picture = _frame = null;
    }

    public async Task RefreshPictureAsync(string? id)
    {
        string known = pictures.HasPictureId(id) ? id! : pictures.GetDefaultPictureID();
        facade.SetIcon(await pictures.GetPictureAsync(known, Anew(ref _picture)));
    }

    public async Task RefreshFrameAsync(string? id)
    {
        string known = pictures.HasFrameId(id) ? id! : pictures.GetDefaultFrameID();
        facade.SetFrame(await pictures.GetFrameAsync(known, Anew(ref _frame)));
    }

    void Refresh()
    {
        RefreshPictureAsync(prefs.GetProfilePicture()).Forget();
        RefreshFrameAsync(prefs.GetProfileFrame()).Forget();
    }

    /// <summary>Only what was asked for last is shown.</summary>
    static CancellationToken Anew(ref CancellationTokenSource? source)
    {
        source?.CancelAndDispose();
        source = new();
        return source.Token;
    }
}
