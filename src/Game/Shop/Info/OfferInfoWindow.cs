namespace Code.Shop;

/// <summary>The traveller's suitcase comes, takes what was bought, and goes again.</summary>
static class OfferInfoWindow
{
    public static readonly Template Template = new("windows/offer_info", Build);

    const float Leaves = 2,
        Ends = 2.25f;

    static readonly Place Case = Place.Around(540, 1130, 720, 472);

    static void Build(SceneObject root)
    {
        Sheet.AsScreen(root);
        var dusk = root.Dusk(.82f, sharp: true).Object;
        var rays = root.Image(new Art.Rays { Strength = .6f, Count = 16 }, 540, 1030, 1500);
        rays.TakesHits = false;
        rays.Transform.SpinTo(360, 40).With(Ease.Linear).Repeat(Loop.Restart);
        var view = root.Add<OfferInfoPopup>();
        var bag = root.Group("Bag", Case);
        Half(bag, isFront: false);
        view.Items = bag.Layer("Items");
        Half(bag, isFront: true);
        view.Counts = bag.Layer("Counts");
        view.Description = root.Ribbon((190, 560, 700, 130), Words.Plain(""), letters: 62);
        dusk.Add<Button>().Clicked += view.Close;
        var title = view.Description.Transform.Parent!;
        var home = bag.Rect.AnchoredPosition;
        var clip = new Clip()
            .Fade(root.Add<CanvasGroup>(), (0, 0), (.15f, 1), (Leaves, 1), (Ends, 0))
            .Scale(rays.Transform, (0, .3f), (.4f, 1f, Ease.Out))
            .Scale(bag.Transform, (0, .5f), (.3f, 1f, Ease.Back))
            .Scale(title, (.1f, 0f), (.4f, 1f, Ease.Back))
            .Move(bag.Rect, (Leaves, home), (Ends, home - new Vector2(0, 500), Ease.In))
            .Call(Ends, view.Close);
        root.Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = (clip, true));
    }

    static void Half(SceneObject bag, bool isFront) => bag.Image(new Art.TravelBag(isFront), Case).TakesHits = false;
}
