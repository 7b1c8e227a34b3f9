namespace Code.Daily.UI;

/// <summary>The same where the shop has timers: whoever owns one uses it, and needs no clip.</summary>
public sealed class TimerTimeoutPopup(
    DailyTimerTimeoutPopupFacade facade,
    IWindowFactory windowFactory,
    IRewarded rewarded,
    ILocalization localization,
    IReadOnlyConsumables consumables,
    IHintTrigger hint,
    TimeoutPopup.Context context
) : TimeoutPopup(facade, windowFactory, rewarded, localization, context)
{
    bool _isUsed;

    int Own => consumables.GetHintCount(HintType.Timer);

    public override void Initialize()
    {
        base.Initialize();
        facade.Own = Own;
    }

    protected override void OnAddTimeClicked()
    {
        if (_isUsed)
            return;
        if (Own <= 0)
        {
            base.OnAddTimeClicked();
            return;
        }
        _isUsed = true;
        hint.UseTimer();
        Reward();
    }
}
