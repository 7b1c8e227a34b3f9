using Code.Tutorial;

namespace Code.Modes.Grey;

/// <summary>The picture of a place without its colours.</summary>
static class GreyMode
{
    static readonly Template Scene = LevelScene.Template(
        SceneLoader.Name.BlackAndWhite,
        static () => new BWCoreInstaller(),
        static () => GameHud.Search
    );

    public static readonly GameMode Mode = new(SceneLoader.Name.BlackAndWhite, Path.Analytic.Value.GameType.BlackAndWhite)
    {
        Plays = static mode => mode == Airplane.Mode.BW,
        IsLinked = true,
        HasOwnProgress = true,
        Print = GreyPrint.Of,
        Collection = Journey.JourneyMode.Mode.Collection,
        Templates = [Scene],
        Windows = [new(Window.IntroBW, FirstRoundTemplates.HelloGrey), new(Window.CompleteBW, FirstRoundTemplates.PraiseGrey)],
        Run = static () => new ProgressInstaller(),
    };

    sealed class ProgressInstaller : InstallerBase
    {
        public override void InstallBindings() => Container.Bind<IBWProgress>().To<BWProgress>().AsSingle();
    }
}
