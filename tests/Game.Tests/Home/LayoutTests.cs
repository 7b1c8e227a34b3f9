using Roamly.Engine;

namespace Code.Airplane.Tests;

/// <summary>The layouts of the home screen that the configuration can choose.</summary>
public sealed class LayoutTests : IDisposable
{
    readonly HomeStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData("scroll_v1", Window.HomeTab)]
    [InlineData("scroll_v2", Window.HomePhotoTab)]
    [InlineData("scroll_v3", Window.CardTab)]
    [InlineData("Scroll_V2", Window.HomeTab)]
    [InlineData("", Window.HomeTab)]
    public void After_a_win_the_next_place_can_be_played(string style, Window layout)
    {
        Choose(style);
        Assert.Equal(layout, HomeLayouts.Chosen);
        _stage.Progress.GetData(0)!.Loop = 1;
        _stage.Progress.SetIter(1);
        _stage.Prefs.SetMetaIter(1);
        _stage.Meta.SetCompleteAnimation(0);
        _stage.Open();
        Assert.Equal([nameof(Window.TouchBlocker)], _stage.Asked);
        bool isOver = false;
        _stage.Find<IPlayFacade>().Single().AnimationComplete += () => isOver = true;

        _stage.Host.RunUntil(() => !_stage.Meta.IsCompleteAnimation());
        Assert.Empty(_stage.Asked);
        _stage.Host.RunUntil(() => isOver);
        for (int i = 0; i < 2; i++)
            _stage.Tap(_stage.Find<LevelFacade>().Single(card => card.Iter == 1).Photo);
        Assert.Equal([$"{SceneLoader.Name.Game} {_stage.Config.GetLevel(1).ID}"], _stage.Asked);
    }

    [Theory]
    [InlineData("scroll_v2")]
    [InlineData("scroll_v3")]
    public void An_earlier_place_is_celebrated_where_it_lies_also_if_the_show_breaks_off(string style)
    {
        Choose(style);
        foreach (int won in (int[])[0, 1, 3])
            _stage.Progress.GetData(won)!.Loop = 1;
        _stage.Progress.SetIter(4);
        _stage.Meta.SetCompleteAnimation(1);
        _stage.Open();
        var card = At(1);
        Assert.False(At(2).Padlock.Object.IsActive);
        _stage.Host.RunUntil(() => card.Stamp.Object.IsActive);
        At(2).Photo.Object.Destroy();
        card.Object.Destroy();
        _stage.Host.RunUntil(() => !_stage.Meta.IsCompleteAnimation());
        Assert.Empty(_stage.Asked);

        StampedFacade At(int iter) => _stage.Find<StampedFacade>().Single(card => card.Iter == iter);
    }

    [Fact]
    public void The_classic_button_tells_how_far_the_player_is()
    {
        Choose("scroll_v1");
        _stage.Progress.GetData(0)!.Loop = 1;
        _stage.Progress.GetData(1)!.FindItem.AddRange(["a", "b", "c"]);
        _stage.Progress.SetIter(1);
        _stage.Open();
        var play = _stage.Find<PlayFacade>().Single();
        Assert.Equal((true, false, true, "3 / 45"), Look());

        // Nothing that comes late belongs to a page that has gone: one tap starts one level.
        _stage.Press(Key.Left);
        Assert.Equal((true, true, false), (Look().Item1, Look().Item2, Look().Item3));
        _stage.Press(Key.Right);
        _stage.Host.Scroll(new(540, 1000), -1);
        _stage.Host.Run(90);
        Assert.Equal((false, false, false), (Look().Item1, Look().Item2, Look().Item3));
        _stage.Tap(play.LockedButton);
        Assert.Equal([nameof(Window.ProgressLockPopup)], _stage.Asked);

        (bool CanPlay, bool IsComplete, bool IsCounted, string Count) Look() =>
            (play.Button.IsLive, play.Complete.IsActiveInScene, play.Stats.IsActiveInScene, play.Counter.Text);
    }

    [Theory]
    [InlineData(0, "Game it_harbour")]
    [InlineData(1, "Double it_harbour_Double")]
    public void The_classic_button_plays_without_stages_but_as_the_journey_wants(int iter, string started)
    {
        Choose("scroll_v1", stages: 1);
        _stage.Config.SetProgression(["it_harbour", "it_harbour_Double"]);
        _stage.Progress.SetIter(1);
        _stage.Prefs.SetMetaIter(iter);
        _stage.Open();
        _stage.Press(Key.Enter);
        Assert.Equal([started], _stage.Asked);
    }

    [Fact]
    public void Cards_follow_the_pointer_and_run_out_softly()
    {
        Choose("scroll_v3");
        _stage.Progress.GetData(0)!.Loop = 1;
        _stage.Progress.GetData(1)!.FindItem.AddRange(["a", "b", "c"]);
        _stage.Progress.SetIter(1);
        _stage.Open();
        var cards = _stage.Find<CardFacade>().ToArray();
        Assert.Equal((1, "3/45", true, false), Look(1));
        Assert.Equal((2, "0/60", false, true), Look(2));

        float start = 0;
        start = Scrolled();

        // Locked cards say what must be done, and nothing else.
        _stage.Tap(At(2).Photo);
        Assert.Empty(_stage.Asked);

        // Thrown upwards, the list goes on for some time, and then stands.
        _stage.Host.Drag(new(540, 500), new(540, 1300));
        var places = new List<float>();
        for (int i = 0; i < 3; i++)
        {
            places.Add(Scrolled());
            _stage.Host.Run(200);
        }
        Assert.InRange(places[0], 600, 900);
        Assert.InRange(places[1], places[0] + 300, 5000);
        Assert.Equal(places[1], places[2]);

        // The way back ends at the first place, which was finished. All of it was shown by the same few cards.
        for (int i = 0; i < 40; i++)
            _stage.Host.Scroll(new(540, 1000), 1);
        _stage.Host.Run(300);
        Assert.Equal((0, "30/30", false, false), Look(0));
        Assert.Equal(cards.ToHashSet(), [.. _stage.Find<CardFacade>()]);
        _stage.Tap(At(0).Photo);
        Assert.Equal([$"{SceneLoader.Name.Game} {_stage.Config.GetLevel(0).ID}"], _stage.Asked);

        CardFacade At(int iter) => _stage.Find<CardFacade>().Single(card => card.Iter == iter);

        // Whichever card shows it.
        float Scrolled() => _stage.Find<CardFacade>().Average(card => _stage.OnScreen(card).Y + 628 * card.Iter) - start;

        (int, string, bool CanPlay, bool IsLocked) Look(int iter) =>
            (At(iter).Iter, At(iter).Counter.Text, At(iter).Play.IsActiveInScene, At(iter).Padlock.Object.IsActiveInScene);
    }

    static void Choose(string style, int stages = 0) =>
        PelloqManager.Instance.Config.Record = new() { home_screen_style = style, stage_mode_enable = stages };
}
