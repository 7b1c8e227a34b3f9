using Code.Logic;
using Code.Services.Advertising;
using Mirvane.Foundation;
using Mirvane.PelloqSDK;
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
}
