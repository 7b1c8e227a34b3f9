namespace Code.Daily.UI;

/// <summary>The time is up: more of it for a clip, or home.</summary>
public class TimeoutPopup(
    DailyTimeoutPopupFacade facade,
    IWindowFactory windowFactory,
    IRewarded rewarded,
    ILocalization localization,
    TimeoutPopup.Context context
) : IInitializable, IDisposable
{
    bool _isAsking,
        _isOver;

    public virtual void Initialize()
    {
        localization.Write(facade.TimeLabel, Path.Localization.DailyTimeoutPath, TimeAddedPopup.Seconds(context.TimeToAdd));
        facade.AddTimeButton.Clicked += OnAddTimeClicked;
        facade.CloseButton.Clicked += OnCloseClicked;
    }

    /// <summary>A clip that still plays has no answer any more.</summary>
    public void Dispose() => _isOver = true;

    /// <summary>Gives the time and goes.</summary>
    protected void Reward() => Leave(() => context.OnReward(context.TimeToAdd));

    protected virtual void OnAddTimeClicked()
    {
        if (_isAsking || _isOver)
            return;
        _isAsking = true;
        rewarded.ShowRewarded(context.Placement, OnShown);
    }

    void OnShown(RewardedResult result)
    {
        _isAsking = false;
        if (_isOver)
            return;
        if (result == RewardedResult.Successful)
            Reward();
        else
            windowFactory.Explain(result, OnAddTimeClicked);
    }

    void OnCloseClicked()
    {
        if (!_isAsking)
            Leave(context.OnGiveUp);
    }

    /// <summary>What follows comes when the window is gone: before that the clock has nothing to run on.</summary>
    void Leave(Action answer)
    {
        if (_isOver)
            return;
        _isOver = true;
        facade.PopUp.Close(answer);
    }

    /// <param name="Placement">What the clip is called.</param>
    public sealed record Context(TimeSpan TimeToAdd, string Placement, Action<TimeSpan> OnReward, Action OnGiveUp);
}
