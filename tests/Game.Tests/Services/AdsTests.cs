using Roamly.Engine;

namespace Code.Tests;

public sealed class AdsTests
{
    [Theory]
    [InlineData(true, true, RewardedResult.Successful, true)]
    [InlineData(true, false, RewardedResult.Failed, true)]
    [InlineData(false, false, RewardedResult.Successful, false)]
    public void A_clip_that_was_watched_pays(bool active, bool watched, RewardedResult expected, bool shows)
    {
        using var host = new HeadlessHost();
        AppHost.InitializeAsync();
        var prefs = new Prefs(new());
        prefs.SetAdActive(active);
        var clip = new TaskCompletionSource<bool>();
        PelloqManager.Instance.Ads.Clip = _ => clip.Task;
        var ads = new Ads(prefs);

        var results = new List<RewardedResult>();
        Watch().Forget();
        Assert.Equal((shows, !shows), (ads.IsAdActive, results.Count == 1));
        if (shows)
            ads.ShowRewarded("place", second => Assert.Equal(RewardedResult.NotAvailable, second));
        clip.SetResult(watched);
        host.RunUntil(() => results.Count > 0);

        Assert.Equal([expected], results);
        Assert.False(ads.IsAdActive);

        async Task Watch() => results.Add(await ads.ShowRewardedAsync("place"));
    }

    [Fact]
    public void Ads_that_are_not_there_or_switched_off_hold_nobody_up()
    {
        using var host = new HeadlessHost();
        AppHost.InitializeAsync();
        var prefs = new Prefs(new());
        var ads = new Ads(prefs);
        var heard = new List<string>();
        ads.OnShowInterstitial += () => heard.Add("shown");
        ads.ShowInterstitial("start", () => heard.Add("on at once"));

        var ad = new TaskCompletionSource<bool>();
        PelloqManager.Instance.Ads.Interstitial = _ => ad.Task;
        Assert.False(ads.IsInterstitialAvailable("start"));
        PelloqManager.Instance.Config.Record.roamly_ingame_ads_mode = "random";
        Assert.True(ads.IsInterstitialAvailable("start"));
        ads.ShowInterstitial("start", () => heard.Add("on after it"));
        Assert.True(ads.IsAdActive);
        ad.SetResult(true);
        host.RunUntil(() => !ads.IsAdActive);
        prefs.SetAdActive(false);
        ads.ShowInterstitial("start", () => heard.Add("switched off"));
        Assert.Equal(["on at once", "shown", "on after it", "switched off"], heard);
    }

    [Fact]
    public void The_interface_makes_room_for_a_banner()
    {
        using var host = new HeadlessHost();
        var ads = new Ads(new Prefs(new()));
        var area = new SafeArea();
        ads.Initialize();
        new BannerSafeArea(area, ads).Initialize();
        var all = area.Bounds;
        ads.ShowBanner();
        Assert.Equal((BannerStatus.Hidden, all), (ads.BannerStatus, area.Bounds));

        PelloqManager.Instance.Ads.BannerHeight = 100;
        int changes = 0;
        area.Change += () => changes++;
        ads.ShowBanner();
        ads.ShowBanner();
        Assert.Equal((100, all.Max.Y, 1), (area.Bounds.Min.Y, area.Bounds.Max.Y, changes));
        ads.HideBanner();
        Assert.Equal(all, area.Bounds);
    }
}
