namespace Code.UI.Windows;

/// <summary>
/// What the windows at the end of a level share: night and rays over the picture, big words, coins, a button. Their opening clip
/// brings one after the other.
/// </summary>
static class EndWindow
{
    const float RayTurnTime = 60;

    /// <summary>Builds what lies behind, and the words.</summary>
    /// <param name="top">Where the words begin.</param>
    public static (Frost Night, RectTransform Fireworks) Begin(
        SceneObject root,
        Clip opening,
        string words,
        float top = 306,
        float rays = .4f
    )
    {
        Place title = (90, top, 900, 180);
        Sheet.AsScreen(root);
        var night = root.Dusk(.8f).Object.Add<CanvasGroup>();
        var sky = root.Layer("Sky");
        Rays(sky, rays);
        var fireworks = root.Layer("Fireworks").Rect;
        root.Group("Words", title).Add<Cheer>(cheer => (cheer.TextId, cheer.Place, cheer.Delay) = (words, title, .15f));
        opening.Fade(night, (0, 0), (.4f, 1, Ease.Out)).Fade(sky.Add<CanvasGroup>(), (.1f, 0), (.5f, 1, Ease.Out));
        return (night.Object.Get<Frost>()!, fireworks);
    }

    /// <summary>Builds the button that leaves, and lets the opening begin.</summary>
    public static Button End(SceneObject root, Clip opening, string leave, Art.Icon? icon = null)
    {
        var button = root.Button(Art.Button.Main, (240, 1530, 600, 168), leave, letters: 78, icon, iconSize: 92);
        opening.Scale(button.Transform, (1.45f, 0f), (1.75f, 1f, Ease.Back));
        root.Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = (opening, true));
        return button;
    }

    /// <summary>Says when the opening of a won level sets off its fireworks.</summary>
    public static void SetOff(WinUIFacade view, Clip opening) =>
        opening.Call(.2f, view.StartFireworkTrigger).Call(.45f, view.PlaySoundTrigger).Call(1.3f, view.PostFireworkTrigger);

    static void Rays(SceneObject sky, float strength)
    {
        var wheel = sky.Group("Wheel", Place.Around(540, 800, 0, 0));
        wheel.Across(
            new Art.Rays
            {
                Count = 16,
                Colour = Art.Rays.Night,
                Strength = strength,
            },
            static vista => Place.Around(540, 800, vista.Wide ? 3500 : 2100, vista.Wide ? 3500 : 2100)
        );
        wheel.Transform.SpinTo(360, RayTurnTime).With(Ease.Linear).Repeat(Loop.Restart);
    }

    /// <summary>What the player has.</summary>
    public static void Header(SceneObject root, WinWithCoinFacade coins, Clip opening)
    {
        Place place = Place.Around(540, 72, 330, 84);
        var pill = root.Image(new Art.Stock(null), place);
        coins.HeaderCoinsRoot = pill.Object;
        coins.HeaderCoinCountText = pill.Object.Label(Words.Plain("0"), new Art.Stock(null).Inside(place), 44);
        coins.HeaderCoinsImage = pill.Object.Image(Art.Icons.Coin, Art.Stock.IconAt(place));
        Vector2 home = pill.Rect.AnchoredPosition;
        opening.Move(pill.Rect, (1.1f, home + new Vector2(0, 200)), (1.4f, home, Ease.Back));
        pill.Object.IsActive = false;
    }

    /// <summary>What the win brings.</summary>
    public static void Reward(SceneObject root, WinWithCoinFacade coins, Clip opening, Place place)
    {
        var look = Art.Panel.Row with { Face = Art.Palette.Paper, Corner = 50, Drop = 14, Tone = 9 };
        var panel = root.Image(look, place);
        coins.WidgetCoinsRoot = panel.Object;
        float y = place.MidY - 3;
        coins.WidgetCoinsImage = panel.Object.Image(Art.Icons.Coin, place.Left + place.Width * .3f, y, place.Height * .73f);
        coins.WidgetCoinCountText = panel.Object.Label(
            Words.Plain(""),
            place.Left + place.Width * .61f,
            y,
            place.Height * .59f,
            room: place.Width * .48f
        );
        opening.Scale(panel.Transform, (1.25f, 0f), (1.55f, 1f, Ease.Back));
        panel.Object.IsActive = false;
    }
}
