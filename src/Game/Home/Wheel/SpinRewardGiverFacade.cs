namespace Code.UI.Spin;

/// <summary>The window with the prize of the wheel.</summary>
public sealed class SpinRewardGiverFacade : Component
{
    /// <summary>By how much a clip multiplies the prize.</summary>
    public int AdsScale = 2;

    public Button Collect = null!,
        CollectReward = null!;

    public Image Item = null!;

    public Label Count = null!,
        RewardLabel = null!;
}
