using Code.Airplane;
using Code.Tutorial;

namespace Code.Modes.Double;

/// <summary>Every thing is there twice, and only both together are found.</summary>
static class DoubleMode
{
    static readonly Template Scene = LevelScene.Template(
        SceneLoader.Name.Double,
        static () => new DoubleCoreInstaller(),
        static () =>
            [
                new HintsPart { Kinds = HintType.Magnifier | HintType.Magnet },
                .. GameHud.Search.Where(static part => part is not (FindsPart or HintsPart)),
                new DoubleFindsPart(),
            ],
        static () => new DoubleInputInstaller()
    );

    public static readonly GameMode Mode = new(SceneLoader.Name.Double, Path.Analytic.Value.GameType.Double)
    {
        Intent = Path.Analytic.Value.GameType.Double,
        Plays = static mode => mode == Airplane.Mode.Double,
        IsLinked = true,
        HasOwnProgress = true,
        MirrorsLaterRounds = false,
        Collection = static (request, all) => all.Count == 0 ? null : all[ChanceOf(request).Next(all.Count)],
        Downloads = ModeDownloads.OfPlaces(
            Path.RemoteConfig.Keys.DoublePreloadSettings,
            Path.RemoteConfig.Keys.DoubleContentSettings
        ),
        Templates = [Scene],
        Windows =
        [
            new(Window.IntroDouble, FirstRoundTemplates.HelloPairs),
            new(Window.CompleteDouble, FirstRoundTemplates.PraisePairs),
        ],
        Run = static () => new ProgressInstaller(),
        Commands = new DoubleCommands(),
    };

    /// <summary>Decides where pairs hide. The first draw was for the collection.</summary>
    public static SeededRandom ChanceAfterCollection(PlaceRequest request)
    {
        var chance = ChanceOf(request);
        chance.Next();
        return chance;
    }

    static SeededRandom ChanceOf(PlaceRequest request) => new(unchecked(request.Level.ID.ToSeed() + request.Loop));

    sealed class ProgressInstaller : InstallerBase
    {
        public override void InstallBindings() => Container.Bind<IDoubleProgress>().To<DoubleProgress>().AsSingle();
    }
}
