using System.Numerics;
using System.Runtime.CompilerServices;
using Code.Tutorial;
using Roamly.Engine;
using SkiaSharp;
using Art = Roamly.Illustration.Interface;
using Path = System.IO.Path;

namespace Code.Tests;

/// <summary>
/// A player who reads what stands on the buttons and taps it. Whoever gets stuck says where, and leaves a picture of the screen
/// beside the tests.
/// </summary>
sealed class Traveller(PlayedGame game)
{
    /// <summary>Frames in which something must have happened that the player waits for.</summary>
    const int Patience = 1200;

    HeadlessHost Host => game.Host;

    /// <summary>Waits until these words can be read somewhere.</summary>
    public void Read(string words) => Wait(() => FindLabel(words) != null, $"nobody can read \"{words}\"");

    /// <summary>Waits for one of two messages, and says whether it was the first.</summary>
    public bool ReadsFirst(string words, string others)
    {
        Wait(() => Sees(words) || Sees(others), $"nobody can read \"{words}\" or \"{others}\"");
        return Sees(words);
    }

    public bool Sees(string words) => FindLabel(words) != null;

    /// <summary>Waits until these words are gone.</summary>
    public void SeeGone(string words) => Wait(() => FindLabel(words) == null, $"\"{words}\" does not go away");

    /// <summary>Taps the button with these words, as soon as it is there.</summary>
    public void Press(string words) =>
        Press(button => button.Object.GetAllBelow<Label>(includeInactive: false).Exists(label => label.Text == words), words);

    /// <summary>Taps the button with this drawing.</summary>
    public void Press(Art.Drawing look) =>
        Press(
            button =>
                button.Object.GetAllBelow<Image>(includeInactive: false).Exists(image => Equals(image.Art, new Drawn(look))),
            $"{look}"
        );

    public void Press(Button button) => Press(other => other == button, button.Object.Name);

    /// <summary>Waits until a level takes taps.</summary>
    public void WaitForLevel() =>
        Wait(() => game.Find<GameUI>() != null && game.Get<ICameraReader>().IsInitialize(), "the level does not start");

    public void Wait(Func<bool> condition, string trouble, [CallerMemberName] string what = "")
    {
        try
        {
            Host.RunUntil(condition, Patience);
        }
        catch (TimeoutException)
        {
            throw new InvalidOperationException(
                $"The player is stuck: {trouble}. See {Photograph(what)}. The last error: {Host.LastError ?? "none"}"
            );
        }
    }

    void Press(Func<Button, bool> isWanted, string name)
    {
        Button? found = null;
        Wait(() => (found = Buttons().FirstOrDefault(isWanted)) != null, $"there is no button \"{name}\"");
        // Windows come up first, and what moves is hard to hit.
        var before = Vector2.Zero;
        Wait(
            () =>
            {
                // A window that is about to go, or the tab that gives way to another, may have had the same button.
                if (found?.Object.IsActiveInScene != true)
                    found = Buttons().FirstOrDefault(isWanted);
                if (found == null)
                    return false;
                PassBy(found);
                if (!found.Exists())
                    return false;
                var now = OnScreen(found.Rect);
                bool rests = Vector2.Distance(now, before) < 1;
                before = now;
                return rests && Host.App.Interface.CanReach(found.Object);
            },
            $"the button \"{name}\" does not come to rest"
        );
        Host.Tap(before);
        Host.Run(2);
    }

    /// <summary>
    /// Leaves the gifts that wait at home to another visit, and what is introduced there, unless that is what is wanted.
    /// </summary>
    void PassBy(Button wanted)
    {
        if (game.Find<DailyRewardFacade>() is { } gifts && wanted.Object.GetAbove<DailyRewardFacade>() == null)
            gifts.PopUp.Window.Close!.Click();
        if (game.Find<SpinFacade>() is { } wheel && wanted.Object.GetAbove<SpinFacade>() == null)
            wheel.Close.Click();
        if (game.Find<PointerFacade>() is { } pointer && wanted.Object.GetAbove<PointerFacade>() == null)
            pointer.Beside.Click();
        if (game.Find<ModeIntroWindow>() is { } intro && wanted.Object.GetAbove<PopUp>() == null)
            intro.Close.Click();
        if (game.Find<PvPIntroWindow>() is { } versus && wanted.Object.GetAbove<PopUp>() == null)
            versus.PopUp.Window.Close!.Click();
        if (game.Find<GameRequestFacade>() is { } duel && wanted.Object.GetAbove<PopUp>() == null)
            duel.Close.Click();
    }

    IEnumerable<Button> Buttons() =>
        Host
            .App.World.Scenes.FindAll<Button>(includeInactive: false)
            .Where(button => button is { IsLive: true, IsInteractable: true });

    Label? FindLabel(string words) =>
        Host.App.World.Scenes.FindAll<Label>(includeInactive: false).FirstOrDefault(label => label.Text == words);

    Vector2 OnScreen(RectTransform rect)
    {
        var middle = rect.PointToWorld(new(rect.Area.Centre, 0));
        var canvas = rect.Object.GetAbove<Canvas>()!.Root;
        var point = canvas.Mode == CanvasMode.Camera ? canvas.Camera!.WorldToScreen(middle) : middle;
        return new(point.X, point.Y);
    }

    string Photograph(string what)
    {
        string file = Path.Combine(AppContext.BaseDirectory, $"stuck-{what}.png");
        using var picture = Host.Picture();
        using var data = picture.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, data.ToArray());
        return file;
    }
}
