using Mirvane.PelloqSDK;
using Roamly.Engine;

namespace Code.Tests;

public sealed class PuppetShowTests
{
    [Fact]
    public void The_clip_takes_every_touch_and_ends_by_itself()
    {
        using var stage = new WindowStage();
        int touches = 0;
        var screen = new SceneObject("below", stage.Windows.GetRoot());
        screen.Rect.Stretch();
        screen.Add<Blocker>();
        screen.Add<Button>().Clicked += () => touches++;
        stage.Host.Tap(new(500, 500));
        bool? earned = null;
        PelloqManager.Instance.Ads.ShowRewarded("anywhere", result => earned = result);
        stage.Host.Run(60);
        stage.Host.Tap(new(500, 500));
        Assert.Equal((1, null), (touches, earned));
        stage.Host.Run(150);
        stage.Host.Tap(new(500, 500));
        Assert.Equal((2, true), (touches, earned));
    }
}
