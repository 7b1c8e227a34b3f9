using System.Globalization;

namespace Code.Services.Advertising;

/// <summary>
/// Gives more quiet time for clips, with each one more than with the last. When the player has seen some, new ones come half a
/// day after the last.
/// </summary>
public sealed class StaminaLevel(
    StaminaFacade facade,
    IRewarded rewarded,
    IAdsTimer timer,
    IWindowFactory windows,
    ILocalization texts,
    Prefs prefs,
    StaminaLevel.Setting setting
) : IInitializable, ITickable
{
    const int TotalRewardCount = 7;

    static readonly TimeSpan Pause = TimeSpan.FromHours(12);

    /// <summary>Whole seconds that the button shows while there are no clips; -1 if it shows none.</summary>
    int _shown = -1;

    IReadOnlyList<StaminaUpperElement> Steps => facade.UpperElements;
    int Step => Math.Clamp(prefs.GetStaminaLevelState(), 0, Steps.Count - 1);

    public void Initialize()
    {
        foreach (var (step, seconds) in Steps.Zip(setting.Timeouts))
            step.Power = seconds;
        var marker = facade.ActiveElement;
        marker.Power = Steps[Step].Power;
        marker.Rect.AnchoredPosition = marker.Rect.AnchoredPosition with { X = Steps[Step].Rect.AnchoredPosition.X };
        facade.LevelUp.Clicked += LevelUp;
        Refill();
        Show();
    }

    public void Tick()
    {
        if (_shown < 0)
            return;
        Refill();
        Show();
    }

    void Refill()
    {
        var now = Time.Today;
        // The clock was ahead when the last clip was seen: without this there would be none until that day comes.
        if (prefs.GetStaminaRewardTime() > now)
            prefs.SetStaminaRewardTime(now);
        if (now - prefs.GetStaminaRewardTime() > Pause)
            prefs.SetStaminaRewardCount(TotalRewardCount);
    }

    void Show()
    {
        int clips = prefs.GetStaminaRewardCount();
        var wait = prefs.GetStaminaRewardTime() + Pause - Time.Today;
        int seconds = clips > 0 ? -1 : Math.Max(0, (int)wait.TotalSeconds);
        if (clips <= 0 && seconds == _shown)
            return;
        _shown = seconds;
        var look = facade.LevelUp.Object.Get<ButtonLook>()!;
        facade.LevelUp.IsInteractable = clips > 0;
        facade.CountLabel.Transform.Parent!.Object.IsActive = clips > 0;
        facade.CountLabel.Text = clips.ToString(CultureInfo.InvariantCulture);
        look.Icon!.Art = new Drawn(clips > 0 ? Art.Icons.Video : Art.Icons.Timer);
        if (clips > 0)
            texts.Write(look.Label!, "ui_free");
        else
            look.Label!.Text = wait.ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture);
    }

    void LevelUp() =>
        rewarded.ShowRewarded(
            Path.Ads.Placements.Rewarded.LevelUpStamina,
            result =>
            {
                if (!facade.Exists())
                    return;
                if (result == RewardedResult.Successful)
                    Grant();
                else
                    windows.Explain(result, LevelUp);
            }
        );

    void Grant()
    {
        int step = Step;
        timer.AddTime(Steps[step].Power);
        prefs.SetStaminaLevelState(Math.Min(step + 1, Steps.Count - 1));
        prefs.SetStaminaRewardCount(prefs.GetStaminaRewardCount() - 1);
        prefs.SetStaminaRewardTime(Time.Today);
        facade.PopUp.Close();
    }

    public sealed class Setting
    {
        /// <summary>Seconds that the clips give, one after the other.</summary>
        public IReadOnlyList<int> Timeouts { get; set; } = [];
    }
}
