namespace Code.Airplane;

/// <summary>One card of the list.</summary>
static class Card
{
    public const float Left = 36,
        Width = Art.Vista.Column - 2 * Left,
        Height = 600;

    /// <summary>From the edge to its words.</summary>
    const float Margin = 44;

    public static readonly Template Template = new("elements/home/list-card", Build);

    static void Build(SceneObject root)
    {
        Sheet.AsPart(root, Width, Height);
        root.Image(Art.Panel.Card with { Cut = 3, Drop = 13 }, (0, 0, Width, Height));
        var frame = new Art.PhotoFrame { Width = 13 };
        Place place = (24, 24, Width - 48, 402);
        var photo = root.Photo(frame, place);
        var view = root.Add<CardFacade>(view =>
        {
            (view.Photo, view.Frame, view.ClickObserver) = (photo, frame, root.Add<ImageClickObserver>());
            view.Padlock = root.Image(Art.Icons.Lock, place.MidX, place.MidY, 190);
        });
        view.MedalTab = MedalTabController.Build(photo.Object, place.Left - 10, place.Bottom + 14);
        view.AddStamp(place.Right - 96, place.Bottom - 4, 210);
        Write(view, root, place.Bottom + 82);
        root.Add<CardElement>(element => element.Facade = view);
        root.Add<PooledElement>();
    }

    static void Write(CardFacade view, SceneObject root, float y)
    {
        view.LevelLabel = root.Label(Words.Plain(""), Margin, y - 14, 58, align: TextAlign.Left, room: 560);
        view.AddCountry(root, Margin, y + 48, isCentred: false);
        view.Condition = root.Label(
            Words.Plain(""),
            Width - Margin,
            y + 48,
            36,
            Art.Role.Bold,
            Art.Palette.InkSoft,
            TextAlign.Right,
            room: 520
        );
        view.Counter = root.Label(
            Words.Plain(""),
            Width - 196,
            y + 4,
            50,
            colour: Art.Palette.InkSoft,
            align: TextAlign.Right,
            room: 220
        );
        var play = new Art.RoundButton
        {
            Icon = Art.Icons.Play,
            Colour = Art.Palette.Leaf,
            Share = .5f,
        };
        view.Play = root.Image(play, Width - 106, y, 136).Object;
    }
}
