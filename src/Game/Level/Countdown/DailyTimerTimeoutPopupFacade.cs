namespace Code.Daily.Facades;

/// <summary>The same with the player's own timers, or a film reel if there are none.</summary>
public sealed class DailyTimerTimeoutPopupFacade : DailyTimeoutPopupFacade
{
    public SceneObject AdsImage = null!,
        Timer = null!;

    public Label HintCountLabel = null!;

    public int Own
    {
        set
        {
            AdsImage.IsActive = value <= 0;
            Timer.IsActive = value > 0;
            HintCountLabel.Text = $"{value}";
        }
    }
}
