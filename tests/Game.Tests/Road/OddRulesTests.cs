using Code.Airplane;
using Code.Challenges;
using Roamly.Engine;

namespace Code.Tests;

/// <summary>Configurations that no player should ever get, and that must not spoil the game if one does.</summary>
public sealed class OddRulesTests : IDisposable
{
    readonly List<string> _errors = [];
    readonly int _thread = Environment.CurrentManagedThreadId;

    public OddRulesTests() => Log.Written += Note;

    public void Dispose() => Log.Written -= Note;

    /// <param name="file">One has rare values throughout, in the other everything is empty or zero.</param>
    [Theory]
    [InlineData("odd", "Win")]
    [InlineData("silent", "WinWithCoin")]
    public void Every_tab_opens_and_a_place_can_be_won(string file, string end)
    {
        using var game = new PlayedGame(arguments: $"config=try/{file}.json");
        var tabs = game.Find<NavigationBar>()!.Buttons.Select(static button => button.Tab.ID).ToArray();
        foreach (string tab in tabs)
        {
            game.Get<INavigator>().Open(tab);
            game.Host.Run(60);
        }
        game.Play(0);
        foreach (var item in game.Get<ILevel>().GetHiddenItems().ToArray())
            game.Get<IPickObserverUser>().PickObject(item);
        game.Host.RunUntil(() => game.Windows.Exists(window => $"{window}" == end));
        foreach (var mode in (Mode[])[Mode.Double, Mode.BW])
        {
            game.Play(0, mode);
            game.Host.Run(60);
        }
        Assert.Empty(_errors);
    }

    /// <summary>The journey's hints do not rule the challenges, and without a clock nobody is told of a time.</summary>
    [Theory]
    [InlineData("odd", true, "Compass Magnet Magnifier Timer")]
    [InlineData("silent", false, "")]
    public void A_challenge_can_be_played(string file, bool hasClock, string hints)
    {
        using var game = new PlayedGame(arguments: $"config=try/{file}.json");
        var challenges = game.Get<ChallengeConfig>();
        var load = game.Get<ISceneLoader>().Load(challenges.At(challenges.GetLevelByUID("pets_1")!));
        game.Host.RunUntil(() => load.IsCompleted && game.Find<IntroPopupView>() != null);
        Assert.Equal(hasClock, game.Find<IntroPopupView>()!.Time.IsActive);
        Assert.Equal(
            hints,
            string.Join(
                ' ',
                game.Get<GameUI>().Hints.Where(static hint => hint.Value.Object.IsActive).Select(static hint => hint.Key)
            )
        );
        Assert.Empty(_errors);
    }

    /// <summary>Other tests have their errors on other threads.</summary>
    void Note(LogLevel level, string line)
    {
        if (level == LogLevel.Error && Environment.CurrentManagedThreadId == _thread)
            _errors.Add(line);
    }
}
