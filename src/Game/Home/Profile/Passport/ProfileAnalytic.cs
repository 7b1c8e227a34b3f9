namespace Code.UI.Passport;

/// <summary>Tells statistics what players do with their passport.</summary>
public sealed class ProfileAnalytic(
    IPassportPictureSelectHandler pictures,
    IPassportFrameSelectHandler frames,
    ProfileWindowFacade facade,
    Prefs prefs
) : IInitializable, IDisposable
{
    const string Change = "avatar_change";

    static PelloqTracking Tracking => PelloqManager.Instance.Tracking;

    public void Initialize()
    {
        Tracking.Track("avatar_tap");
        facade.ChangeName.Selected += OnName;
        pictures.ElementSelected += OnPicture;
        frames.ElementSelected += OnFrame;
    }

    public void Dispose()
    {
        facade.ChangeName.Selected -= OnName;
        pictures.ElementSelected -= OnPicture;
        frames.ElementSelected -= OnFrame;
        var choice = new Dictionary<string, string?>
        {
            ["avatar_id"] = prefs.GetProfilePicture(),
            ["frame_id"] = prefs.GetProfileFrame(),
        };
        Tracking.Track("avatar_save", Json.Write(choice));
    }

    static void OnName() => Tracking.Track("avatar_change_name");

    static void OnPicture(string id) => Tracking.Track(Change, "avatar");

    static void OnFrame(string id) => Tracking.Track(Change, "frame");
}
