using Code.Data;
using Code.Installer;
using Code.Installer.Data;
using Code.Logic;
using Roamly.Illustration;

namespace Code.Bootstrap;

/// <summary>Starts the game in the app of this thread. Everything else follows from there.</summary>
public static class RoamlyGame
{
    public static void Start()
    {
        var content = App.Current.Content;
        content.Add([.. GameTemplates.All]);
        ContentData.AddLoader(content);
        LevelContent.AddLoaders(content);
        var screen = BootScreen.Template.Create().Get<BootScreen>()!;
        App.Current.World.Scenes.Keep(screen.Object);
        new SceneObject("project").Add<ProjectContext>(project =>
            project.Installers = [new BootstrapData(), new ProjectData(), new UIData(), new ProjectInstaller(screen)]
        );
    }
}
