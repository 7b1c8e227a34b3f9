using Code.Airplane;

namespace Code.Modes;

/// <summary>All ways to play that this game has.</summary>
public sealed class GameModes(params IEnumerable<GameMode> all)
{
    public static GameModes Shipped =>
        new(
            Tutorial.TutorialMode.Mode,
            Journey.JourneyMode.Mode,
            Stages.StagesMode.Mode,
            Double.DoubleMode.Mode,
            Code.Challenges.ChallengesMode.Mode,
            Grey.GreyMode.Mode,
            Difference.DifferenceMode.Mode,
            Daily.DailyMode.Mode,
            Events.EventsMode.Mode,
            Versus.VersusMode.Mode
        );

    public IReadOnlyList<GameMode> All { get; } = [.. all];

    /// <summary>The mode whose levels are played in this scene, if there is one.</summary>
    public GameMode? In(SceneLoader.Name scene) => All.FirstOrDefault(mode => mode.Scene == scene);

    /// <summary>How a level of the journey is played.</summary>
    public GameMode For(Mode mode) => All.Last(one => one.Plays(mode));
}
