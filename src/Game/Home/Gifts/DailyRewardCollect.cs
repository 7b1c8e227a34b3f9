namespace Code.UI.DailyReward;

/// <summary>One day of the week.</summary>
public sealed class DailyRewardCollect : Component
{
    /// <summary>The marks: claimed, still to come, to be claimed.</summary>
    public SceneObject Collect = null!,
        Locker = null!,
        Notify = null!;

    public Image Background = null!;
    public Button Button = null!;
    public Label DayLabel = null!;

    /// <summary>None on a day that keeps its surprise.</summary>
    public DailyRewardItem[] Items = [];

    /// <summary>The last day of the week takes a whole row.</summary>
    public bool IsWide;

    Data _data = new();
    int _day;
    State _state;

    /// <summary>Raised when the player wants to claim this day.</summary>
    public event Action<DailyRewardCollect>? Select;

    public enum State
    {
        None,
        Default,
        Lock,

        /// <summary>A day that has passed, and can still be claimed.</summary>
        Notify,

        /// <summary>What the button claims.</summary>
        Select,
        Collect,
    }

    public Data GetData() => _data;

    /// <summary>The day, counted from the player's first.</summary>
    public int GetId() => _day;

    public State GetCurrentState() => _state;

    public void Configure(Data data, int day, string name)
    {
        (_data, _day, DayLabel.Text) = (data, day, name);
        foreach (var (view, item) in Items.Zip(data.Items))
            view.Configure(item);
    }

    public void Enter(State state)
    {
        if (state == _state)
            return;
        _state = state;
        Collect.IsActive = state == State.Collect;
        Locker.IsActive = state == State.Lock;
        Notify.IsActive = state == State.Notify;
        Button.IsInteractable = state == State.Notify;
        Background.Art = new Drawn(new Art.GiftDay(Look(state)) { Wide = IsWide });
        DayLabel.Colour = state == State.Lock || IsWide ? Art.Palette.Ink : Art.Palette.Cream;
        foreach (var item in Items)
            item.Icon.State = state == State.Collect ? ArtState.Disabled : ArtState.Normal;
    }

    public void SelectReward() => Select?.Invoke(this);

    protected override void OnEnabled() => Button.Clicked += SelectReward;

    protected override void OnDisabled() => Button.Clicked -= SelectReward;

    static Art.DayKind Look(State state) =>
        state switch
        {
            State.Notify => Art.DayKind.Open,
            State.Select => Art.DayKind.Chosen,
            State.Collect => Art.DayKind.Done,
            _ => Art.DayKind.Plain,
        };

    public sealed class Data
    {
        public DailyRewardItem.Data[] Items = [];
    }
}
