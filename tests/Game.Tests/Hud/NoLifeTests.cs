using Roamly.Engine;

namespace Code.Tests;

public sealed class NoLifeTests : IDisposable
{
    const string Clip = "ad_rewarded_roamly_add_life";

    readonly HudStage _stage = new();
    readonly CoreNoLifeView _view;
    readonly SceneObject _window;

    public NoLifeTests()
    {
        for (int i = 0; i < 20; i++)
            _stage.AddThing("cat", new(i, 0), isFound: i < 5);
        _stage.Play();
        var dialog = _stage.Get<IWindowFactory>().CreateWindow<IDialog>(Window.NoLifeCore, false);
        dialog.SetAcceptCallback(() => _stage.Asked.Add("go on"));
        dialog.SetDenyCallback(() => _stage.Asked.Add("leave"));
        _view = (CoreNoLifeView)dialog;
        _window = _view.Object;
        _stage.Host.Run(60);
        _stage.Asked.Clear();
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void It_says_how_near_the_end_was_and_what_a_clip_gives()
    {
        var progress = _window.GetBelow<CoreNoLifeProgress>()!;
        Assert.Equal(
            ("5/20", "Only 15 things left to find", .25f),
            (progress.Count!.Text, progress.Left.Text, progress.Bar!.Value)
        );
        var bar = Bounds.Of(progress.Bar!.Rect.Area, progress.Bar!.Transform.ToWorld);
        Assert.Equal(bar.Min.X + bar.Size.X / 4, progress.Pointer!.Position.X, .001f);
        Assert.Equal("5 more hearts", _window.GetBelow<NoLifeDescription>()!.Description.Text);
    }

    [Fact]
    public void Only_the_last_clip_counts_and_ends_the_window()
    {
        _stage.Tap(_view.MoreLife);
        _view.MoreLife.Click();
        _stage.Clips.Dequeue()(RewardedResult.Successful);
        Assert.Equal([Clip, Clip], _stage.Asked);
        _stage.Clips.Dequeue()(RewardedResult.Successful);
        _view.MoreLife.Click();
        _view.Exit.Click();
        _stage.Host.Run(30);
        Assert.Equal([Clip, Clip, "go on", "close NoLifeCore"], _stage.Asked);
        Assert.False(_window.Exists());
    }

    [Theory]
    [InlineData(RewardedResult.NoInternet, "open NoInternetDialog")]
    [InlineData(RewardedResult.NotAvailable, "open NoAdsDialog")]
    [InlineData(RewardedResult.Failed, "open SomethingWrongDialog")]
    public void A_clip_that_fails_can_be_tried_again_until_the_player_leaves(RewardedResult result, string window)
    {
        _view.MoreLife.Click();
        _stage.Clips.Dequeue()(result);
        Assert.Equal([Clip, window], _stage.Asked);
        var trouble = _stage.Get<IWindowFactory>().GetRoot().Children[^1].Object.Get<HudStage.Note>()!;
        trouble.Accept!();
        Assert.Equal([Clip, window, Clip], _stage.Asked);
        _view.Exit.Click();
        Assert.Equal("leave", _stage.Asked[^1]);
        _stage.Clips.Dequeue()(RewardedResult.Successful);
        trouble.Accept();
        _stage.Host.Run(30);
        Assert.Equal([Clip, window, Clip, "leave", "close NoLifeCore"], _stage.Asked);
    }
}
