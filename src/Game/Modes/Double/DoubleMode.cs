using Code.Airplane;
using Code.Core;
using Code.Data;
using Code.Installer;
using Code.Services.Addressables;
using Code.Services.SceneLoadService;
using Code.Utility;

namespace Code.Modes.Double;

/// <summary>Every thing is there twice, and only both together are found.</summary>
static class DoubleMode
{
    static readonly Template Scene = LevelScene.Template(
        SceneLoader.Name.Double,
        static () => new DoubleInstaller(),
        input: static () => new DoubleInputInstaller()
    );

    public static readonly GameMode Mode = new(SceneLoader.Name.Double, "double")
    {
        Intent = "double",
        Plays = static mode => mode == Airplane.Mode.Double,
        IsLinked = true,
        Collection = static (request, all) =>
            all.Count == 0 ? null : all[new SeededRandom(unchecked(request.Level.ID.ToSeed() + request.Loop)).Next(all.Count)],
        Downloads = ModeDownloads.OfPlaces(
            Path.RemoteConfig.Keys.DoublePreloadSettings,
            Path.RemoteConfig.Keys.DoubleContentSettings
        ),
        Templates = [Scene],
        Commands = new DoubleCommands(),
    };
}
