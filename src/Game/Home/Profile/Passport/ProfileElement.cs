namespace Code.UI.Passport;

/// <summary>A face or a frame that can be chosen.</summary>
public sealed class ProfileElement : Component
{
    public const float Size = 146;

    static readonly Drawn Chosen =
            new(new Art.Inset { Face = Roamly.Illustration.Tint.Mix(Art.Palette.Leaf, Art.Palette.Paper, .5f), Corner = 60 }),
        Free = new(new Art.Inset { Face = Art.Palette.Sand, Corner = 60 });

    public static readonly Template Template = new("elements/profile", Build, rectangle: true);

    public Button Button = null!;

    public Image Ground = null!,
        Picture = null!;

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
        Ground.Art = isChosen ? Chosen : Free;
        Tick.IsActive = isChosen;
        Button.IsInteractable = !isChosen;
    }

    protected override void OnEnabled() => Button.Clicked += Select;

    protected override void OnDisabled() => Button.Clicked -= Select;

    void Select() => Selected?.Invoke(ID);

    static void Build(SceneObject root)
    {
        Sheet.AsPart(root, Size, Size);
        var whole = Place.Around(Size / 2, Size / 2, Size, Size);
        root.Add<ProfileElement>(element =>
        {
            element.Button = root.Button(whole);
            var face = element.Button.Object;
            element.Ground = face.Image(((Art.Inset)Free.Drawing), whole.Inset(12, 12));
            element.Picture = face.Group("Picture", whole).Add<Image>();
            element.Picture.TakesHits = false;
            element.Tick = face.Image(Art.Badge.Done, Place.Around(Size - 12, Size - 12, 58, 58)).Object;
        });
    }
}
