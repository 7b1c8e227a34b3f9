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

    [Fact]
    public void Free_goods_take_longer_for_whoever_wants_more_of_them_at_once()
    {
        using var stage = new WindowStage();
        int[] frames = new int[3],
            pale = new int[3];
        for (int i = 0; i < frames.Length; i++)
        {
            bool isOver = false;
            PelloqManager.Instance.Ads.ShowRewarded("ad_rewarded_shop_magnet", _ => isOver = true);
            for (; !isOver; frames[i]++)
            {
                stage.Host.Run(1);
                if (
                    stage
                        .Host.App.World.Scenes.FindAll<ClipPlayer>()
                        .Any(static show => show.Object.Get<CanvasGroup>()!.Alpha < 1)
                )
                    pale[i]++;
            }
        }
        Assert.InRange(frames[1], 1.9 * frames[0], 2.1 * frames[0]);
        Assert.InRange(frames[2], 2.9 * frames[0], 3.1 * frames[0]);
        // Between two acts nobody sees what is below.
        Assert.InRange(pale[2], pale[0] - 2, pale[0] + 2);
    }

    [Fact]
    public void The_game_stands_still_behind_an_intermission()
    {
        using var stage = new WindowStage();
        PelloqManager.Instance.Config.Record.roamly_ingame_ads_mode = "random";
        bool isOver = false;
        double before = Time.Now;
        Assert.True(PelloqManager.Instance.Ads.ShowInterstitial("anywhere", () => isOver = true));
        stage.Host.Run(170);
        Assert.Equal((before, false), (Time.Now, isOver));
        stage.Host.Run(30);
        Assert.True(isOver);
        Assert.InRange(Time.Now, before + .1, before + .5);
    }
}
