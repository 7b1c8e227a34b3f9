namespace Code.UI.DailyReward;

/// <summary>The days of the present week, and which of them is claimed next.</summary>
public interface IDailyRewardElements
{
    event Action? SelectReward;

    DailyRewardCollect? GetSelectReward();

    /// <summary>Goes on to the next day that waits to be claimed, if there is one.</summary>
    void ClearSelectReward();
}

/// <inheritdoc cref="IDailyRewardElements"/>
public sealed class DailyRewardElements(
    ILocalization localization,
    IDailyRewardSave save,
    DailyRewardFacade facade,
    DailyRewardRemoteData data
) : IInitializable, IDisposable, IDailyRewardElements
{
    DailyRewardCollect? _selected;

    public event Action? SelectReward;

    public DailyRewardCollect? GetSelectReward() => _selected;

    public void ClearSelectReward()
    {
        _selected = facade.Elements.FirstOrDefault(static cell => cell.GetCurrentState() == DailyRewardCollect.State.Notify);
        _selected?.Enter(DailyRewardCollect.State.Select);
    }

    public void Initialize()
    {
        int days = save.Count(),
            first = days / DailyRewardDays.Week * DailyRewardDays.Week;
        for (int i = 0; i < facade.Elements.Length; i++)
        {
            var cell = facade.Elements[i];
            int day = first + i;
            string name = localization.Get(Path.Localization.DailyRewardDay, day + 1) ?? $"Day {day + 1}";
            cell.Configure(data.Rewards.ElementAtOrDefault(i) ?? new(), day, name);
            var state = StateOf(day, days);
            if (state == DailyRewardCollect.State.Select)
                _selected = cell;
            cell.Enter(state);
            cell.Select += OnSelect;
        }
        if (_selected == null)
            ClearSelectReward();
    }

    public void Dispose()
    {
        foreach (var cell in facade.Elements)
            cell.Select -= OnSelect;
    }

    DailyRewardCollect.State StateOf(int day, int today) =>
        save.IsCollectElements(day) ? DailyRewardCollect.State.Collect
        : day == today ? DailyRewardCollect.State.Select
        : day < today ? DailyRewardCollect.State.Notify
        : DailyRewardCollect.State.Lock;

    void OnSelect(DailyRewardCollect cell)
    {
        _selected?.Enter(DailyRewardCollect.State.Notify);
        _selected = cell;
        cell.Enter(DailyRewardCollect.State.Select);
        SelectReward?.Invoke();
    }
}
