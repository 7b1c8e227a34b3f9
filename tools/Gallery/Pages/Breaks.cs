/*
 * Offers an intermission, a rewarded clip and five windows, each behind a button. The windows open
 * through Level, which other pages such as Guides and Challenges use too. Front gives that shared
 * object a root of its own.
 */
using Code.UI.Windows;
using Mirvane.PelloqSDK;

namespace Roamly.Gallery.Showing;

/// <summary>What can come between two finds. The game ships without it.</summary>
static class Breaks
{
    static readonly (string Name, Window Window)[] Windows =
    [
        ("Things to collect", Window.CollectItemsDialog),
        ("Take a breath", Window.AdBreak),
        ("Quiet time", Window.Stamina),
        ("What quiet time is", Window.StaminaAbout),
        ("How to get more", Window.StaminaLevel),
    ];

    public static readonly PerApp<LevelWindows> Level = new(static () => new(Front()));

    static PelloqAds Ads => PelloqManager.Instance.Ads;

    public static void Build(SceneObject page)
    {
        // Set before Level.Value is read, so what reads the record from here on finds "stamina".
        PelloqManager.Instance.Config.Record.roamly_ingame_ads_mode = "stamina";
        var level = Level.Value;
        // The gallery has nothing to continue afterwards, so the callbacks here and below do
        // nothing and the reward goes unused.
        page.Button(Art.Button.Main, (190, 320, 700, 150), Words.Plain("Intermission"), 64).Clicked += () =>
            Ads.ShowInterstitial("gallery", static () => { });
        var clip = page.Button(new Art.Button { Colour = Art.Palette.Plum }, (190, 500, 700, 130), "Clip for a reward", 54);
        clip.Clicked += () => Ads.ShowRewarded("gallery", static _ => { });
        for (int i = 0; i < Windows.Length; i++)
        {
            // Declared inside the loop, so each handler keeps its own window.
            var (name, window) = Windows[i];
            page.Button(Art.Button.Quiet, (190, 690 + i * 140, 700, 116), name, 48).Clicked += () => level.Open(window);
        }
        page.Image(new Art.FlagStrip(), (0, 1440, 1080, Art.FlagStrip.Tall));
    }

    /// <summary>
    /// The root has no parent, so windows don't hang under the page that opened them. Order 1 puts
    /// them above canvases of a lower order.
    /// </summary>
    static Transform Front()
    {
        var front = new SceneObject("Windows", rectangle: true);
        front.Add<Canvas>(canvas => canvas.SortingOrder = 1);
        return front.Transform;
    }
}
