namespace Code.Airplane;

/// <summary>Brings the events into a layout of the home screen. Who plays for the first time has enough to look at.</summary>
/// <param name="root">Where their buttons hang.</param>
/// <param name="isCard">Whether the layout shows them as rows.</param>
sealed class EventsInstaller(Transform root, bool isCard = false) : InstallerBase
{
    [Inject]
    readonly MetaConfig _meta = null!;

    /// <summary>For a layout with a button that plays: they come and go with it.</summary>
    /// <param name="y">The height at which they stand.</param>
    public static EventsInstaller Beside(Button play, float y)
    {
        Place place = Place.Around(954, y, SeasonButton.Width, SeasonButton.Width);
        return new(play.Transform.Parent!.Object.Group("Events", place).Transform);
    }

    public override void InstallBindings()
    {
        if (_meta.IsCompleteFirstLevelOnStart())
            Container
                .BindInterfaces<EventController>()
                .AsSingle()
                .WithArguments(root, AppHost.RemoteConfig.Get<Event[]>(Path.RemoteConfig.Keys.ActiveEventList) ?? [], isCard);
    }
}
