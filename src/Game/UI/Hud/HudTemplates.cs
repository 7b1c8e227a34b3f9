using Code.Tutorial;

namespace Code.UI;

/// <summary>The windows that come up over the picture of a level.</summary>
public static class HudTemplates
{
    static readonly Template TouchBlocker = new(
        "windows/touch_blocker",
        static root =>
        {
            root.Rect.Stretch();
            root.Add<Blocker>();
        }
    );

    public static IEnumerable<Template> All =>
        [.. WindowEntries.Select(static window => window.Template), SpyglassView.Stick, TimeWindows.Added, SelectFacade.Template];

    public static IEnumerable<WindowsLibrary.Entry> WindowEntries =>
        [
            new(Window.TouchBlocker, TouchBlocker),
            new(Window.NoLifeCore, NoLifeWindows.Offer),
            new(Window.StageComplete, StageCompleteTemplate.Template),
            new(Window.NoTimeCore, NoLifeWindows.TimeOffer),
            new(Window.NoLifeOnFirstLevelCore, NoLifeWindows.Gift),
        ];
}
