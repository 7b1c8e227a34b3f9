namespace Code.Tutorial;

/// <summary>
/// The tray lies in the light, all else in the dusk. Any click goes on, and any key but the one for the settings.
/// </summary>
public sealed class BottomBarFacade : Component
{
    /// <summary>
    /// From the tray to its light. In a narrow window the tray reaches from edge to edge, and the corners lie outside.
    /// </summary>
    static readonly Vector2 Margin = new(6),
        WideMargin = new(60, 6);

    const float OpenWidth = 2400,
        CloseTime = .4f;

    static readonly Key[] Quiet = [Key.Escape, Key.Console, Key.Shift, Key.Control, Key.Alt];

    public static readonly Template Template = new("tutorial/tray", Build, rectangle: true);

    public GuideLight Light = null!;

    /// <summary>Lies over everything.</summary>
    public Button Background = null!;

    public Shade Shadow => Light.Dusk;

    public void Show(Tray tray)
    {
        Light.Surround(() => tray.Box.Object.IsActive ? (tray.Box.Rect, Margin) : (tray.Counter.Rect, WideMargin));
        Light.Close(OpenWidth, CloseTime);
    }

    static void Build(SceneObject root) =>
        root.Add<BottomBarFacade>(facade =>
        {
            Sheet.AsScreen(root);
            facade.Light = root.Light((0, 1640, 1080, 280), corner: 44);
            Place card = (70, 1270, GuideCard.Width, GuideCard.Height);
            var words = root.Guide(card, "ui_packing_list", "ui_packing_list_why", tip: .5f, hasSign: true).Object;
            Place sign = Art.GuideCard.ThingAt(card);
            words.Hand((Art.Gestures.Click, sign.MidX, sign.MidY, 150), (Art.Gestures.Hand, sign.MidX, sign.MidY, 150));
            words.Add<SimpleScaleInfo>(static pop => (pop.Duration, pop.Delay) = (.3f, .15f));
            var all = root.Layer("Background");
            all.Add<Blocker>();
            facade.Background = all.Add<Button>();
            all.Add<ButtonKey>(static press => press.Keys = [.. Enum.GetValues<Key>().Except(Quiet)]);
        });
}
