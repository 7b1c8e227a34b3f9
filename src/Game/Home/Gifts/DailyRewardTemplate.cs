namespace Code.UI.DailyReward;

/// <summary>Six days in two rows, the seventh below them, and the long track.</summary>
static class DailyRewardTemplate
{
    static readonly (int Day, Art.Icon Icon, float Size)[] Track =
    [
        (2, Art.Icons.Gift, 90),
        (6, Art.Icons.GiftPlum, 90),
        (13, Art.Icons.Chest, 112),
    ];

    public static readonly Template Template = new("windows/daily_gifts", Build);

    static void Build(SceneObject root)
    {
        var popUp = root.PopUp((50, 310, 980, 1376), "ui_daily_gifts", Art.Palette.Sun, Art.Palette.Coral);
        var sheet = popUp.Window.Object;
        var view = root.Add<DailyRewardFacade>(view =>
        {
            view.PopUp = popUp;
            view.Elements =
            [
                .. Enumerable.Range(0, 6).Select(i => Day(sheet, (92 + i % 3 * 304, 452 + i / 3 * 318, 288, 296))),
                LastDay(sheet, (92, 1090, 896, 208)),
            ];
            BuildTrack(sheet, view, (130, 1372, 790, 40));
            view.Claim = sheet.Button(new Art.Button(), (250, 1508, 580, 136), "ui_claim", 62);
        });
        root.Add<TemplateContext>(context => context.Installers = [new DailyRewardInstaller(view)]);
    }

    static DailyRewardCollect Day(SceneObject sheet, Place place)
    {
        var (cell, face) = Cell(sheet, place, new(Art.DayKind.Plain));
        cell.DayLabel = face.Label(Words.Plain(""), Art.GiftDay.HeadOf(place), 36, Art.Role.ExtraBold);
        cell.Items =
        [
            face.Add<DailyRewardItem>(item =>
                (item.Icon, item.Label) = (
                    face.Image(Art.Icons.Coin, place.MidX, place.Top + 152, 126),
                    face.Label(Words.Plain(""), place.MidX, place.Bottom - 44, 46, room: 200)
                )
            ),
        ];
        cell.Collect = face.Image(Art.Badge.Done, Place.Around(place.Right - 34, place.Bottom - 34, 60, 60)).Object;
        cell.Locker = face.Image(Art.Icons.Lock, place.Right - 38, place.Bottom - 40, 58).Object;
        cell.Notify = face.Badge(
            Place.Around(place.Right - 30, place.Top + 14, 60, 60),
            Words.Plain("!")
        ).Transform.Parent!.Object;
        return cell;
    }

    /// <summary>Nobody sees before what it brings.</summary>
    static DailyRewardCollect LastDay(SceneObject sheet, Place place)
    {
        var (cell, face) = Cell(sheet, place, new(Art.DayKind.Plain) { Wide = true });
        cell.IsWide = true;
        face.Image(Art.Icons.GiftTower, place.Left + 215, place.MidY, 168);
        cell.DayLabel = face.Label(Words.Plain(""), place.Left + 545, place.MidY - 36, 44, Art.Role.Bold, room: 440);
        face.Label("ui_big_surprise", place.Left + 545, place.MidY + 28, 54, room: 440);
        cell.Collect = face.Image(Art.Badge.Done, Place.Around(place.Right - 44, place.Bottom - 44, 60, 60)).Object;
        cell.Locker = face.Image(Art.Icons.Lock, place.Right - 44, place.Bottom - 44, 58).Object;
        cell.Notify = face.Badge(
            Place.Around(place.Right - 30, place.Top + 14, 60, 60),
            Words.Plain("!")
        ).Transform.Parent!.Object;
        return cell;
    }

    static (DailyRewardCollect Cell, SceneObject Face) Cell(SceneObject sheet, Place place, Art.GiftDay look)
    {
        var button = sheet.Button(place);
        var face = button.Object.Image(look, place);
        return (button.Object.Add<DailyRewardCollect>(cell => (cell.Button, cell.Background) = (button, face)), face.Object);
    }

    static void BuildTrack(SceneObject sheet, DailyRewardFacade view, Place bar)
    {
        view.ProgressBar = sheet.Bar(bar, 0, colour: Art.Palette.Sun);
        view.DayLabel = sheet.Badge(
            Place.Around(bar.Left - 8, bar.MidY, 70, 70),
            Words.Plain("1"),
            new Art.Badge { Colour = Art.Palette.Sun }
        );
        view.Gifts = [.. Track.Select(gift => Gift(sheet, gift, bar.Left + bar.Width * gift.Day / DailyRewardGift.Length))];
    }

    static DailyRewardGiftFacade Gift(SceneObject sheet, (int Day, Art.Icon Icon, float Size) gift, float x)
    {
        const float y = 1384;
        var button = sheet.Button(Place.Around(x, y + 20, 130, 170));
        var picture = button.Object.Image(gift.Icon, x, y, gift.Size).Object;
        button.Object.Label(Words.Plain($"{gift.Day + 1}"), x, y + 76, 34, Art.Role.Bold, Art.Palette.InkSoft, room: 150);
        return button.Object.Add<DailyRewardGiftFacade>(facade =>
        {
            (facade.Button, facade.Day) = (button, gift.Day);
            facade.Collect = picture.Image(Art.Badge.Done, Place.Around(x + 30, y + 32, 42, 42)).Object;
            facade.Notify = picture.Badge(Place.Around(x + 38, y - 38, 50, 50), Words.Plain("!")).Transform.Parent!.Object;
        });
    }
}
