namespace Code.Services.Advertising;

/// <summary>
/// The puppets of the market. They play for a reward that the player has asked for, and in a break between two finds. A show lies
/// over everything, takes every touch, and always ends well. For goods of the shop they play one act more each time that they are asked
/// again soon, so that coins and searching stay worth something.
/// </summary>
public sealed class PuppetShow(Container container, ISound sound) : IInitializable
{
    const string Goods = "ad_rewarded_shop_";
    const int MostActs = 5;

    /// <summary>Seconds after which a show has one act again.</summary>
    const float Rest = 300;

    static readonly Dictionary<string, Art.Icon> Rewards = new()
    {
        [Path.Ads.Placements.Rewarded.MoreLifeCore] = Art.Icons.Heart,
        [Path.Ads.Placements.Rewarded.MoreTimeCore] = Art.Icons.Timer,
        [Path.Ads.Placements.Rewarded.DailyAddTime] = Art.Icons.Timer,
        [Path.Ads.Placements.Rewarded.ChallengeAddTime] = Art.Icons.Timer,
        [Path.Ads.Placements.Rewarded.DifferenceAddLife] = Art.Icons.Heart,
        [Path.Ads.Placements.Rewarded.LevelUpStamina] = Art.Icons.Shield,
        [$"{Goods}magnifier"] = Art.Icons.Magnifier,
        [$"{Goods}magnet"] = Art.Icons.Magnet,
        [$"{Goods}compass"] = Art.Icons.Compass,
        [$"{Goods}timer"] = Art.Icons.Timer,
        [$"{Goods}coins"] = Art.Icons.Coin,
    };

    int _acts;
    double _rested;

    public void Initialize() =>
        (PelloqManager.Instance.Ads.Clip, PelloqManager.Instance.Ads.Interstitial) = (PlayForRewardAsync, PlayBetweenAsync);

    async Task<bool> PlayForRewardAsync(string placement)
    {
        int acts = 1;
        if (placement.StartsWith(Goods, StringComparison.Ordinal))
        {
            acts = _acts = Time.RealNow < _rested ? Math.Min(_acts + 1, MostActs) : 1;
            _rested = Time.RealNow + Rest;
        }
        await PlayAsync(
            RewardShow.Template,
            acts,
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

    async Task PlayAsync(Template show, int acts = 1, Action<PuppetStage>? prepare = null)
    {
        var root = show.Create();
        App.Current.World.Scenes.Keep(root);
        container.InjectTree(root);
        var stage = root.Get<PuppetStage>()!;
        prepare?.Invoke(stage);
        await stage.PlayAsync(sound, acts);
        root.Destroy();
    }
}
