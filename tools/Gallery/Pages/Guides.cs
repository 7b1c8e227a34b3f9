/*
 * Builds what the lessons point at, namely two play buttons and a navigation bar, and a list of
 * four buttons that start them. The lessons work on the windows, preferences and progress of the
 * level shared through Breaks. A press goes through one check that the level is ready and then
 * calls the chosen action, which makes a new lesson or opens a window.
 */
using Code.Airplane;
using Code.Core;
using Code.Daily.Facades;
using Code.Data;
using Code.Logic;
using Code.Tutorial;
using Code.UI.Element;
using Code.UI.Windows;

namespace Roamly.Gallery.Showing;

/// <summary>
/// How the guide helps at home. The game itself shows neither the way to the daily pictures nor introductions side by side.
/// </summary>
static class Guides
{
    /// <summary>
    /// Place 1 stays free between the two tabs.
    /// </summary>
    static readonly NavigationTab[] Tabs =
    [
        new("home", Window.HomeTab, Art.Icons.Home, Art.Panel.Tile(Art.Palette.Coral), "Home") { Place = 0 },
        new("daily", Window.CalendarTab, Art.Icons.Daily, Art.Panel.Tile(Art.Palette.Sea), "Daily") { Place = 2 },
    ];

    public static void Build(SceneObject page)
    {
        var level = Breaks.Level.Value;
        // The button is set while the component is being added, since Way starts without one and
        // GetButton hands it on as it is.
        var play = page.Add<Way>(way =>
            way.Button = page.Button(Art.Button.Main, (240, 300, 600, 176), Words.Plain("Play"), 88, Art.Icons.Play, 92)
        );
        var day = page.Add<CalendarFacade>(day =>
            day.Play = page.Button(Art.Button.Main, (240, 500, 600, 176), Words.Plain("Play"), 88, Art.Icons.Daily, 110)
        );
        var counter = page.Layer("Counter");
        var bar = NavigationBar.Build(counter, Tabs, page.Add<Daylight>());
        counter.Rect.AnchoredPosition = new(0, 240);
        (string Name, Action Show)[] lessons =
        [
            ("Where the journey goes on", () => ShowPlay(level, play)),
            ("Where the daily pictures are", () => ShowTab(level, bar)),
            ("How to begin one", () => new DailyTutorSecond(level.Windows, day, level.Get<Prefs>()).Initialize()),
            ("Introductions side by side", () => level.Open(Window.ModeIntroView)),
        ];
        for (int i = 0; i < lessons.Length; i++)
        {
            var (name, show) = lessons[i];
            page.Button(Art.Button.Quiet, (140, 730 + i * 140, 800, 116), Words.Plain(name), 48).Clicked += () =>
            {
                // Until the level is ready a press does nothing and isn't remembered; it has to be
                // made again.
                if (level.IsReady)
                    show();
            };
        }
    }

    /// <summary>
    /// Initialize comes before MenuInitialize, on the same new lesson.
    /// </summary>
    static void ShowPlay(LevelWindows level, Way way)
    {
        var lesson = new PlayTutor(level.Windows, way, level.Get<Prefs>());
        lesson.Initialize();
        lesson.MenuInitialize();
    }

    static void ShowTab(LevelWindows level, NavigationBar bar)
    {
        var progress = level.Get<IProgress>();
        // One found item is put into the shared progress before the lesson is made from it. The
        // entry for 0 must exist, or this line throws.
        progress.GetData(0)!.FindItem = ["one"];
        new DailyTutorFirst(level.Windows, progress, bar, level.Get<Prefs>()).LateInitialize();
    }

    /// <summary>A button that leads nowhere.</summary>
    sealed class Way : Component, IPlayFacade
    {
        /// <summary>
        /// Subscribers are dropped, as this button has no animation that could complete.
        /// </summary>
        public event Action? AnimationComplete
        {
            add { }
            remove { }
        }

        public Button Button { get; set; } = null!;

        /// <summary>
        /// There is no clip to give, so a lesson used with Way has to get by with GetButton.
        /// </summary>
        public ClipPlayer GetAnimation() => throw new NotSupportedException();

        public Button GetButton() => Button;
    }
}
