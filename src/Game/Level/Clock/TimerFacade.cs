namespace Code.Core.Timer;

/// <summary>The clock in the place of the lives.</summary>
public sealed class TimerFacade : Component
{
    const float FlashTime = .25f;

    public ClockLook Clock = null!;
    public Image Pill = null!;

    /// <summary>How much time fills the whole bar: as much as there ever was.</summary>
    double _total;

    public void UpdateTimer(double seconds)
    {
        _total = Math.Max(_total, seconds);
        Clock.Show(seconds, _total);
    }

    /// <summary>Whether the clock ticks.</summary>
    public void ClockActive(bool isActive) => Clock.IsTicking = isActive;

    /// <summary>A miss: the pill blushes.</summary>
    public void Hit()
    {
        Tween.CompleteAll(this);
        Pill.ColourTo(Art.Palette.Rose, FlashTime).Repeat(Loop.YoYo, 2).Of(this);
    }
}
