/*
 * Builds the overlay that darkens the screen around the magnifier button, with a speaking card and
 * a press sign placed relative to the lit spot. The template lays it out at fixed sheet
 * coordinates; Show then ties the light to the real button and closes it from OpenWidth.
 */
namespace Code.Tutorial;

/// <summary>The magnifier lies in the light, and speaks for itself.</summary>
public sealed class HintFocusFacade : Component
{
    const float Radius = 104,
        OpenWidth = 900,
        CloseTime = .4f;

    public static readonly Template Template = new("tutorial/magnifier", Build, rectangle: true);

    public CanvasGroup Group = null!;

    /// <summary>Lies over the button.</summary>
    public GuideLight Mask = null!;

    public void Show(RectTransform button)
    {
        Mask.Follow(button);
        Mask.Close(OpenWidth, CloseTime);
    }

    static void Build(SceneObject root) =>
        root.Add<HintFocusFacade>(facade =>
        {
            const float x = 682,
                y = 1548;
            Sheet.AsScreen(root);
            facade.Group = root.Add<CanvasGroup>();
            facade.Mask = root.Light(Place.Around(x, y, 2 * Radius, 2 * Radius), Radius);
            facade.Mask.Dusk.Object.Add<Button>().Clicked += facade.Mask.Beat;
            var spot = facade.Mask.Object;
            // Offsets count from the spot's middle, so the card's left is 70 - 682 = -612, and the
            // tip, 612 / card.Width, falls right at the magnifier.
            Place card = (70 - x, 1096 - y, GuideCard.Width, GuideCard.Height);
            spot.Guide(card, "ui_i_can_find", tip: -card.Left / card.Width, speaker: Art.Icons.Magnifier)
                .Object.Add<SimpleScaleInfo>(static pop => (pop.Duration, pop.Delay) = (.3f, .15f));
            spot.Press(0, 0, Radius, beside: true);
        });
}
