namespace Code.Tutorial;

/// <summary>
/// Dusk over the picture, and a ring that closes around the thing to find. A press anywhere in the ring finds it.
/// </summary>
public sealed class SelectFacade : Component
{
    /// <summary>How wide the ring is when it has closed.</summary>
    const float Width = 300;

    /// <summary>How wide it is at first.</summary>
    const float OpenWidth = 900;

    /// <summary>From the thing to the middle of the card.</summary>
    const float CardAway = 395;

    /// <summary>From the thing to the lower end of the mouse that is shown below it.</summary>
    const float SignAway = 430;

    /// <summary>What the bars cover at the top of the screen.</summary>
    const float TopBar = 180;

    public static readonly Template Template = new("tutorial/select", Build, rectangle: true);

    public Shade Shadow = null!;

    /// <summary>The ring, which follows the thing.</summary>
    public GuideLight Target = null!;

    /// <summary>What the hand does, once it may.</summary>
    public CanvasGroup TouchLabel = null!;

    public GuideCard Card = null!;

    /// <summary>What the guide says.</summary>
    public Label Description => Card.Title;

    /// <summary>All that can be pressed: the ring, and everything around it.</summary>
    public Button Ring = null!,
        Elsewhere = null!;

    /// <summary>Where the mouse is shown.</summary>
    public SceneObject Below = null!,
        Beside = null!;

    /// <summary>Shows this thing, and its picture on the card.</summary>
    public void Show(IPickableItem item, Sprite look, Camera camera)
    {
        Card.Thing!.Sprite = look;
        Target.Follow(item, camera);
        Lay();
    }

    /// <summary>Lets the ring close around the thing until it is so wide.</summary>
    public Tween Close(float width, float seconds)
    {
        Target.Fit(new(width), width / 2);
        return Target.Close(OpenWidth, seconds);
    }

    protected override void OnLateUpdate() => Lay();

    /// <summary>
    /// The card stays in the column, above the thing if there is room, and the sign of the mouse where the card is not.
    /// </summary>
    void Lay()
    {
        const float most = (Art.Vista.Column - GuideCard.Width) / 2 - 24;
        var spot = Target.Rect.AnchoredPosition;
        float x = Math.Clamp(spot.X, -most, most) - spot.X;
        bool isAbove = spot.Y + CardAway + GuideCard.Height / 2 < Screen.Height / 2 - TopBar,
            isFree = isAbove && spot.Y - SignAway > -Screen.Height / 2;
        Card.Rect.AnchoredPosition = new(x, isAbove ? CardAway : -CardAway);
        Card.PointAt(-x, up: !isAbove);
        (Below.IsActive, Beside.IsActive) = (isFree, !isFree);
    }

    static void Build(SceneObject root) =>
        root.Add<SelectFacade>(facade =>
        {
            Sheet.AsScreen(root);
            facade.Target = root.Light(Place.Around(540, 960, Width, Width), Width / 2);
            facade.Shadow = facade.Target.Dusk;
            facade.Elsewhere = facade.Shadow.Object.Add<Button>();
            var spot = facade.Target.Object;
            facade.Ring = spot.Button(Place.Around(0, 0, Width, Width));
            facade.Ring.Object.Add<ButtonKey>(static press => press.Keys = [Key.Enter, Key.Space]);
            var hand = spot.Layer("Touch");
            facade.TouchLabel = hand.Add<CanvasGroup>(static group => (group.Alpha, group.TakesHits) = (0, false));
            facade.Below = hand.Press(0, 0, Width / 2).Object;
            facade.Beside = hand.Press(0, 0, Width / 2, beside: true).Object;
            var card = Place.Around(0, -CardAway, GuideCard.Width, GuideCard.Height);
            facade.Card = spot.Guide(card, "ui_there_it_is", "ui_into_the_bag", tip: .5f, hasThing: true);
            facade.Card.Object.Add<SimpleScaleInfo>(static pop => (pop.Duration, pop.Delay) = (.3f, .3f));
        });
}
