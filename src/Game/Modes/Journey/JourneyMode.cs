using Code.Airplane;

namespace Code.Modes.Journey;

/// <summary>The journey from place to place: photos at home, and a picture with things to find behind each.</summary>
static class JourneyMode
{
    static readonly Template Scene = LevelScene.Template(SceneLoader.Name.Game, static () => new SearchInstaller());

    // After what it lists: static fields are filled from top to bottom.
    public static readonly GameMode Mode = new(SceneLoader.Name.Game, "roamly")
    {
        // Whatever no other mode wants.
        Plays = static _ => true,
        Collection = Choose,
        Downloads = ModeDownloads.OfPlaces(
            Path.RemoteConfig.Keys.MainPreloadSettings,
            Path.RemoteConfig.Keys.MainContentSettings
        ),
        Templates = [Scene, Card.Template],
        Windows = HomeLayouts.Windows,
        Tab = static () =>
            new(Path.UI.Tabs.Home, HomeLayouts.Chosen, Art.Icons.Home, Art.Panel.Tile(Art.Palette.Coral), "tab_home")
            {
                Place = 0,
            },
    };

    /// <summary>
    /// From the second pass on other things are hidden. The same place always gets the same: it may be half finished.
    /// </summary>
    static ContentReference? Choose(PlaceRequest request, IReadOnlyList<ContentReference> collections) =>
        request.Loop < 2 || collections.Count == 0
            ? null
            : collections[new SeededRandom(unchecked(request.Level.ID.ToSeed() + request.Loop)).Next(collections.Count)];
}
