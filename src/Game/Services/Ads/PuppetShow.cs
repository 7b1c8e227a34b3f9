using Code.Data;
using Code.Services.Audio;
using Mirvane.PelloqSDK;

namespace Code.Services.Advertising;

/// <summary>
/// The clip that players watch for a reward: a puppet show on the market, in which an orange searches, and finds what the player
/// is about to get. It lies over everything, takes every touch, and always ends well.
/// </summary>
public sealed class PuppetShow(Container container, ISound sound) : IInitializable
{
    static readonly Dictionary<string, Art.Icon> Rewards = new()
    {
        [Path.Ads.Placements.Rewarded.MoreLifeCore] = Art.Icons.Heart,
        [Path.Ads.Placements.Rewarded.MoreTimeCore] = Art.Icons.Timer,
        [Path.Ads.Placements.Rewarded.DifferenceAddLife] = Art.Icons.Heart,
        ["ad_rewarded_shop_magnifier"] = Art.Icons.Magnifier,
        ["ad_rewarded_shop_magnet"] = Art.Icons.Magnet,
        ["ad_rewarded_shop_compass"] = Art.Icons.Compass,
        ["ad_rewarded_shop_timer"] = Art.Icons.Timer,
        ["ad_rewarded_shop_coins"] = Art.Icons.Coin,
    };

    public void Initialize() => PelloqManager.Instance.Ads.Clip = PlayAsync;

    async Task<bool> PlayAsync(string placement)
    {
        var stage = PuppetStage.Template.Create();
        App.Current.World.Scenes.Keep(stage);
        container.InjectTree(stage);
        var puppets = stage.Get<PuppetStage>()!;
        puppets.Reward.Art = new Drawn(Rewards.GetValueOrDefault(placement, Art.Icons.GiftPlum));
        await puppets.PlayAsync(sound);
        stage.Destroy();
        return true;
    }
}
