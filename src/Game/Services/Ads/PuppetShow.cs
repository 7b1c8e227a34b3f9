namespace Code.Services.Advertising;

/// <summary>
/// The puppets of the market. They play for a reward that the player has asked for, and in a break between two finds. A show lies
/// over everything, takes every touch, and always ends well.
/// </summary>
public sealed class PuppetShow(Container container, ISound sound) : IInitializable
{
    static readonly Dictionary<string, Art.Icon> Rewards = new()
    {
        [Path.Ads.Placements.Rewarded.MoreLifeCore] = Art.Icons.Heart,
        [Path.Ads.Placements.Rewarded.MoreTimeCore] = Art.Icons.Timer,
        [Path.Ads.Placements.Rewarded.DailyAddTime] = Art.Icons.Timer,
        [Path.Ads.Placements.Rewarded.ChallengeAddTime] = Art.Icons.Timer,
        [Path.Ads.Placements.Rewarded.DifferenceAddLife] = Art.Icons.Heart,
        [Path.Ads.Placements.Rewarded.LevelUpStamina] = Art.Icons.Shield,
        ["ad_rewarded_shop_magnifier"] = Art.Icons.Magnifier,
        ["ad_rewarded_shop_magnet"] = Art.Icons.Magnet,
        ["ad_rewarded_shop_compass"] = Art.Icons.Compass,
        ["ad_rewarded_shop_timer"] = Art.Icons.Timer,
        ["ad_rewarded_shop_coins"] = Art.Icons.Coin,
    };

    public void Initialize() =>
        (PelloqManager.Instance.Ads.Clip, PelloqManager.Instance.Ads.Interstitial) = (PlayForRewardAsync, PlayBetweenAsync);

    async Task<bool> PlayForRewardAsync(string placement)
    {
        await PlayAsync(
            RewardShow.Template,
            stage => stage.Reward!.Art = new Drawn(Rewards.GetValueOrDefault(placement, Art.Icons.GiftPlum))
        );
        return true;
    }

    /// <summary>The game stands still meanwhile: nobody may miss a celebration, or lose time on a clock.</summary>
    async Task<bool> PlayBetweenAsync(string placement)
    {
        float scale = Time.Scale;
        Time.Scale = 0;
        try
        {
            await PlayAsync(Intermission.Template);
        }
        finally
        {
            Time.Scale = scale;
        }
        return true;
    }

    async Task PlayAsync(Template show, Action<PuppetStage>? prepare = null)
    {
        var root = show.Create();
        App.Current.World.Scenes.Keep(root);
        container.InjectTree(root);
        var stage = root.Get<PuppetStage>()!;
        prepare?.Invoke(stage);
        await stage.PlayAsync(sound);
        root.Destroy();
    }
}
