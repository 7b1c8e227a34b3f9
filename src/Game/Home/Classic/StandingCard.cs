namespace Code.Airplane;

/// <summary>One card on the stage. Its cell is as wide as a page.</summary>
static class StandingCard
{
    public const float Top = 330,
        Height = 1066;

    const float Width = 760,
        Middle = Row.PageWidth / 2;

    public static readonly Template Template = new("elements/home/card", Build);

    static void Build(SceneObject root)
    {
        Sheet.AsPart(root, Row.PageWidth, Height);
        var card = root.Group("Card", default);
        card.Rect.Pivot = new(.5f, 0);
        Sheet.Lay(card.Rect, (Middle - Width / 2, 0, Width, Height));
        card.Image(Art.Panel.Card with { Cut = 5 }, (Middle - Width / 2, 0, Width, Height));
        var frame = Art.PhotoFrame.Plain;
        var photo = card.Photo(frame, (Middle - 346, 34, 692, 740));
        var caption = card.Layer("Caption");
        var view = root.Add<LevelFacade>(view =>
            (view.Photo, view.Frame, view.ClickObserver) = (photo, frame, card.Add<ImageClickObserver>())
        );
        view.MedalTab = MedalTabController.Build(photo.Object, Middle - 358, 788);
        view.LevelLabel = caption.Label(Words.Plain(""), Middle, 840, 62, room: 670);
        view.AddCountry(caption, Middle, 906);
        root.Add<StandingCards.Member>(member => (member.Card, member.Caption) = (card.Rect, caption.Add<CanvasGroup>()));
        root.Add<PreviewPooledView>(pooled => pooled.Facade = view);
    }
}
