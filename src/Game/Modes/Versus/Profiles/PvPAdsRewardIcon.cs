namespace Code.Core.PvP;

/// <summary>Shows on a button that a match costs a clip, if it does.</summary>
public sealed class PvPAdsRewardIcon : Component
{
    protected override void OnCreated() =>
        Object.IsActive =
            AppHost.RemoteConfig.Get<string>(Path.RemoteConfig.Keys.PvPEnterPrice) == Path.RemoteConfig.PvPEnterPrice.Reward;
}
