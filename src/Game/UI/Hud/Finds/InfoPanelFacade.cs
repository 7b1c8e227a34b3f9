namespace Code.UI.Element;

/// <summary>A ring where an item was found, and a bubble that says how many of its kind are.</summary>
public sealed class InfoPanelFacade : Component
{
    /// <summary>The item is in the middle.</summary>
    const float Size = 460,
        Width = 252,
        Height = 116,
        /// <summary>From the item to the middle of the bubble.</summary>
        Away = 148,
        /// <summary>Between the bubble and the edges of the screen.</summary>
        Margin = 34;

    const float RingTime = .18f;

    public static readonly Template Template = new("elements/level/info_panel", Build, rectangle: true);

    public CanvasGroup Group = null!;
    public Image Ring = null!,
        Bubble = null!,
        Image = null!,
        Complete = null!;
    public Label Counter = null!;

    float _shift;
    bool _isBelow;

    public void Show(Sprite? picture, ItemData count)
    {
        Image.Sprite = picture;
        Counter.Text = $"{count.Total - count.Hidden}/{count.Total}";
        Counter.Object.IsActive = count.Hidden > 0;
        Complete.Object.IsActive = count.Hidden == 0;
        Ring.Transform.ScaleTo(1, RingTime).From(Vector3.Zero).With(Ease.Back);
        if (count.Hidden == 0)
            Complete.Transform.ScaleTo(1, RingTime).From(Vector3.Zero).With(Ease.Back);
    }

    /// <summary>
    /// Puts the bubble above the item, or below it near the upper edge, and far enough from the sides to be seen whole.
    /// </summary>
    /// <param name="item">Where the item is on the screen.</param>
    /// <param name="covered">How far down panel and buttons at the top reach.</param>
    public void Place(Vector2 item, float covered)
    {
        const float nearest = Width / 2 + Margin;
        _shift = Math.Clamp(item.X, nearest, App.Current.Screen.Width - nearest) - item.X;
        Bubble.Rect.AnchoredPosition += new Vector2(_shift, 0);
        Bubble.Art = new Drawn(new Art.Tooltip(.5f - _shift / Width));
        if (Screen.Height - item.Y - Away - Height / 2 < covered)
            PutBelow();
    }

    /// <summary>If two items are close together, the bubble of the lower one goes below it: else one would lie over the other.</summary>
    public void MakeRoom(InfoPanelFacade other)
    {
        Vector3 here = Transform.Position,
            there = other.Transform.Position;
        if (Vector3.Distance(here, there) < Size * Transform.Scale.X)
            (here.Y < there.Y ? this : other).PutBelow();
    }

    void PutBelow()
    {
        if (_isBelow)
            return;
        _isBelow = true;
        Bubble.Rect.AnchoredPosition -= new Vector2(0, 2 * Away);
        Bubble.Art = new Drawn(new Art.Tooltip(.5f - _shift / Width) { Up = true });
    }

    /// <summary>Whether its ring or its bubble lies over this point of the picture.</summary>
    public bool Covers(Vector3 place)
    {
        return IsIn(Ring) || IsIn(Bubble);

        bool IsIn(Image part)
        {
            var here = part.Transform.PointToLocal(place with { Z = part.Transform.Position.Z });
            return part.Rect.Area.Contains(new(here.X, here.Y));
        }
    }

    static void Build(SceneObject root)
    {
        root.Add<Canvas>(static canvas => (canvas.Mode, canvas.SortingLayer) = (CanvasMode.World, SortingLayer.UI));
        Sheet.AsPart(root, Size, Size);
        const float middle = Size / 2,
            bubble = middle - Away;
        root.Add<InfoPanelFacade>(panel =>
        {
            panel.Group = root.Add<CanvasGroup>(static group => group.TakesHits = false);
            panel.Ring = root.Image(new Art.Marker(Art.Mark.Ring), middle, middle);
            panel.Bubble = root.Image(new Art.Tooltip(), Look.Place.Around(middle, bubble, Width, Height));
            var on = panel.Bubble.Object;
            panel.Image = on.Group("Item", Look.Place.Around(middle - 60, bubble - 2, 84, 84)).Add<Image>();
            panel.Image.Fit = ImageFit.Inside;
            panel.Counter = on.Label(Words.Plain(""), middle + 48, bubble - 2, 50, room: 130);
            panel.Complete = on.Image(Art.Badge.Done, middle + 48, bubble - 2, 72);
        });
    }
}
