using Keys = Code.Data.Path.RemoteConfig.Keys;

namespace Code.Modes.Stages;

/// <summary>A place of the journey whose kinds of things come stage by stage, each with its own reward.</summary>
static class StagesMode
{
    static readonly Template Scene = LevelScene.Template(
        SceneLoader.Name.GamePart,
        static () => new GamePartInstaller(),
        static () =>
            [
                new HintsPart(),
                new LivesPart(StagesPart.Beside),
                new ClockPart(StagesPart.Below),
                new GamePartPart(),
                new GamePartPanel(),
                new QuietPart(),
                new GamePartTray(),
                new FindsPart(),
                new RatePart(),
            ]
    );

    public static readonly GameMode Mode = new(SceneLoader.Name.GamePart, JourneyMode.Mode.Type)
    {
        Plays = static mode => mode == Airplane.Mode.Default && AppHost.RemoteConfig.Get<bool>(Keys.IsStageModeEnable),
        IsLinked = true,
        Collection = JourneyMode.Mode.Collection,
        Templates = [Scene],
        Commands = new StagesCommands(),
    };
}
