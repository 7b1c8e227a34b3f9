using Roamly.Engine;

namespace Code.Tests;

public sealed class WinTests
{
    [Fact]
    public void The_coins_of_the_win_fly_before_the_level_is_left()
    {
        using var stage = new WindowStage();
        var stock = stage.Get<IConsumables>();
        stock.AddHints(HintType.Coin, 65, HintPrice.Free);
        var view = Open(stage, Window.WinWithCoin);
        var coins = view.Object.Get<WinWithCoinFacade>()!;
        Assert.Equal(("40", "+25"), (coins.HeaderCoinCountText.Text, coins.WidgetCoinCountText.Text));
        stage.Tap(view.Complete);
        stage.Tap(view.Complete);
        Assert.Empty(stage.Asked);
        stage.Host.RunUntil(() => stage.Asked.Count > 0, 120);
        Assert.Equal("65", coins.HeaderCoinCountText.Text);
        stage.Host.Run(120);
        Assert.Equal(["home"], stage.Asked);
        Assert.Equal(65, stock.GetHintCount(HintType.Coin));
    }

    [Theory]
    [InlineData(Window.Win)]
    [InlineData(Window.WinWithCoin)]
    public void Without_coins_in_the_game_one_press_leaves(Window window)
    {
        using var stage = new WindowStage(coins: new());
        var view = Open(stage, window);
        Assert.False(view.Object.Get<WinWithCoinFacade>()?.HeaderCoinsRoot.IsActive ?? false);
        stage.Tap(view.Complete);
        stage.Tap(view.Complete);
        Assert.Equal(["home"], stage.Asked);
        Assert.Equal(0, stage.Get<IConsumables>().GetHintCount(HintType.Coin));
    }

    [Fact]
    public void The_music_makes_room_and_comes_back_when_the_window_has_gone()
    {
        using var stage = new WindowStage();
        var music = stage.Get<IMusicEditor>();
        music.SetVolume(.8f);
        for (int level = 0; level < 2; level++)
        {
            var view = Open(stage, Window.Win);
            Assert.Equal(.8f * .35f, music.GetVolume(), .001f);
            stage.Windows.CloseWindow(view.Object);
            // The next win comes while the music is still on its way back.
            stage.Host.Run(180);
            Assert.InRange(music.GetVolume(), .3f, .7f);
        }
        stage.Host.Run(150);
        Assert.Equal(.8f, music.GetVolume());
    }

    [Fact]
    public void Each_wave_of_fireworks_comes_once_and_goes_with_the_window()
    {
        using var stage = new WindowStage();
        var view = Open(stage, Window.Win);
        var waves = view.FireworksRoot.Children.Select(wave => wave.Object).ToArray();
        Assert.Equal(2, waves.Length);
        view.StartFireworkTrigger();
        view.PostFireworkTrigger();
        Assert.Equal(2, view.FireworksRoot.Children.Count);
        stage.Windows.CloseWindow(view.Object);
        stage.Host.Run();
        Assert.DoesNotContain(waves, wave => wave.Exists());
    }

    static WinUIFacade Open(WindowStage stage, Window window)
    {
        var view = stage.Windows.CreateWindow<WinUIFacade>(window, includeSafeArea: false);
        stage.Host.Run(120);
        return view;
    }
}
