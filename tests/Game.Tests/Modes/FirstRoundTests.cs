using System.Numerics;
using Code.Airplane;
using Code.Tutorial;
using Roamly.Engine;
using ITimer = Code.Daily.ITimer;

namespace Code.Tests;

/// <summary>The first level of pairs, and the first without colours.</summary>
public sealed class FirstRoundTests : IDisposable
{
    readonly PlayedGame _game = new(isNew: true);
    readonly Traveller _player;

    public FirstRoundTests() => _player = new(_game);

    public void Dispose() => _game.Dispose();

    List<IPickableItem> Hidden => _game.Get<ILevel>().GetHiddenItems();
    Prefs Save => _game.Get<Prefs>();

    [Fact]
    public void The_first_pair_is_shown_and_who_leaves_meanwhile_is_not_greeted_again()
    {
        _game.Play(0, Mode.Double);
        int all = Hidden.Count;
        // The curtain still opens: whoever clicks already must not miss the greeting.
        _game.Host.Tap(_game.Host.App.Screen.Size / 2);
        _player.Read("Double");
        _player.Press("Show me");
        _player.Read("Pick this one");
        Assert.Equal(10, Save.GetDoubleTutor());
        Press();
        _player.Read("And its twin");

        _game.Play(0, Mode.Double);
        _player.Read("Pick this one");
        string kind = _game.Get<ILevel>().GetHiddenItems().Find(item => item.Shine.IsPlaying)!.Type;
        Press();
        _player.Read("And its twin");
        Press();
        _player.Read("2/30");
        Assert.Equal((99, all - 2), (Save.GetDoubleTutor(), Hidden.Count));
        Assert.DoesNotContain(Hidden, item => item.Type == kind);

        // The praise is in nobody's way.
        _game.Host.Run(45);
        Assert.NotNull(_game.Find<PraiseFacade>());
        _game.Tap(Hidden[0]);
        Assert.Equal(Hidden[0], _game.Get<IDoubleItemCollectReader>().Item);
        _player.Wait(() => _game.Find<PraiseFacade>() == null, "the praise does not go");
        Leave();
    }

    /// <summary>
    /// The sixth place of the journey is the first with pairs, the tenth the first without colours. In the second
    /// round other things hide there.
    /// </summary>
    [Theory]
    [InlineData(5, Mode.Double, 2)]
    [InlineData(9, Mode.BW, 1)]
    [InlineData(27, Mode.BW, 1)]
    public void Misses_cost_lives_as_soon_as_the_guide_has_gone(int place, Mode mode, int shown)
    {
        _game.Play(place, mode);
        _player.Press("Show me");
        var ring = Vector2.Zero;
        for (int i = 0; i < shown; i++)
            ring = Press();
        _player.Wait(() => _game.Find<SelectFacade>() == null, "the guide does not go");
        // Many people click twice, wherever they click.
        _game.Host.Press(ring);
        _game.Host.Release(ring);
        _game.Host.Run(60);
        var lives = _game.Get<LifeFacade>().Count;
        Assert.Equal("10", lives.Text);
        _game.Tap(new Vector3(-17, -8, 0));
        Assert.Equal("9", lives.Text);
    }

    [Fact]
    public void The_first_thing_without_colours_is_shown()
    {
        _game.Play(0, Mode.BW);
        float zoom = _game.Get<ICameraReader>().GetZoom();
        _player.Read("An old photo");
        // Whoever is in a hurry presses anything.
        _game.Host.Run(60);
        _game.Host.App.RawInput.Report(new(RawKind.KeyPressed, Key: Key.Escape));
        _player.Read("No colours: look for the shape");
        Press();
        _player.Read("1/30");
        Assert.Equal(99, Save.GetBWTutorial());
        _game.Host.Run(60);
        Assert.Equal(zoom, _game.Get<ICameraReader>().GetZoom(), .001f);
        Leave();
        _game.Play(0, Mode.BW);
        _game.Host.Run(120);
        Assert.Empty(_game.Windows);
    }

    [Theory]
    [InlineData(120)]
    [InlineData(0)]
    public void The_first_thing_of_a_daily_picture_is_shown_while_the_clock_stands(int limit)
    {
        PelloqManager.Instance.Config.Record.daily_time_limit = limit;
        PlayToday();
        if (limit > 0)
            _player.Press("Start");
        _player.Read("Here is the first!");
        _game.Host.Run(120);
        Assert.Equal(limit, _game.Get<ITimer>().AvailableTime.TotalSeconds);
        Press();
        Assert.Equal(9, Hidden.Count);
        if (limit > 0)
            _player.Wait(() => _game.Get<ITimer>().AvailableTime.TotalSeconds < limit, "the clock does not run");
        Leave();
        PlayToday();
        if (limit > 0)
            _player.Press("Start");
        _game.Host.Run(60);
        Assert.Null(_game.Find<SelectFacade>());
    }

    [Fact]
    public void A_guided_find_that_wins_the_level_is_celebrated_as_a_win_alone()
    {
        Save.SetBWTutorial(99);
        _game.Play(0, Mode.BW);
        while (Hidden.Count > 1)
            _game.Tap(Hidden[0]);
        Save.SetBWTutorial(10);
        _game.Play(0, Mode.BW);
        Press();
        _player.Wait(() => _game.Windows.Contains(Window.WinWithCoin), "the level is not won");
        Assert.Equal((99, 1), (Save.GetBWTutorial(), _game.Windows.Count));
    }

    /// <summary>No release has ever saved them.</summary>
    [Theory]
    [InlineData(Mode.Double, 20)]
    [InlineData(Mode.Double, 39)]
    [InlineData(Mode.BW, 29)]
    [InlineData(Mode.BW, int.MaxValue)]
    public void Strange_numbers_in_the_save_make_no_button_deaf(Mode mode, int step)
    {
        Save.SetDoubleTutor(step);
        Save.SetBWTutorial(step);
        _game.Play(0, mode);
        Leave();
    }

    void PlayToday()
    {
        _game.Get<ISceneLoader>().Load(_game.Get<DailyConfig>().At(DailyConfig.Today)!);
        _player.Wait(
            () => _game.Find<GameUI>() != null && _game.Get<ICameraReader>().IsInitialize(),
            "the picture does not come"
        );
    }

    /// <summary>Presses what the guide shows, once she has shown how. Returns where that was.</summary>
    Vector2 Press()
    {
        _player.Wait(() => _game.Find<SelectFacade>() is { TouchLabel.Alpha: 1 }, "nothing can be pressed");
        var ring = _game.Find<SelectFacade>()!.Ring;
        var point = _game.Get<EnvironmentData>().UICamera.WorldToScreen(ring.Transform.Position);
        _player.Press(ring);
        return new(point.X, point.Y);
    }

    void Leave()
    {
        _player.Press(_game.Get<GameUI>().Close);
        _game.Host.Run(10);
        // Where nothing is kept, the player is asked.
        if (_player.Sees("Leave now?"))
            _player.Press("Leave");
        _player.Wait(() => _game.Find<GameUI>() == null, "there is no way home");
    }
}
