using Code.Tutorial;
using static Code.Data.Path.Ads.Placements;

namespace Code.Services.Advertising;

/// <inheritdoc cref="IAdsPlayer"/>
public sealed class AdsPlayer(
    IInterstitial interstitial,
    IWindowFactory factory,
    WindowsLibrary windows,
    ITutorialStateTracker tutorialStateTracker,
    BreakRules rules
) : IAdsPlayer
{
    static readonly Dictionary<string, Window> Announcements = new()
    {
        ["popup_info_v1"] = Window.CollectItemsDialog,
        ["stage_complete_v1"] = Window.StageComplete,
    };

    public void StartLevel()
    {
        if (tutorialStateTracker.IsCompleted())
            interstitial.ShowInterstitial(Interstitial.LevelStarted);
    }

    public void MiddleGameAds(string placement, Action? callback = null)
    {
        if (DrawAnnouncement(placement) is { } window)
        {
            var announcement = factory.CreateWindow<IDialog>(window, includeSafeArea: false);
            announcement.SetAcceptCallback(() => interstitial.ShowInterstitial(placement, callback));
            announcement.SetDenyCallback(callback);
        }
        else
            interstitial.ShowInterstitial(placement, callback);
    }

    public void CompleteLevel() => interstitial.ShowInterstitial(Interstitial.LevelFinished);

    public void CloseWinScreenLevel() => interstitial.ShowInterstitial(Interstitial.WinScreenClose);

    /// <summary>
    /// The window of a finished stage asks for a break itself: none may come before that, or there would be no end.
    /// </summary>
    Window? DrawAnnouncement(string placement)
    {
        var names = rules.Announcements;
        if (placement == Interstitial.StageComplete || names.Count == 0)
            return null;
        string name = names[Chance.Range(0, names.Count)];
        return Announcements.TryGetValue(name, out var window) && windows.Has(window) ? window : null;
    }

    /// <summary>The windows as the configuration holds them.</summary>
    public sealed class Settings
    {
        public IReadOnlyList<string> popup_ids { get; set; } = [];
    }
}
