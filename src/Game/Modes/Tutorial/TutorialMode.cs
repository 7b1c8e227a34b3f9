using Code.Tutorial;

namespace Code.Modes.Tutorial;

/// <summary>The first picture of a new player, in which the guide shows how the game is played.</summary>
static class TutorialMode
{
    static readonly Template Scene = LevelScene.Template(
        SceneLoader.Name.Tutorial,
        static () => new TutorialInstaller(),
        static () => [new HintsPart(), new PanelPart(), new TrayPart(), new FindsPart()]
    );

    public static readonly GameMode Mode = new(SceneLoader.Name.Tutorial, Path.Analytic.Value.GameType.Tutorial)
    {
        HasOwnProgress = true,
        Templates = [Scene, ZoomFacade.Template, BottomBarFacade.Template, HintFocusFacade.Template],
        Windows = FirstTemplates.Windows,
        Run = static () => new ProgressInstaller(),
    };

    /// <summary>It has no place in the order, and its win opens none.</summary>
    public static PlaceRequest Request(LevelDescriptor level) =>
        new(Mode, level, Iter: 0, Loop: 1) { Number = 1, IsJourney = false };

    sealed class ProgressInstaller : InstallerBase
    {
        public override void InstallBindings() => Container.Bind<TutorialProgress>().AsSingle();
    }
}
