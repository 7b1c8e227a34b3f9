using static Roamly.Illustration.DayTime;

namespace Code.Bootstrap;

/// <summary>What the player sees while the game starts. It stays until the first scene is ready, and then fades away.</summary>
public sealed class BootScreen : Component
{
    const float FadeTime = .35f;

    const string Incomplete = "ui_incomplete";

    /// <summary>It lies over the first scene, and under the windows that start-up may have to open.</summary>
    const int Order = 900;

    /// <summary>Postcards: where they lie, how they are turned, and of which places they are, from back to front.</summary>
    static readonly (float X, float Y, float Turn, string Level)[] Cards =
    [
        (312, 1010, 11, "ma_oasis"),
        (768, 1010, -11, "no_market"),
        (540, 1030, 1, "it_harbour"),
    ];

    public static readonly Template Template = new("start/screen", Build, rectangle: true);

    readonly List<(Image Picture, string Level)> _pictures = [];
    readonly List<ContentHandle<Sprite>> _loads = [];

    bool _speaks;

    public InitializationProgressBarView Bar { get; private set; } = null!;
    CanvasGroup Group { get; set; } = null!;
    Label Caption { get; set; } = null!;

    /// <summary>Tells the player that there will be no game. The texts may be what is missing.</summary>
    public void GiveUp()
    {
        Enabled = false;
        Bar.Object.IsActive = false;
        var texts = PelloqManager.Instance.Texts;
        Caption.Text = texts.HasText(Incomplete) ? texts.GetText(Incomplete) : "Roamly is not complete. Please install it again.";
    }

    /// <summary>Whether the first scene can be seen through it already, or is all that is left.</summary>
    public bool IsLeaving { get; private set; }

    public void Leave()
    {
        IsLeaving = true;
        Group.FadeTo(0, FadeTime).Then(Object.Destroy);
    }

    /// <summary>There are no pictures and words before there is content, and this screen is there first.</summary>
    protected override void OnUpdate()
    {
        foreach (var (picture, _) in _pictures)
            if (picture.Sprite != null)
                picture.Colour = Colour.White.Fade(Math.Min(1, picture.Colour.Alpha + Time.Delta / FadeTime));
        if (!_speaks)
            Speak(PelloqManager.Instance.Texts);
        if (_loads.Count > 0 || App.Current.Content.Find(Preview(Cards[0].Level)) == null)
            return;
        foreach (var (picture, level) in _pictures)
            _loads.Add(Load(picture, level));
    }

    /// <summary>The first words are in the player's own language already.</summary>
    void Speak(PelloqTexts texts)
    {
        if (!texts.Languages.Any())
            return;
        texts.CurrentLanguage = FirstLanguage.Find(new(new()), App.Current.Computer, texts.Languages);
        Caption.Text = texts.GetText("ui_loading");
        FirstLetters.Prepare(texts).Forget();
        _speaks = true;
    }

    protected override void OnDestroyed()
    {
        _loads.ForEach(static load => load.Release());
        App.Current.Renderer.Tidy();
    }

    static string Preview(string level) => $"previews/{level}";

    static ContentHandle<Sprite> Load(Image picture, string level)
    {
        var load = App.Current.Content.Load<Sprite>(Preview(level));
        // No tween brings up its colours: the first scene ends all of them when it comes.
        load.Completed += _ => (picture.Sprite, picture.Colour) = (load.Result, Colour.White.Fade(0));
        return load;
    }

    static void Build(SceneObject root)
    {
        root.Add<Canvas>(canvas => canvas.SortingOrder = Order);
        Sheet.AsScreen(root);
        var screen = root.Add<BootScreen>();
        screen.Group = root.Add<CanvasGroup>();
        // Until it has gone, nobody presses what comes up behind it.
        root.Layer("Blocker").Add<Blocker>();
        root.Scenery(Backdrop);
        root.Scenery(static vista => Art.Bunting.Across(vista, 70).Select(box => new Art.BackdropLayer(new Art.Bunting(), box)));
        foreach (var (x, y, turn, level) in Cards)
            screen._pictures.Add((Postcard(root, x, y, turn), level));
        root.Image(Art.Icons.Magnifier, 850, 1262, 270);
        root.Image(new Art.Logo(), (190, 330, 700, 300));
        root.Image(new Art.Boat(Art.Palette.Sea), 990, 1490, 117);
        root.Image(new Art.Boat(Art.Palette.Sun), 84, 1400, 84);
        screen.Bar = InitializationProgressBarView.Build(root, (150, 1600, 780, 80));
        screen.Caption = root.Label(Words.Plain(""), 540, 1752, 46, Art.Role.OutlineMedium, room: 860);
    }

    static IEnumerable<Art.BackdropLayer> Backdrop(Art.Vista vista)
    {
        float rays = vista.Wide ? 3000 : 1700;
        return
        [
            .. Art.Backdrop.At(Noon, vista),
            new(new Art.Rays { Strength = .5f }, Place.Around(540, 900, rays, rays)),
            .. Art.Backdrop.TownAt(Noon, vista),
        ];
    }

    static Image Postcard(SceneObject on, float x, float y, float turn)
    {
        var card = on.Image(Art.Panel.Card with { Corner = 26, Drop = 18, Cut = (int)x }, Place.Around(x, y, 520, 600)).Object;
        var photo = card.Photo(Art.PhotoFrame.Plain, Place.Around(x, y - 26, 456, 480));
        card.Transform.LocalAngle = turn;
        return photo.Picture;
    }
}
