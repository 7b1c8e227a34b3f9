namespace Code.Core.PvP;

/// <summary>Fills a badge with one side of a match. A picture that cannot be had keeps nobody from playing.</summary>
public sealed class PvPGameProfile(IProfilePictureProvider pictures, IIconFacade facade, ProfileData profile)
    : IAsyncInitializable
{
    public async Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
    {
        progress?.Report(0);
        await ShowAsync(static (pictures, id, ct) => pictures.GetFrameAsync(id, ct), profile.Frame, facade.SetFrame, ct);
        await ShowAsync(static (pictures, id, ct) => pictures.GetPictureAsync(id, ct), profile.Icon, facade.SetIcon, ct);
        if (profile.Country != null)
            facade.SetFlag(profile.Country);
        progress?.Report(1);
    }

    async Task ShowAsync(
        Func<IProfilePictureProvider, string, CancellationToken, Task<Sprite>> load,
        string id,
        Action<Sprite> show,
        CancellationToken ct
    )
    {
        try
        {
            show(await load(pictures, id, ct));
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Error($"There is no picture '{id}' for the badge of {profile.NickName}: {error}");
        }
    }
}
