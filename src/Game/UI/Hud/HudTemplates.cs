using Code.Core.SniperMode;
using Code.Daily.UI;
using Code.Tutorial;
using Code.UI.StageComplete;
using Code.UI.Windows;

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
        [
            TouchBlocker,
            NoLifeWindows.Offer,
            NoLifeWindows.TimeOffer,
            NoLifeWindows.Gift,
            StageCompleteTemplate.Template,
            SpyglassView.Stick,
            TimeWindows.Added,
            SelectFacade.Template,
        ];

    public static IEnumerable<WindowsLibrary.Entry> WindowEntries =>
        [
            new(Window.TouchBlocker, new(new(TouchBlocker.Key))),
            new(Window.NoLifeCore, new(new(NoLifeWindows.Offer.Key))),
            new(Window.StageComplete, new(new(StageCompleteTemplate.Template.Key))),
            new(Window.NoTimeCore, new(new(NoLifeWindows.TimeOffer.Key))),
            new(Window.NoLifeOnFirstLevelCore, new(new(NoLifeWindows.Gift.Key))),
        ];
}
