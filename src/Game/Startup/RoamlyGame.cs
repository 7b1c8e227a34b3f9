using Roamly.Illustration;

namespace Code.Bootstrap;

/// <summary>Starts the game in the app of this thread. Everything else follows from there.</summary>
public static class RoamlyGame
{
    /// <param name="modes">What can be played, if not everything that the game has.</param>
    public static void Start(GameModes? modes = null)
    {
        modes ??= GameModes.Shipped;
        var content = App.Current.Content;
        content.Add([.. GameTemplates.Of(modes)]);
        ContentData.AddLoader(content);
        LevelContent.AddLoaders(content);
        foreach (var mode in modes.All)
            mode.Content?.Invoke(content);
        DeveloperConsole.StartIfWanted(modes);
        var screen = BootScreen.Template.Create().Get<BootScreen>()!;
        App.Current.World.Scenes.Keep(screen.Object);
        new SceneObject("project").Add<ProjectContext>(project =>
            project.Installers = [
                new BootstrapData(),
                new ProjectData(),
                new UIData(modes),
                new DownloadersData(),
                new ProjectInstaller(screen, modes),
            ]
        );
    }
}
