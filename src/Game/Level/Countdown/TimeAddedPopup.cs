namespace Code.Daily.UI;

/// <summary>Says how much time there is now. The clock runs on when the player has read it.</summary>
public sealed class TimeAddedPopup(ILocalization localization, DailyTimeAddedPopupFacade facade, TimeAddedPopup.Context context)
    : IInitializable
{
    public void Initialize()
    {
        localization.Write(facade.TimeLabel, "daily_time", Seconds(context.TimeToAdd));
        facade.ContinueButton.Clicked += () => facade.PopUp.Close(context.OnComplete);
    }

    /// <summary>As windows write it.</summary>
    public static int Seconds(TimeSpan time) => (int)MathF.Round((float)time.TotalSeconds);

    public sealed record Context(TimeSpan TimeToAdd, Action OnComplete);
}
