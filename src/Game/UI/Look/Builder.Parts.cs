using SkiaSharp;

namespace Code.UI.Look;

public static partial class Builder
{
    /// <summary>
    /// A window: paper under an awning, its title on a ribbon, and a button that closes it unless it must be answered. Hang what
    /// is in it on its object, so that it moves with the window.
    /// </summary>
    public static WindowLook Window(
        this SceneObject on,
        Place place,
        Words title,
        SKColor stripes,
        SKColor ribbon,
        bool close = true
    )
    {
        var sheet = on.Image(new Art.Window { Stripes = stripes }, place).Object;
        sheet.Add<CanvasGroup>();
        var look = sheet.Add<WindowLook>();
        var words = sheet.Ribbon(Art.Window.RibbonAt(place, 0), title, new() { Colour = ribbon });
        words.Transform.Parent!.Object.Add<TitleRibbon>(fit => (fit.Title, fit.Window) = (words, place));
        look.Title = words;
        look.Close = close ? sheet.Button(Art.RoundButton.Close, Art.Window.CloseAt(place)) : null;
        look.Close?.Object.Add<ButtonKey>(press => press.Keys = [Key.Escape]);
        return look;
    }

    /// <summary>Makes the root of a template a window over dusk. What is in it hangs on its <see cref="PopUp.Window"/>.</summary>
    public static PopUp PopUp(this SceneObject root, Place place, Words title, SKColor stripes, SKColor ribbon, bool close = true)
    {
        Sheet.AsScreen(root);
        var dusk = root.Dusk().Object.Add<CanvasGroup>();
        var window = root.Window(place, title, stripes, ribbon, close);
        return root.Add<PopUp>(popUp => (popUp.Dusk, popUp.Window) = (dusk, window));
    }

    /// <summary>A title on a ribbon.</summary>
    public static Label Ribbon(this SceneObject on, Place place, Words words, Art.Ribbon? look = null, float letters = 60)
    {
        look ??= new();
        var label = on.Image(look, place).Object.Label(words, look.Inside(place), letters, Art.Role.OutlineWithShift);
        label.Rect.Stretch(32, 6, 32);
        return label;
    }

    /// <summary>A small mark with a number or "!".</summary>
    public static Label Badge(this SceneObject on, Place place, Words words, Art.Badge? look = null) =>
        on.Image(look ?? Art.Badge.Count, place)
            .Object.Label(
                words,
                place.MidX,
                place.MidY - 1,
                place.Height * .62f,
                colour: Art.Palette.Cream,
                room: place.Width * .8f
            );

    /// <summary>An amount on a dark pill, which is as wide as the amount needs.</summary>
    public static Label Amount(this SceneObject on, float x, float y, Words words, float height = 46)
    {
        var pill = on.Image(new Art.AmountPill(), Place.Around(x, y, height * 1.5f, height)).Object;
        pill.Add<LineLayout>(line => line.Padding = new(height * .4f, 1, height * .4f, 0));
        pill.Add<LayoutElement>(size => size.LeastWidth = height * 1.5f);
        pill.Add<ContentFitter>(fitter => fitter.Width = true);
        return pill.Label(words, x, y, height * .72f, colour: Art.Palette.Cream);
    }

    /// <summary>
    /// A pill with an icon at its left end: coins, lives, wins. With a plus it is a button that leads to the shop.
    /// </summary>
    public static (Label Amount, Button? Button) Stock(
        this SceneObject on,
        Art.Icon icon,
        Place place,
        Words words,
        float letters = 0,
        bool plus = false
    )
    {
        var look = new Art.Stock(icon) { Plus = plus };
        letters = letters > 0 ? letters : place.Height * .52f;
        if (!plus)
            return (on.Image(look, place).Object.Label(words, look.Inside(place), letters), null);
        var (button, face) = on.Pressable<Button>(look, place);
        button.Object.Add<ButtonLook>(press => (press.Button, press.Face) = (button, face));
        return (face.Object.Label(words, look.Inside(place), letters), button);
    }

