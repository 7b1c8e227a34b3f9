namespace Code.Tutorial;

/// <summary>Windows that let one control of the home screen lie in the light.</summary>
static class PointerTemplates
{
    public static readonly Template Play = new("windows/show_play", static root => Build<PlayTutorFacade>(root, 600, 176)),
        DailyTab = new("windows/show_daily_tab", static root => Build<DailyTutorFirstFacade>(root, 216, 208)),
        DailyPlay = new("windows/show_daily_play", static root => Build<DailyTutorFacade>(root, 600, 176)),
        Profile = new("windows/show_profile", BuildProfile);

    /// <summary>A hand points at something that is so large.</summary>
    static void Build<T>(SceneObject root, float width, float height)
        where T : PointerFacade, new()
    {
        const float margin = 26;
        var view = Build<T>(root, Place.Around(540, 960, width + 2 * margin, height + 2 * margin), 70);
        view.Signs.Object.Image(Art.Gestures.Hand, Math.Min(160, width / 4), 142, 236).Object.Add<Tapping>();
    }

    static void BuildProfile(SceneObject root)
    {
        const float radius = 70;
        var view = Build<ProfileHighlightFacade>(root, Place.Around(540, 960, 2 * radius, 2 * radius), radius);
        view.Beside.Object.Add<ButtonKey>(static press => press.Keys = [Key.Enter, Key.Space]);
        view.Signs.Object.Press(0, 0, radius, beside: true);
        // It ends where the column does, and its tip is below the face.
        Place card = (-74, 164, GuideCard.Width, GuideCard.Height);
        view.Signs.Object.Guide(card, "ui_your_passport", "ui_your_passport_why", tip: -card.Left / card.Width, up: true);
    }

    static T Build<T>(SceneObject root, Place hole, float corner)
        where T : PointerFacade, new()
    {
        Sheet.AsScreen(root);
        var beside = root.Layer("Beside");
        beside.Add<Blocker>();
        beside.Add<ButtonKey>(static press => press.Keys = [Key.Escape]);
        var light = root.Light(hole, corner);
        light.Dusk.TakesHits = false;
        var place = root.Group("Place", hole);
        var signs = new SceneObject("Signs", root.Transform);
        Sheet.AsPart(signs, 0, 0);
        return root.Add<T>(view =>
            (view.Root, view.Light, view.Signs, view.Beside) = (place.Rect, light, signs.Rect, beside.Add<Button>())
        );
    }
}
