namespace Code.UI;

/// <summary>What the game gives away at home, as the configuration says.</summary>
public sealed class CommonRemoteData
{
    /// <summary>The sectors of the wheel, clockwise.</summary>
    public List<SpinItem> SpinItems = [];

    public DailyRewardRemoteData RewardData = new();

    public static CommonRemoteData Read() =>
        AppHost.RemoteConfig.Get<CommonRemoteData>(Path.RemoteConfig.Keys.RewardOfferList) ?? new();
}