    /// <summary>A progress bar; words on it are optional.</summary>
    public static BarLook Bar(
        this SceneObject on,
        Place place,
        float value,
        Words words = default,
        float letters = 0,
        SKColor? colour = null
    )
    {
        var track = on.Image(new Art.ProgressTrack(), place);
        var bar = track.Object.Add<BarLook>(bar =>
        {
            bar.Fill = track.Object.Image(new Art.ProgressFill { Colour = colour ?? Art.Palette.Leaf }, place);
            bar.Value = value;
        });
        if (words.Text is { Length: > 0 })
            bar.Label = track.Object.Label(
                words,
                place.MidX,
                place.MidY - 1,
                letters > 0 ? letters : place.Height * .66f,
                Art.Role.OutlineMedium,
                room: place.Width - 40
            );
        return bar;
    }

    /// <summary>A clock that runs down. Whoever knows the time shows it on it.</summary>
    public static ClockLook Clock(this SceneObject on, Place place, Place icon) =>
        on.Layer("Clock")
            .Add<ClockLook>(clock =>
            {
                clock.Bar = clock.Object.Bar(place, 1, colour: Art.Palette.Sea);
                clock.Track = clock.Bar.Object.Get<Image>()!;
                clock.Icon = clock.Object.Image(Art.Icons.Timer, icon);
                clock.Digits = clock.Object.Label(
                    Words.Plain(""),
                    place.MidX,
                    place.MidY - 1,
                    place.Height * .76f,
                    Art.Role.OutlineMedium
                );
            });

    /// <summary>A picture, cut to fill its frame.</summary>
    public static PhotoLook Photo(
        this SceneObject on,
        Art.PhotoFrame look,
        Place place,
        Sprite? picture = null,
        bool isLocked = false
    )
    {
        var photo = on.Group("Photo", place);
        var image = photo.Group("Picture", look.Inside(place)).Add<Image>();
        (image.Sprite, image.Fit) = (picture, ImageFit.Covering);
        return photo.Add<PhotoLook>(all =>
        {
            (all.Picture, all.Frame) = (image, photo.Image(look, place));
            all.IsLocked = isLocked;
        });
    }

    /// <summary>One kind in the item bar.</summary>
    public static CellLook Cell(this SceneObject on, Place place, Words count)
    {
        Art.Cell look = new(),
            complete = new() { Complete = true };
        var cell = on.Group("Cell", place);
        return cell.Add<CellLook>(all =>
        {
            all.Halo = cell.Image(new Art.Halo(), place);
            all.Face = cell.Image(look, place);
            all.Item = cell.Group("Item", look.Inside(place)).Add<Image>();
            all.Item.Fit = ImageFit.Inside;
            Place at = look.CountAt(place);
            all.Count = cell.Amount(at.MidX, at.MidY, count);
            all.Pill = all.Count.Transform.Parent!.Object;
            all.Tick = cell.Image(Art.Badge.Done, complete.CountAt(place));
            all.IsComplete = all.IsTarget = false;
        });
    }

    /// <summary>A hint button: how many are left, or a plus for getting more.</summary>
    public static HintLook Hint(this SceneObject on, Art.Icon icon, Place place, int count)
    {
        var look = new Art.RoundButton { Icon = icon };
        var button = on.Button(look, place);
        var face = button.Object.Get<ButtonLook>()!.Face;
        Place corner = Art.RoundButton.BadgeAt(place);
        return button.Object.Add<HintLook>(hint =>
        {
            (hint.Button, hint.Face, hint.Look) = (button, face, look);
            hint.Number = face.Object.Badge(corner, Words.Plain(""));
            hint.More = face.Object.Image(Art.Badge.More, corner);
            hint.Count = count;
        });
    }

    /// <summary>A player's face in its frame.</summary>
    public static (Image Face, Image Frame) Avatar(
        this SceneObject on,
        Place place,
        Art.ProfileFace face,
        Art.ProfileFrame frame
    ) => (on.Image(face, frame.Inside(place)), on.Image(frame, place));
}
