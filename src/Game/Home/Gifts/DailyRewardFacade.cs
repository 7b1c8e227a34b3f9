namespace Code.UI.DailyReward;

/// <summary>The window with the gifts for coming back.</summary>
public sealed class DailyRewardFacade : Component
{
    public PopUp PopUp = null!;

    public Button Claim = null!;

    public DailyRewardCollect[] Elements = [];
    public DailyRewardGiftFacade[] Gifts = [];

    /// <summary>How long the player has been travelling.</summary>
    public Label DayLabel = null!;

    public BarLook ProgressBar = null!;
}

/// <summary>A gift on the long track.</summary>
public sealed class DailyRewardGiftFacade : Component
{
    public Button Button = null!;

    public SceneObject Notify = null!,
        Collect = null!;

    /// <summary>From this day on it can be claimed. The first is 0.</summary>
    public int Day;

    int _id;

    public event Action<DailyRewardGiftFacade>? Claim;

    public void Configure(int id) => _id = id;

    public int GetId() => _id;

    public void OnCollect() => Claim?.Invoke(this);

    protected override void OnEnabled() => Button.Clicked += OnCollect;

    protected override void OnDisabled() => Button.Clicked -= OnCollect;
}
