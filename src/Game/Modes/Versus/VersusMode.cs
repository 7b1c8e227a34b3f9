using Code.Core;
using Code.Core.Generation;
using Code.Core.Generation.RemoteContent;
using Code.Core.PvP;
using Code.Data;
using Code.Installer;
using Code.Services.SceneLoadService;
using Code.UI;

namespace Code.Modes.Versus;

/// <summary>Two travellers, one picture, twenty things: who finds them all first?</summary>
static class VersusMode
{
    static readonly Template Scene = LevelScene.Template(
        SceneLoader.Name.PvP,
        static () => new PvPCoreInstaller(),
        static () => [new HintsPart(), new PanelPart(), new TrayPart(), new FindsPart()]
    );

    public static readonly GameMode Mode = new(SceneLoader.Name.PvP, Path.Analytic.Value.GameType.PvP)
    {
        Intent = Path.Analytic.Value.GameType.PvP,
        Content = MatchContent.AddLoaders,
        Templates = [Scene, MatchSheet.Template, PickableItem.Template],
        Windows = [],
        Downloads = new(
            static (rows, _) =>
            {
                rows.BindInterfaces<GenerateLevelsContentProvider>().AsSingle();
                rows.BindInterfaces<GenerateLevelsDownloader>().AsSingle();
            },
            static (rows, _) => rows.BindInterfaces<GenerateContentInfoProvider>().AsSingle()
        ),
        Run = static () => new PvPRunInstaller(),
        Home = static () => new PvPMetaInstaller(),
        Commands = new VersusCommands(),
    };
}
