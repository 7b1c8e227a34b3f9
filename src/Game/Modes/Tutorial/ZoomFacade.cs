/*
 * Draws the two cards of the step-back lesson. Build lays out one card with a mouse layer and a
 * touch layer, and a second one for looking around. Afterwards the lesson calls Move with a rising
 * frame number, which changes the pictures of both hands together, whichever layer is in view.
 */
namespace Code.Tutorial;

/// <summary>Two small signs below the picture: how to step back, and how to look around. They catch no clicks.</summary>
public sealed class ZoomFacade : Component
{
    /// <summary>
    /// The frame is taken modulo each array's length, so frame 3 shows index 1 of both, and the
    /// arrays may differ in length.
    /// </summary>
    static readonly Drawn[] Wheel = [new(Art.Gestures.WheelBack), new(Art.Gestures.WheelBackTurned)],
        Pinch = [new(Art.Gestures.PinchBack), new(Art.Gestures.PinchBackClosed)];

    public static readonly Template Template = new("tutorial/step_back", Build, rectangle: true);

    /// <summary>The hand on the mouse, and the fingers.</summary>
    public Image Hand = null!,
        Fingers = null!;

    /// <summary>Shows the next picture of the hand.</summary>
    public void Move(int frame) => (Hand.Art, Fingers.Art) = (Wheel[frame % Wheel.Length], Pinch[frame % Pinch.Length]);

    static void Build(SceneObject root) =>
        root.Add<ZoomFacade>(facade =>
        {
            Sheet.AsScreen(root);
            root.Add<CanvasGroup>(static group => group.TakesHits = false);
            // Left, top, width and height: the first card ends at 36 + 654 = 690, which leaves 22
            // before the second at 712.
            Place next = (36, 1348, 654, 226),
                also = (712, 1348, 332, 226);
            var back = Card(root, next, cut: 2);
            var mouse = back.Layer("Mouse");
            var touch = back.Layer("Touch");
            facade.Hand = mouse.Image(Art.Gestures.WheelBack, next.Left + 128, next.MidY - 4, 186);
            mouse.Label("ui_step_back", next.Left + 436, next.MidY - 34, 62, room: 380);
            mouse.Label(
                "ui_wheel_or_fingers",
                next.Left + 436,
                next.MidY + 38,
                38,
                Art.Role.SemiBold,
                Art.Palette.InkSoft,
                room: 380
            );
            // With a single line of text, the label sits near the middle, at 1461 - 4 = 1457; the
            // mouse layer spreads its two lines to 1427 and 1499.
            facade.Fingers = touch.Image(Art.Gestures.PinchBack, next.Left + 128, next.MidY - 4, 166);
            touch.Label("ui_step_back", next.Left + 436, next.MidY - 4, 62, room: 380);
            back.Add<HandSign>(hand => (hand.Mouse, hand.Fingers) = (mouse, touch));
            var around = Card(root, also, cut: 3);
            around.Hand((Art.Gestures.Drag, also.MidX, also.Top + 88, 136), (Art.Gestures.Swipe, also.MidX, also.Top + 88, 136));
            around.Label("ui_look_around", also.MidX, also.Bottom - 48, 38, Art.Role.Bold, Art.Palette.InkSoft, room: 280);
        });

    static SceneObject Card(SceneObject root, Place place, int cut)
    {
        var card = root.Image(Art.Panel.Row with { Drop = 14, Cut = cut }, place).Object;
        // The cut also sets the delay: cut 2 waits .2 seconds and cut 3 waits .3, so the cards pop
        // up one after the other.
        card.Add<SimpleScaleInfo>(pop => (pop.Duration, pop.Delay) = (.3f, .1f * cut));
        return card;
    }
}
