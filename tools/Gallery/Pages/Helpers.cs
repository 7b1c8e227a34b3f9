/*
 * Attaches small components to things drawn on the spot and hands them the parts they work on.
 * Build calls four sections from top to bottom, which share nothing but the page. Swinging and
 * Counting show parts at work by themselves or by a slider, Messages and Questions what follows a
 * press. Ask makes the popup that both questions use.
 */
using Code.UI.Element;

namespace Roamly.Gallery.Showing;

/// <summary>Small parts that do one thing each, by themselves or at a press.</summary>
static class Helpers
{
    public static void Build(SceneObject page)
    {
        Swinging(page);
        Counting(page);
        Messages(page);
        Questions(page);
    }

    static void Swinging(SceneObject page)
    {
        page.Image(Art.Panel.Card, (60, 310, 960, 330));
        var cat = page.Image(new Art.Thing("Cat"), 220, 480, 170);
        // The target is a position, not a distance, so it is worked out from where the cat already
        // lies: 220 plus 280 brings it to 500, short of the star at 780.
        cat.Object.Add<Code.UI.Element.Mover>(mover => mover.EndMove = cat.Transform.LocalPosition + new Vector3(280, 0, 0));
        page.Image(Art.Icons.Star, 780, 480, 170).Object.Add<Scaler>(static scaler => scaler.EndScale = new(1.3f));
    }

    /// <summary>A bar that comes in from above, shown as far as the slider says, and words with numbers in them.</summary>
    static void Counting(SceneObject page)
    {
        page.Image(Art.Panel.Card, (60, 690, 960, 400));
        // Draws nothing; it only marks where the bar comes from, 410 above its resting place.
        var start = page.Group("Start", (130, 330, 820, 60));
        var bar = page.Group("Bar", (130, 740, 820, 60));
        bar.Add<BarAnimator>(bar => bar.StartPosition = start.Transform);
        // The mask sits on the bar itself, so it cuts the fill that is added to the bar next. The
        // fill has the bar's full size, and only the mask decides how much of it shows.
        var progress = bar.Add<RectMaskProgressBar>(progress => progress.Mask = bar.Add<RectMask>());
        bar.Image(new Art.ProgressFill { Colour = Art.Palette.Sun }, (130, 740, 820, 60));
        var slider = page.Slider((130, 850, 820, 70), 0, 1);
        slider.Changed += share => progress.Progress = share;
        // Comes after the handler is attached, so that a change raised here reaches the bar.
        slider.Value = .6f;
        var date = page.Label("", (130, 940, 380, 120), 44, paragraph: true);
        date.Object.Add<DateSetter>(today => today.Date = date);
        // The {0} is the gap for the value, so 12 should read "12 places".
        var count = page.Label("{0} places", 750, 1000, 50);
        count.Object.Add<ViewValueSetter>(places => (places.Text, places.Value) = (count, 12));
    }

    /// <summary>A press on what is locked says why.</summary>
    static void Messages(SceneObject page)
    {
        var panel = page.Image(new Art.AmountPill(), (240, 1120, 600, 90)).Object;
        var words = panel.Label("", 540, 1164, 44, colour: Art.Palette.Cream, room: 540);
        var info = panel.Add<InfoBanner>(info =>
        {
            (info.Panel, info.Label) = (panel.Add<CanvasGroup>(), words);
            // Starts unseen, as there is nothing to say before a locked button is pressed.
            info.Panel.Alpha = 0;
        });
        (Art.Icon Icon, string Text)[] locked = [(Art.Icons.Daily, "Opens tomorrow"), (Art.Icons.Versus, "Nobody is here yet")];
        for (int i = 0; i < locked.Length; i++)
        {
            var button = page.Button(new Art.RoundButton { Icon = locked[i].Icon }, 400 + i * 280, 1310, 150);
            var banner = button.Object.Add<LockBanner>(banner => (banner.Button, banner.Text) = (button, locked[i].Text));
            // Both locks get the same info, so their messages appear in one panel.
            banner.Construct(info);
        }
    }

    /// <summary>The calendar is locked at first. Whoever has read that is asked to go there.</summary>
    static void Questions(SceneObject page)
    {
        var daily = page.Image(Art.Icons.Daily, 180, 1550, 150).Object.Add<Button>();
        // Makes a click on the calendar visible, since it opens nothing here.
        daily.Clicked += () => daily.Transform.Shake(.4f, 18);
        var (question, later, show) = Ask(page, "A new picture every day", "Later", "Show me");
        question.Add<GoToDailyPopup>(ask => (ask.DailyButton, ask.CloseButton, ask.ConfirmButton) = (daily, later, show));
        // Made second and at the same place, so it covers the question above until it is closed.
        var (locked, close, back) = Ask(page, "Finish the harbour first", "Not now", "To the map");
        locked.Add<DailyLockMainPopup>(ask => (ask.CloseButton, ask.MainMenuButton) = (close, back));
    }

    /// <summary>
    /// Returns the left button before the right one, and callers take them apart by that order.
    /// Both are children of the popup and come and go with it.
    /// </summary>
    static (SceneObject Popup, Button Left, Button Right) Ask(SceneObject page, string words, string left, string right)
    {
        var popup = page.Image(Art.Panel.Row, (330, 1430, 690, 240)).Object;
        popup.Label(words, 675, 1490, 44, room: 620);
        return (
            popup,
            popup.Button(Art.Button.Quiet, (360, 1540, 300, 100), left, 42),
            popup.Button(new Art.Button(), (690, 1540, 300, 100), right, 42)
        );
    }
}
