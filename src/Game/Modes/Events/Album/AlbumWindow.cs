namespace Code.UI.Event;

/// <summary>An open album. Its photos slide along under four paper corners.</summary>
static class AlbumWindow
{
    const float ArrowAt = 466;

    public static Template Template(string key, params string[] levels) => new(key, root => Build(root, levels));

    static void Build(SceneObject root, string[] levels)
    {
        var popUp = root.PopUp((50, 340, 980, 1260), "ui_album_of_feasts", Art.Palette.Rose, Art.Palette.Coral);
        var sheet = popUp.Window.Object;
        SeasonClock.Build(sheet, 498);
        root.Add<ValentineWindow>(view =>
        {
            (view.PopUp, view.Close) = (popUp, popUp.Window.Close!);
            BuildBook(view, sheet, levels);
            view.MoveLeft = Arrow(Art.Signs.Left, Art.Vista.Column / 2 - ArrowAt, Key.Left);
            view.MoveRight = Arrow(Art.Signs.Right, Art.Vista.Column / 2 + ArrowAt, Key.Right);
            view.LevelName = sheet.Label(Words.Plain(""), Art.Vista.Column / 2, 1326, 62, room: 820);
            view.Play = sheet.Button(Art.Button.Main, (250, 1396, 580, 146), "ui_play", 74, Art.Icons.Play, 78);
        });

        Button Arrow(Art.Sign sign, float x, Key key)
        {
            var button = sheet.Button(new Art.RoundButton { Colour = Art.Palette.Sun, Sign = sign }, x, 900);
            button.Object.Add<ButtonKey>(press => press.Keys = [key]);
            return button;
        }
    }

    static void BuildBook(ValentineWindow view, SceneObject sheet, string[] levels)
    {
        Place box = (174, 556, 736, 694),
            photo = new Art.AlbumPage().Inside(box);
        var book = sheet.Group("Album", box);
        book.Transform.LocalAngle = 1.2f;
        book.Image(new Art.AlbumPage(), box);
        var row = book.Group("Photos", photo);
        row.Add<RectMask>();
        row.Add<Blocker>();
        var content = row.Group("Row", photo with { Width = photo.Width * levels.Length });
        view.Pages = [.. levels.Select((level, i) => Page(level, photo with { Left = photo.Left + i * photo.Width }))];
        var scroll = row.Add<ScrollRect>(scroll =>
            (scroll.Content, scroll.IsHorizontal, scroll.IsVertical) = (content.Rect, true, false)
        );
        view.Scroll = row.Add<Pager>(pager => (pager.Scroll, pager.PageWidth) = (scroll, photo.Width));
        foreach (var over in new Art.Drawing[] { Art.PhotoFrame.Plain with { Corner = 4 }, new Art.PhotoCorners() })
            book.Image(over, photo).TakesHits = false;

        (string, Image, SceneObject) Page(string level, Place place)
        {
            var page = content.Group("Photo", place).Add<Image>();
            (page.Fit, page.TakesHits) = (ImageFit.Covering, false);
            return (level, page, page.Object.Image(Art.Badge.Done, place.Right - 92, place.Bottom - 92, 120).Object);
        }
    }
}
