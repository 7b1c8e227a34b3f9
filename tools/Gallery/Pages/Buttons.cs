/*
 * Lays out buttons of different looks and sizes, most of which report to one line of text near the
 * bottom. Tell writes that line and keeps the count. The toggle works on the locked button
 * instead, and the hints keep counts of their own.
 */
namespace Roamly.Gallery.Showing;

/// <summary>All that can be pressed.</summary>
static class Buttons
{
    public static void Build(SceneObject page)
    {
        int presses = 0;
        var told = page.Label("Nothing pressed yet", 540, 1640, 44, Art.Role.OutlineMedium);
        // One count serves all callers: Play and then Give up reads "Play: 1", then "Give up: 2".
        void Tell(string name) => told.Text = $"{name}: {++presses}";

        page.Button(Art.Button.Main, (240, 300, 600, 176), "Play", 88, Art.Icons.Play, 92).Clicked += () => Tell("Play");
        page.Button(new Art.Button { Colour = Art.Palette.Coral }, (100, 510, 420, 140), "Give up", 58).Clicked += () =>
            Tell("Give up");
        page.Button(Art.Button.Quiet, (560, 510, 420, 140), "Support", 48, Art.Icons.Support, 72).Clicked += () =>
            Tell("Support");
        page.Button(Art.Button.Price, (100, 690, 262, 118), "480", 54, Art.Icons.Coin, 70).Clicked += () => Tell("480 coins");
        page.Button(
            Art.Button.Price with
            {
                Colour = Art.Palette.Leaf,
            },
            (400, 690, 262, 118),
            "Free",
            50,
            Art.Icons.Video,
            70
        ).Clicked += () => Tell("Video");

        var locked = page.Button(Art.Button.Main, (700, 680, 280, 140), "Locked", 50, Art.Icons.Lock, 64);
        locked.Clicked += () => Tell("Unlocked");
        // The handler is already attached, so unlocking needs only this flag. It has to agree with
        // the toggle below, which starts off.
        locked.IsInteractable = false;
        page.Label("opens the locked button", 330, 880, 38, Art.Role.OutlineMedium, room: 440);
        page.Toggle(660, 880, isOn: false).Changed += on => locked.IsInteractable = on;

        Art.RoundButton[] round =
        [
            Art.RoundButton.Close,
            Art.RoundButton.Back,
            Art.RoundButton.Settings,
            new()
            {
                Colour = Art.Palette.Leaf,
                Icon = Art.Icons.Play,
                Share = .5f,
            },
            new() { Colour = Art.Palette.Sun, Sign = Art.Signs.Again },
        ];
        // All five report the same name, so only the rising count shows that another press
        // arrived. Their centres run from 180 to 900.
        for (int i = 0; i < round.Length; i++)
            page.Button(round[i], 180 + i * 180, 1030, 124).Clicked += () => Tell("Round one");

        Art.Icon[] hints = [Art.Icons.Magnifier, Art.Icons.Magnet, Art.Icons.Compass];
        for (int i = 0; i < hints.Length; i++)
        {
            // The counts start at 3, 2 and 1, so the last hint is the quickest to reach zero.
            var hint = page.Hint(hints[i], Place.Around(300 + i * 240, 1220, 146, 146), 3 - i);
            // A press takes one away, and a press at zero refills to 3. The third hint therefore
            // goes 1, 0, 3, 2. The variable belongs to one turn of the loop, so each handler
            // changes its own hint.
            hint.Button.Clicked += () => hint.Count = hint.Count == 0 ? 3 : hint.Count - 1;
        }
        page.Label("Hints run out, and a plus gets more", 540, 1350, 38, Art.Role.OutlineMedium);

        var tip = page.Image(new Art.Tooltip(.5f), (295, 1430, 490, 136)).Object;
        tip.Add<CanvasGroup>();
        tip.Label("Press, slide away, let go:", 540, 1476, 36, Art.Role.Bold, room: 440);
        tip.Label("nothing happens", 540, 1522, 36, Art.Role.SemiBold, Art.Palette.InkSoft, room: 440);
    }
}
