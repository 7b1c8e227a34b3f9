namespace Code.Shop;

static class OfferInfoWindow
{
    public static readonly Template Template = new("windows/offer_info", Build);

    static void Build(SceneObject root)
    {
        Sheet.AsScreen(root);
        var dusk = root.Dusk(.7f, sharp: true).Object;
        var rays = root.Image(new Art.Rays { Strength = .55f }, 540, 840, 1300);
        rays.TakesHits = false;
        rays.Transform.SpinTo(360, 30).With(Ease.Linear).Repeat(Loop.Restart);
        var view = root.Add<OfferInfoPopup>();
        view.Items = root.Group("Items", Place.Around(540, 840, 0, 0));
        view.Description = root.Label(Words.Plain(""), 540, 1130, 76, Art.Role.OutlineWithShift, room: 960);
        dusk.Add<Button>().Clicked += view.Close;
        var home = view.Items.Rect.AnchoredPosition;
        var clip = new Clip()
            .Fade(root.Add<CanvasGroup>(), (0, 0), (.2f, 1), (1.9f, 1), (2.1f, 0))
            .Scale(rays.Transform, (0, .3f), (.4f, 1f, Ease.Out))
            .Scale(view.Items.Transform, (0, .2f), (.35f, 1f, Ease.Back), (1.75f, 1f), (2.1f, .3f, Ease.In))
            .Scale(view.Description.Transform, (.15f, 0f), (.45f, 1f, Ease.Back))
            .Move(view.Items.Rect, (1.75f, home), (2.1f, home - new Vector2(0, 700), Ease.In))
            .Call(2.1f, view.Close);
        root.Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = (clip, true));
    }
}
