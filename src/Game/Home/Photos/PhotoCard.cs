namespace Code.Airplane;

/// <summary>One photo on the line. Its cell is as wide as a page and begins where the photo in the middle hangs.</summary>
static class PhotoCard
{
    public const float Height = 970;

    const float Width = 760,
        Middle = Row.PageWidth / 2;

    public static readonly Template Template = new("elements/home/photo", Build);

    static void Build(SceneObject root)
    {
        Sheet.AsPart(root, Row.PageWidth, Height);
        var card = root.Group("Card", default);
        card.Rect.Pivot = new(.5f, 1);
        Sheet.Lay(card.Rect, (Middle - Width / 2, 0, Width, Height));

        var paper = card.Image(Art.Panel.Card with { Cut = 5 }, default);
        paper.Rect.Pivot = new(.5f, 1);
        Sheet.Lay(paper.Rect, (Middle - Width / 2, 0, Width, Height));
        var photo = card.Photo(new Art.PhotoFrame(), (Middle - 350, 30, 700, 680));
        var padlock = card.Image(Art.Icons.Lock, Middle, 370, 220);
        var caption = card.Layer("Caption");
        var view = root.Add<LevelHomePhotoFacade>(view =>
        {
            (view.Photo, view.Padlock) = (photo, padlock);
            view.ClickObserver = card.Add<ImageClickObserver>();
        });
        view.MedalTab = MedalTabController.Build(photo.Object, Middle - 362, 724);
        view.AddStamp(Middle + 262, 620, 200);
        Write(view, caption);
        foreach (int end in new[] { -1, 1 })
            card.Image(new Art.Peg(), Middle + end * 250, 6);
        view.Hanger = root.Add<HangingPhoto>(hanger =>
        {
            (hanger.Card, hanger.Paper, hanger.Padlock) = (card.Rect, paper, padlock.Transform);
            (hanger.Caption, hanger.Stamp) = (caption.Add<CanvasGroup>(), view.Stamp.Object.Add<CanvasGroup>());
        });
        root.Add<PreviewHomePhotoPooledView>(pooled => pooled.Facade = view);
    }

    static void Write(LevelHomePhotoFacade view, SceneObject caption)
    {
        view.LevelLabel = caption.Label(Words.Plain(""), Middle, 772, 62, room: 670);
        view.AddCountry(caption, Middle, 838);
        view.Progress = caption.Bar((Middle - 310, 880, 620, 56), 0, Words.Plain("0"), 38);
        view.Condition = caption.Label(Words.Plain(""), Middle, 908, 38, Art.Role.Bold, Art.Palette.InkSoft, room: 660);
    }
}
