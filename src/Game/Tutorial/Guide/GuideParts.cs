namespace Code.Tutorial;

/// <summary>What the lessons of the guide are built of: her card, the light, and what the hand has to do.</summary>
public static class GuideParts
{
    /// <summary>Her card, 940 x 250 as it is drawn.</summary>
    /// <param name="line">Smaller words below the title.</param>
    /// <param name="tip">Where its tip points, as a share of its width; without it, the card has none.</param>
    /// <param name="up">Whether the tip is on top.</param>
    /// <param name="speaker">A thing that speaks for itself, in the place of the guide's face.</param>
    /// <param name="hasThing">Whether the thing that is meant lies in a cell on the right.</param>
    /// <param name="hasSign">Whether there is to be room for a <see cref="Hand"/> on the right.</param>
    public static GuideCard Guide(
        this SceneObject on,
        Place place,
        Words title,
        Words line = default,
        float? tip = null,
        bool up = false,
        Art.Icon? speaker = null,
        bool hasThing = false,
        bool hasSign = false
    )
    {
        var paper = on.Image(new Art.GuideCard { Arrow = tip, Up = up }, place);
        paper.Object.Add<CanvasGroup>(static group => group.TakesHits = false);
        Speaker(paper.Object, Art.GuideCard.FaceAt(place), speaker);
        Place words = Art.GuideCard.WordsAt(place, hasThing || hasSign);
        return paper.Object.Add<GuideCard>(card =>
        {
            card.Paper = paper;
            card.Words = new(words.Left - place.MidX, place.MidY - words.Bottom, words.Width, words.Height);
            card.Title = paper.Object.Label(title, words, 54, paragraph: true);
            card.Line = paper.Object.Label(
                line.Text == null ? Words.Plain("") : line,
                words,
                42,
                Art.Role.SemiBold,
                Art.Palette.InkSoft,
                paragraph: true
            );
            card.Thing = hasThing ? Thing(paper.Object, Art.GuideCard.ThingAt(place)) : null;
        });
    }

    /// <summary>
    /// Dusk over the whole screen, with a hole around a point. It takes all hits but those in the hole. What hangs on it counts
    /// from the middle of the hole, and moves with it.
    /// </summary>
    public static GuideLight Light(this SceneObject on, Place hole, float corner, float strength = .74f)
    {
        var dusk = on.Dusk(strength, sharp: true);
        dusk.Object.Add<CanvasGroup>();
        var spot = new SceneObject("Light", on.Transform);
        Sheet.AsPart(spot, 0, 0);
        spot.Rect.AnchoredPosition = new(hole.MidX - Art.Vista.Column / 2, Screen.Height / 2 - hole.MidY);
        return spot.Add<GuideLight>(light =>
        {
            (light.Dusk, light.Ring) = (dusk, spot.Image(new Art.PaneLight(), 0, 0));
            light.Ring.TakesHits = false;
            light.Fit(new(hole.Width, hole.Height), corner);
        });
    }

    /// <summary>A sign for the mouse and one for fingers, each with its middle and its width; one of them is shown.</summary>
    public static HandSign Hand(
        this SceneObject on,
        (Art.Icon Icon, float X, float Y, float Width) mouse,
        (Art.Icon Icon, float X, float Y, float Width) fingers
    )
    {
        var signs = on.Layer("Hand");
        signs.Add<CanvasGroup>(static group => group.TakesHits = false);
        return signs.Add<HandSign>(hand => (hand.Mouse, hand.Fingers) = (Sign(mouse), Sign(fingers)));

        SceneObject Sign((Art.Icon Icon, float X, float Y, float Width) sign) =>
            signs.Image(sign.Icon, sign.X, sign.Y, sign.Width).Object;
    }

    /// <summary>
    /// Shows that something is to be pressed: a finger taps it, or the mouse clicks below it, or beside it near an edge.
    /// </summary>
    /// <param name="reach">From the middle of the thing to its edge.</param>
    public static HandSign Press(this SceneObject on, float x, float y, float reach, bool beside = false)
    {
        var hand = on.Hand(
            beside ? (Art.Gestures.Click, x + reach + 108, y + 8, 170) : (Art.Gestures.Click, x + 10, y + reach + 158, 220),
            (Art.Gestures.Hand, x + 78, y + reach, 236)
        );
        hand.Mouse.Add<Tapping>();
        hand.Fingers.Add<Tapping>();
        return hand;
    }

    static void Speaker(SceneObject card, Place face, Art.Icon? speaker)
    {
        if (speaker == null)
            card.Avatar(face, new Art.ProfileFace(6), new());
        else
            card.Image(speaker, face.MidX, face.MidY, 176);
    }

    static Image Thing(SceneObject card, Place place)
    {
        card.Image(new Art.Cell(), place);
        var thing = card.Group("Thing", Place.Around(place.MidX, place.MidY, 122, 122)).Add<Image>();
        thing.Fit = ImageFit.Inside;
        return thing;
    }
}
