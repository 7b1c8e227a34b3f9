using Code.Airplane;

namespace Code.UI.DailyReward;

/// <summary>
/// Lets the gifts of the day open. On the last day of a week they come back until that day's is taken, for tomorrow it would be gone.
/// </summary>
public sealed class GiftRequest(ISessionViewer rules, OfferData data, Prefs prefs)
    : CommonOfferRequest(rules, data, Window.DailyReward)
{
    protected override bool IsDueToday(OfferRequestPrefs history) =>
        base.IsDueToday(history) || IsLastChance(new DailyRewardSave(prefs));

    static bool IsLastChance(DailyRewardSave save)
    {
        int today = save.Count();
        return (today + 1) % DailyRewardDays.Week == 0 && !save.IsCollectElements(today);
    }
}
