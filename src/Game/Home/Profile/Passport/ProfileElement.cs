namespace Code.UI.Passport;

/// <summary>A face or a frame that can be chosen.</summary>
public sealed class ProfileElement : Component
{
    public const float Size = 152;

    static readonly Place Whole = (0, 0, Size, Size);

    public static readonly Template Face = new("elements/face", BuildFace, rectangle: true),
        Frame = new("elements/frame", BuildFrame, rectangle: true);

    public Button Button = null!;

    /// <summary>Lies behind a frame and around a face, and is green if that is chosen.</summary>
    public Image Mark = null!;

    public Image Picture = null!;

    /// <summary>The two looks of the mark.</summary>
    public Drawn Chosen = null!,
        Free = null!;

    public SceneObject Tick = null!;

    /// <summary>Raised with its name.</summary>
    public event Action<string>? Selected;

    public string ID { get; private set; } = "";

    public void Configure(string id, Sprite sprite)
    {
        (ID, Picture.Sprite) = (id, sprite);
        Show(isChosen: false);
    }

    /// <summary>What is chosen already does not answer.</summary>
    public void Show(bool isChosen)
    {
        Mark.Art = isChosen ? Chosen : Free;
        Tick.IsActive = isChosen;
        Button.IsInteractable = !isChosen;
    }

    protected override void OnEnabled() => Button.Clicked += Select;

    protected override void OnDisabled() => Button.Clicked -= Select;

    void Select() => Selected?.Invoke(ID);

    /// <summary>A face looks out of a ring.</summary>
    static void BuildFace(SceneObject root)
    {
        var ring = new Art.ProfileFrame { Colour = Art.Palette.Cream };
        Build(
            root,
            (element, button) =>
            {
                element.Picture = Empty(button, ring.Inside(Whole));
                element.Mark = button.Image(ring, Whole);
                (element.Free, element.Chosen) = (new(ring), new(ring with { Colour = Art.Palette.Leaf }));
            }
        );
    }

    /// <summary>A frame hangs on a small ground.</summary>
    static void BuildFrame(SceneObject root)
    {
        var ground = new Art.Inset { Face = Art.Palette.Sand, Corner = 58 };
        Build(
            root,
            (element, button) =>
            {
                element.Mark = button.Image(ground, Whole.Inset(18, 18));
                element.Picture = Empty(button, Whole);
                var green = Roamly.Illustration.Tint.Mix(Art.Palette.Leaf, Art.Palette.Paper, .5f);
                (element.Free, element.Chosen) = (new(ground), new(ground with { Face = green }));
            }
        );
    }

    static void Build(SceneObject root, Action<ProfileElement, SceneObject> draw)
    {
        Sheet.AsPart(root, Size, Size);
        root.Add<ProfileElement>(element =>
        {
            element.Button = root.Button(Whole);
            var button = element.Button.Object;
            draw(element, button);
            element.Tick = button.Image(Art.Badge.Done, Place.Around(Size - 12, Size - 12, 58, 58)).Object;
        });
    }

    static Image Empty(SceneObject button, Place place)
    {
        var picture = button.Group("Picture", place).Add<Image>();
        picture.TakesHits = false;
        return picture;
    }
}
