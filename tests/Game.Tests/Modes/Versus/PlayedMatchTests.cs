using Roamly.Engine;
using Art = Roamly.Illustration.Interface;

namespace Code.Tests;

/// <summary>Matches on the real sheet with the real interface.</summary>
public sealed class PlayedMatchTests : IDisposable
{
    readonly PlayedGame _game = new();
    readonly Traveller _player;
    readonly List<string> _told = [];

    public PlayedMatchTests()
    {
        _player = new(_game);
        _game.Host.App.Computer.Internet = static () => Internet.LocalNetwork;
        PelloqManager.Instance.Tracking.Sink = line =>
        {
            if (line.Contains("| level_"))
                _told.Add(line["[Tracking] | ".Length..]);
        };
    }

    public void Dispose() => _game.Dispose();

    PvPProgressData Saved => _game.Get<Prefs>().GetPvPProgress();
    int Coins => _game.Get<IReadOnlyConsumables>().GetHintCount(HintType.Coin);

    /// <summary>Comes into a match, and is there when the race begins.</summary>
    /// <returns>The number of its level.</returns>
    int Enter(bool withAI)
    {
        _game.Get<IPvPLevelLoader>().StartLevel(null, skipSearch: true, withAI, null);
        _player.Wait(
            () => Active == SceneLoader.Name.PvP && _game.Find<SearchWindowFacade>() == null,
            "the match does not begin"
        );
        return _game.Get<PvPCoreConfig>().GetLevelData().Seed;
    }

    SceneLoader.Name? Active => _game.Get<IScene>().Active;

    void ComeHome() => _player.Wait(() => Active == SceneLoader.Name.Meta, "the way home is barred");

    [Fact]
    public void A_match_is_won_lost_or_left_and_each_is_told_and_counted_once()
    {
        int seed = Enter(withAI: false);
        foreach (var item in _game.Get<ILevel>().GetHiddenItems().ToArray())
            _game.Tap(item);
        Assert.Equal((1, 0, 15), (Saved.Win, Saved.Lose, Coins));
        _player.Read("+15");
        _player.Press("Collect");
        ComeHome();

        int second = Enter(withAI: true);
        _game.Tap(_game.Get<ILevel>().GetHiddenItems()[0]);
        // Whoever is just asked something sees nothing of that behind the result.
        _player.Press(Art.RoundButton.Close);
        _player.Read("Leave now?");
        for (int i = 0; i < 9000 && _game.Find<BotGameFacade>()?.Count.Text != "20"; i++)
            _game.Host.App.Frame(.1);
        _player.Read("The computer was faster this time");
        Assert.False(_player.Sees("Leave now?"));
        Assert.Equal((1, 1, 15, 1), (Saved.Win, Saved.Lose, Coins, _game.Get<Prefs>().GetPvPBotWin()));
        _player.Press("Go home");
        ComeHome();

        // A rival who has learnt from the first match would win this one in seconds.
        _game.Get<Prefs>().SetPvPGameStats(new());
        int third = Enter(withAI: false);
        _player.Press(Art.RoundButton.Close);
        _player.Press("Play on");
        _player.SeeGone("Leave now?");
        Assert.Equal(SceneLoader.Name.PvP, Active);
        _player.Press(Art.RoundButton.Close);
        _player.Press("Leave");
        _player.Wait(
            () => _game.Find<LoaderCurtainAnimator>()!.State == LoaderCurtainAnimator.AnimatorState.Show,
            "nobody leaves"
        );
        _game.Get<IBotTrackerEditor>().IncreaseScore(20);
        ComeHome();
        Assert.Equal((3, 1, 1), (Saved.Loop, Saved.Win, Saved.Lose));
        Assert.Equal(
            [
                $"level_started | {seed} | 1 | 0 | classic | 1 | ",
                $"level_completed | {seed} | 1 | 20 | classic | 1 | win",
                $"level_started | {second} | 2 | 0 | ai | 2 | ",
                $"level_completed | {second} | 2 | 1 | ai | 2 | lost",
                $"level_started | {third} | 3 | 0 | classic | 3 | ",
                $"level_exit | {third} | 0 | 0 | classic | ",
            ],
            _told
        );
    }

    [Fact]
    public void The_magnet_lets_go_when_the_rival_wins()
    {
        Enter(withAI: true);
        var hidden = _game.Get<ILevel>().GetHiddenItems();
        _game.Get<IConsumables>().AddHints(HintType.Magnet, 1, HintPrice.Free);
        _player.Press(_game.Get<GameUI>().Hints[HintType.Magnet]);
        _player.Wait(() => hidden.Count == 19, "the magnet finds nothing");
        _game.Get<IBotTrackerEditor>().IncreaseScore(20);
        _player.Read("The computer was faster this time");
        _game.Host.Run(240);
        Assert.Equal((19, null), (hidden.Count, _game.Host.LastError));
    }

    [Fact]
    public void The_magnifier_goes_out_when_the_rival_wins()
    {
        Enter(withAI: true);
        _player.Press(_game.Get<GameUI>().Hint!);
        _player.Wait(() => _game.Find<HintFacade>() is { Group.Alpha: 1 }, "the magnifier does not work");
        _game.Get<IBotTrackerEditor>().IncreaseScore(20);
        _player.Read("The computer was faster this time");
        _player.Wait(() => _game.Find<HintFacade>() == null, "it shines on behind the result");
        _player.Press("Go home");
        ComeHome();
        Assert.Null(_game.Host.LastError);
    }

    [Fact]
    public void Emoji_show_beside_their_badges_and_go_by_themselves()
    {
        Enter(withAI: false);
        var bubbles = _game.Find<PvPGameUI>()!.Object.GetAllBelow<EmojiElementFacade>();
        _player.Press(new Art.RoundButton { Icon = Art.Emoji.Smile, Share = .7f });
        _player.Press(Art.Emoji.InLove);
        _game.Host.Run(30);
        Assert.Equal([true, false], bubbles.Select(bubble => bubble.Object.IsActive));
        Assert.Null(_game.Find<EmojiPick>());
        _player.Wait(() => !bubbles[0].Object.IsActive, "the emoji stays");

        // The rival has feelings as well, and shows them when somebody is two things ahead. Not always.
        for (int i = 0; i < 40 && !bubbles[1].Object.IsActive; i++)
        {
            // Meanwhile it finds things by itself.
            _game.Get<IBotTrackerEditor>().IncreaseScore(2 - _game.Get<IBotTracker>().GetScore());
            _game.Host.Run(120);
        }
        Assert.True(bubbles[1].Object.IsActive);
    }
}
