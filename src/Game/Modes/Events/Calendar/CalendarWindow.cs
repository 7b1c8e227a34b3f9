using SkiaSharp;

namespace Code.UI.Event.Popup;

/// <summary>A calendar with a numbered door for each level. It is as large as its doors ask for.</summary>
sealed record CalendarWindow
{
    const float DoorWidth = 288,
        DoorHeight = 400,
        Across = 304,
        Down = 424;

    public required string Title { get; init; }

    /// <summary>From the last door to the first: a calendar opens at its last one, so the easiest level comes first.</summary>
    public required string[] Levels { get; init; }

    public SKColor Stripes { get; init; } = Art.Palette.Sea;
    public SKColor Ribbon { get; init; } = Art.Palette.Coral;
    public SKColor Doors { get; init; } = Art.Palette.Coral;
    public bool IsSnowy { get; init; }

    public Template Template(string key) => new(key, Build);

    void Build(SceneObject root)
    {
        int columns = Math.Min(3, Levels.Length),
            rows = (Levels.Length + columns - 1) / columns;
        float width = Math.Max(780, 68 + columns * Across),
            height = 442 + rows * Down,
            top = 965 - height / 2,
            left = Art.Vista.Column / 2 - (columns * Across - Across + DoorWidth) / 2;
        var popUp = root.PopUp(Place.Around(Art.Vista.Column / 2, 965, width, height), Title, Stripes, Ribbon);
        var sheet = popUp.Window.Object;
        SeasonClock.Build(sheet, top + 158);
        var doors = Levels.Reverse().Select((level, i) => Door(sheet, PlaceOf(i), i + 1, level)).ToArray();
        var play = sheet.Button(Art.Button.Main, (250, top + height - 200, 580, 146), "ui_play", 74, Art.Icons.Play, 78);
        play.Object.IsActive = false;
        var view = root.Add<EventWindowFacade>(view => (view.PopUp, view.Close, view.Play) = (popUp, popUp.Window.Close!, play));
        root.Add<TemplateContext>(context => context.Installers = [new EventPopupInstaller(view, doors)]);

        Place PlaceOf(int door) => (left + door % columns * Across, top + 210 + door / columns * Down, DoorWidth, DoorHeight);
    }

    EventButtonFacade Door(SceneObject sheet, Place place, int day, string level)
    {
        var button = sheet.Button(place);
        button.Clicked += button.Object.Add<SoundOnClick>(static sound => sound.Clip = new("sounds/tab")).PlaySound;
        return button.Object.Add<EventButtonFacade>(view =>
        {
            (view.OpenDay, view.LevelUID, view.Button) = (day, level, button);
            view.Enable = Face(view, place, Art.DayKind.Open);
            view.Complete = Face(view, place, Art.DayKind.Done);
            view.Complete.Image(Art.Badge.Done, place.Right - 34, place.Bottom - 34, 64);
            view.Disable = Face(view, place, Art.DayKind.Plain);
            view.Disable.Image(Art.Icons.Lock, place.Right - 40, place.Bottom - 42, 66);
            view.Select = Face(view, place, Art.DayKind.Chosen);
            view.Found = button.Object.Amount(place.MidX, place.Bottom - 64, Words.Plain(""), 56);
            view.Animation = button.Object.Add<ClipPlayer>(player =>
                player.Clip = new Clip().Scale(view.Select.Transform, (0, .9f), (.3f, 1, Ease.Back))
            );
        });
    }

    SceneObject Face(EventButtonFacade view, Place place, Art.DayKind kind)
    {
        var look = new Art.Door(kind) { Colour = Doors, Snowy = IsSnowy };
        var face = view.Object.Group($"{kind}", place);
        bool isOpen = kind == Art.DayKind.Chosen;
        if (isOpen)
        {
            view.Picture = face.Group("Picture", look.Inside(place)).Add<Image>();
            view.Picture.Fit = ImageFit.Covering;
        }
        face.Image(look, place);
        Place plate = look.NumberAt(place);
        face.Label(
            Words.Plain($"{view.OpenDay}"),
            plate.MidX,
            plate.MidY - 2,
            isOpen ? 46 : 68,
            colour: isOpen ? Art.Palette.Cream : null
        );
        face.IsActive = false;
        return face;
    }
}
