using Code.Tutorial;

namespace Roamly.Gallery.Showing;

/// <summary>
/// With what the guide speaks and points. The signs follow the hand: they change when somebody touches the screen.
/// </summary>
static class Lessons
{
    public static void Build(SceneObject page)
    {
        page.Guide((70, 300, 940, 250), Words.Plain("A few words"), Words.Plain("and a line below them"), tip: .5f, hasSign: true)
            .Object.Hand((Art.Gestures.Drag, 894, 422, 150), (Art.Gestures.Swipe, 894, 422, 150));
        page.Guide(
            (70, 680, 940, 250),
            Words.Plain("Things speak for themselves"),
            tip: .2f,
            up: true,
            speaker: Art.Icons.Compass
        );
        var spot = page.Group("Light", Place.Around(540, 1240, 300, 300));
        spot.Image(new Art.PaneLight { Corner = 150 }, Place.Around(540, 1240, 300, 300));
        spot.Image(Art.Icons.Map, 540, 1240, 170);
        spot.Press(540, 1240, 150);
        spot.Press(540, 1240, 150, beside: true);
    }
}
