using System.Numerics;
using Code.Core;
using Code.Core.Life;
using Code.Data;
using Code.Logic;
using Code.Services.Audio;
using Code.UI;
using Roamly.Engine;

namespace Code.Tests;

public sealed class PlayedLevelTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("player").FullName;
    LevelStage _stage;

    public PlayedLevelTests() => _stage = new(_folder);

    List<IPickableItem> Hidden => _stage.Get<ILevel>().GetHiddenItems();
    string Lives => _stage.Get<GameUI>().Life.Count.Text;

    public void Dispose()
    {
        _stage.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>Taps on the water, where nothing is.</summary>
    void Miss() => _stage.Tap(new Vector3(-17, -8, 0));

    void FindAll()
    {
        while (Hidden.Count > 0)
        {
            int left = Hidden.Count;
            _stage.Tap(Hidden[0]);
            Assert.Equal(left - 1, Hidden.Count);
        }
    }

    [Fact]
    public void The_last_find_wins_the_level_and_opens_the_next_one()
    {
        _stage.Play(0);
        Assert.Equal(30, Hidden.Count);
        FindAll();
        Assert.True(_stage.Get<IWinObserver>().IsCompleted);
        // The last find is still on its way.
        Assert.Empty(_stage.Seen);
        _stage.Host.RunUntil(() => _stage.Seen.Count > 0);
        Assert.Equal(["WinWithCoin"], _stage.Seen);
        Assert.Equal(1, _stage.Get<IProgress>().GetIter());
        Assert.True(_stage.Get<IProgress>().GetData(1)!.Unlock);
    }

    [Fact]
    public void Finds_are_saved_while_the_level_goes_on()
    {
        string saved = $"{_folder}/saved.json",
            killed = Directory.CreateDirectory($"{_folder}/killed").FullName;
        _stage.Play(0);
        string last = Hidden[2].UniqueId.Id;
        for (int i = 0; i < 3; i++)
            _stage.Tap(Hidden[0]);
        string[] left = [.. Hidden.Select(item => item.UniqueId.Id)];
        _stage.Host.RunUntil(() => File.Exists(saved) && File.ReadAllText(saved).Contains(last));
        File.Copy(saved, $"{killed}/saved.json");
        _stage.Dispose();

        _stage = new(killed);
        _stage.Play(0);
        Assert.Equal(left, Hidden.Select(item => item.UniqueId.Id));
        Assert.Equal("3/30", _stage.Get<GameUI>().Object.GetBelow<ProgressBarFacade>()!.Bar.Label!.Text);
    }

    [Fact]
    public void Without_lives_beginners_get_endless_ones_and_others_a_choice()
    {
        _stage.Play(0);
        Assert.Equal("10", Lives);
        for (int i = 0; i < 11; i++)
            Miss();
        // The window was there already when the last finger came down.
        Assert.Equal(["NoLifeOnFirstLevelCore"], _stage.Seen);
        _stage.Window.Deny!();
        Assert.Equal("∞", Lives);

        _stage.Get<IProgress>().SetIter(1);
        _stage.Play(1);
        _stage.Tap(Hidden[0]);
        for (int i = 0; i < 10; i++)
            Miss();
        Assert.Equal("NoLifeCore", _stage.Seen[^1]);
        _stage.Window.Accept!();
        Assert.Equal("5", Lives);
        for (int i = 0; i < 5; i++)
            Miss();
        _stage.Window.Deny!();
        Assert.Equal("home", _stage.Seen[^1]);
        _stage.Play(1);
        Assert.Equal(("10", 45), (Lives, Hidden.Count));
    }

    [Fact]
    public void Hints_can_hold_back_what_a_miss_costs_until_the_level_is_won()
    {
        _stage.Play(0);
        var lives = _stage.Get<ILifeEditor>();
        lives.Stop();
        Miss();
        Assert.Equal("10", Lives);
        lives.Start();
        lives.Start();
        Miss();
        Assert.Equal("9", Lives);
        FindAll();
        lives.Start();
        Miss();
        Assert.Equal("9", Lives);
    }

    [Fact]
    public void A_level_in_which_everything_was_found_is_won_at_once()
    {
        _stage.Play(0);
        _stage.Get<IProgress>().GetData("it_harbour").FindItem = [.. Hidden.Select(item => item.UniqueId.Id)];
        _stage.Play(0);
        Assert.Empty(Hidden);
        _stage.Host.RunUntil(() => _stage.Seen.Contains("WinWithCoin"));
    }

    [Fact]
    public void Who_leaves_during_the_celebration_sees_no_window_and_hears_everything_as_before()
    {
        _stage.Play(0);
        FindAll();
        var sound = _stage.Get<ISoundEditor>();
        _stage.Host.RunUntil(() => sound.GetVolume() < 1);
        _stage.Play(1);
        _stage.Host.Run(120);
        Assert.Equal(1, sound.GetVolume());
        Assert.Empty(_stage.Seen);
    }
}
