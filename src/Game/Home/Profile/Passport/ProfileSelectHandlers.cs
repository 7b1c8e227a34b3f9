namespace Code.UI.Passport;

public interface IPassportPictureSelectHandler
{
    event Action<string>? ElementSelected;
}

public interface IPassportFrameSelectHandler
{
    event Action<string>? ElementSelected;
}

/// <summary>The faces.</summary>
public sealed class ProfilePictureSelectHandler(
    ProfileWindowFacade facade,
    IProfilePictureProvider pictures,
    ProfileSpriteReferenceProvider.Settings catalog,
    IReadOnlyList<IProfileIcon> icons,
    Prefs prefs
) : ProfileGrid(facade.PictureGroup.Root, ProfileElement.Face, catalog.Pictures, icons), IPassportPictureSelectHandler
{
    protected override string? Saved => prefs.GetProfilePicture();

    protected override string Default => pictures.GetDefaultPictureID();

    protected override Task<Sprite> LoadAsync(string id, CancellationToken ct) => pictures.GetPictureAsync(id, ct);

    protected override Task Show(IProfileIcon icon, string id) => icon.RefreshPictureAsync(id);

    protected override void Save(string id) => prefs.SetProfilePicture(id);
}

/// <summary>The frames.</summary>
public sealed class ProfileFrameSelectHandler(
    ProfileWindowFacade facade,
    IProfilePictureProvider pictures,
    ProfileSpriteReferenceProvider.Settings catalog,
    IReadOnlyList<IProfileIcon> icons,
    Prefs prefs
) : ProfileGrid(facade.FrameGroup.Root, ProfileElement.Frame, catalog.Frames, icons), IPassportFrameSelectHandler
{
    protected override string? Saved => prefs.GetProfileFrame();

    protected override string Default => pictures.GetDefaultFrameID();

    protected override Task<Sprite> LoadAsync(string id, CancellationToken ct) => pictures.GetFrameAsync(id, ct);

    protected override Task Show(IProfileIcon icon, string id) => icon.RefreshFrameAsync(id);

    protected override void Save(string id) => prefs.SetProfileFrame(id);
}
