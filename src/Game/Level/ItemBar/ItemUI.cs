namespace Code.UI.Element;

/// <inheritdoc cref="IItemUI"/>
public sealed class ItemUI : Component, IItemUI
{
    public const float Width = 168,
        Height = 184;

    const float Bump = 1.12f,
        BumpTime = .22f,
        TickTime = .25f;

    static readonly Template Stars = new("level/kind_complete", BuildStars);

    public static readonly Template Template = new("elements/level/item", Build, rectangle: true);

    public CellLook Look = null!;
    public CanvasGroup Group = null!;

    public bool IsTarget
    {
        set => Look.IsTarget = value;
    }

    public bool IsChosen
    {
        set => Look.IsChosen = value;
    }

    public void UpdateText(int total, int hidden)
    {
        string text = $"{total - hidden}/{total}";
        if (Look.Count.Text != text && Look.Count.Text != "")
            Look.Face.Transform.Parent!.ScaleTo(1, BumpTime).From(new(Bump)).With(Ease.Back);
        Look.Count.Text = text;
    }

    public void SetupCompleteState() => Look.IsComplete = true;

    public void CreateCompleteFX()
    {
        Look.Tick.Transform.ScaleTo(1, TickTime).From(Vector3.Zero).With(Ease.Back);
        Stars.Create(Look.Item.Transform);
    }

    public Image GetItemImage() => Look.Item;

    public RectTransform GetTransform() => Rect;

    public RectTransform GetRoot() => Look.Rect;

    public CanvasGroup GetCanvasGroup() => Group;

    internal static void Build(SceneObject root)
    {
        Sheet.AsPart(root, Width, Height);
        root.Add<ItemUI>(cell =>
        {
            cell.Group = root.Add<CanvasGroup>();
            cell.Look = root.Cell((0, 0, Width, Height), Words.Plain(""));
        });
    }

    /// <summary>They fly from a cell of which everything is found.</summary>
    static void BuildStars(SceneObject root) =>
        root.Add<Particles>(stars =>
        {
            stars.Art = new Drawn(Art.Icons.Star);
            (stars.Size, stars.EndScale, stars.Burst) = (48, .3f, 9);
            (stars.Speed, stars.Weight, stars.Spin, stars.Lifetime) = (420, 500, 200, .7f);
            stars.DestroysObject = true;
        });
}
