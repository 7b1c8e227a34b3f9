namespace Code.Facade;

/// <summary>
/// Dusk over the picture with a bright ring around one item. A tap anywhere in the ring finds it; whoever would rather do
/// something else can leave the level or open the settings.
/// </summary>
public sealed class HintFacade : Component
{
    /// <summary>How far above the middle of the screen the item comes to rest.</summary>
    public const float Height = 154;

    const float Radius = 212,
        FirstRadius = 400,
        CloseTime = .4f;

    const float PulseTime = .6f,
        PulseScale = 1.07f,
        TurnTime = 90;

    /// <summary>From the item to the words, and how near they may come to the edge of the screen.</summary>
    const float WordsAway = 430,
        Margin = 90,
        SideMargin = 40;

    public static readonly Template Template = new("level/magnifier", Build, rectangle: true);

    public Canvas Canvas = null!;
    public CanvasGroup Group = null!;
    public Shade Dusk = null!;

    /// <summary>Follows the item.</summary>
    public RectTransform Spot = null!;

    public Image Ring = null!;
    public Button Button = null!,
        Close = null!,
        Setting = null!;
    public RectTransform Pill = null!;
    public Label Text = null!;

    IPickableItem _item = null!;
    float _radius = FirstRadius;

    public void Show(IPickableItem item, Camera camera, float seconds)
    {
        (_item, Canvas.Camera) = (item, camera);
        Button.Clicked += item.PickTrigger;
        Group.FadeTo(1, seconds).From(0);
        Tween.Value(FirstRadius, Radius, CloseTime, radius => _radius = radius).With(Ease.Back).Of(this);
        Pill.ScaleTo(1, CloseTime).From(Vector3.Zero).With(Ease.Back).Delay(CloseTime);
        Lay();
    }

    /// <summary>Has those of the level's two buttons that are there. Without settings, as in a match, Escape asks to leave.</summary>
    public void Offer(Button close, Button setting)
    {
        (Close.Object.IsActive, Setting.Object.IsActive) = (close.Object.IsActive, setting.Object.IsActive);
        (Setting.Object.IsActive ? Setting : Close).Object.Add<ButtonKey>(static press => press.Keys = [Key.Escape]);
        Close.Clicked += close.Click;
        Setting.Clicked += setting.Click;
    }

    public void Hide(float seconds)
    {
        Button.RemoveAllListeners();
        Group.TakesHits = false;
        Group.FadeTo(0, seconds).Then(Object.Destroy);
    }

    protected override void OnLateUpdate() => Lay();

    void Lay()
    {
        // When it is found, it is gone: the ring stays where it was.
        if (_item.Transform.Exists() && _item.Transform.Object.IsActiveInScene)
        {
            var point = Canvas.Camera!.WorldToScreen(_item.Icon.Bounds.Centre);
            Spot.AnchoredPosition = new Vector2(point.X, point.Y) - App.Current.Screen.Size / 2;
        }
        Dusk.Hole = Box.Around(Spot.AnchoredPosition, new(2 * _radius));
        Dusk.Corner = _radius;
        Ring.Transform.LocalScale = new(_radius / Radius);
        bool hasRoom = Spot.AnchoredPosition.Y - WordsAway > Margin - Screen.Height / 2;
        float room = MathF.Max(0, App.Current.Screen.Width / 2 - SideMargin - Pill.Size.X / 2),
            x = Math.Clamp(Spot.AnchoredPosition.X, -room, room) - Spot.AnchoredPosition.X;
        Pill.AnchoredPosition = new(x, hasRoom ? -WordsAway : WordsAway);
    }

    static void Build(SceneObject root) =>
        root.Add<HintFacade>(facade =>
        {
            facade.Canvas = root.Add<Canvas>(static canvas =>
                (canvas.Mode, canvas.SortingLayer, canvas.SortingOrder) = (CanvasMode.Camera, SortingLayer.UI, 1)
            );
            facade.Group = root.Add<CanvasGroup>();
            Sheet.AsScreen(root);
            facade.Dusk = root.Dusk(.78f, sharp: true);
            var spot = new SceneObject("Spot", root.Transform);
            Sheet.AsPart(spot, 0, 0);
            facade.Spot = spot.Rect;
            facade.Close = root.Button(Art.RoundButton.Close, 82, 100, 108);
            facade.Setting = root.Button(Art.RoundButton.Settings, 998, 100, 108);
            BuildRing(spot, facade);
            BuildWords(spot, facade);
        });

    static void BuildRing(SceneObject spot, HintFacade facade)
    {
        var light = new Art.Rays
        {
            Strength = .34f,
            Count = 12,
            Hollow = .4f,
        };
        var rays = spot.Image(light, 0, 0);
        rays.Transform.SpinTo(360, TurnTime).With(Ease.Linear).Repeat(Loop.Restart);
        facade.Ring = spot.Image(new Art.Spotlight(), 0, 0);
        var glimmer = spot.Image(new Art.Glimmer(), 0, 0);
        glimmer.Transform.ScaleTo(PulseScale, PulseTime).With(Ease.Soft).Repeat(Loop.YoYo);
        facade.Button = spot.Button(Place.Around(0, 0, 2 * Radius, 2 * Radius));
        facade.Button.Object.Add<ButtonKey>(press => press.Keys = [Key.Enter, Key.Space]);
    }

    static void BuildWords(SceneObject spot, HintFacade facade)
    {
        Place place = Place.Around(0, WordsAway, 470, 108);
        var pill = spot.Image(new Art.Stock(Art.Icons.Magnifier), place).Object;
        Place inside = new Art.Stock(null).Inside(place);
        pill.Add<LineLayout>(line => line.Padding = new(inside.Left - place.Left, 2, place.Right - inside.Right, 0));
        pill.Add<LayoutElement>(size => size.LeastWidth = 400);
        pill.Add<ContentFitter>(fitter => fitter.Width = true);
        facade.Pill = pill.Rect;
        facade.Text = pill.Label(Words.Plain(""), inside, 46);
    }
}
