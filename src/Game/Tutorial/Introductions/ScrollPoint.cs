namespace Code.Tutorial;

/// <summary>A dot that stands for a page, and leads to it.</summary>
public sealed class ScrollPoint : Component
{
    Tween? _motion;

    public int Index;

    public Button Button = null!;

    /// <summary>The dot itself; what can be pressed around it is larger.</summary>
    public RectTransform Point = null!;

    public Vector2 SmallSize = new(26),
        BigSize = new(44);

    public float Duration = .2f;

    /// <summary>Raised with its number when it is pressed.</summary>
    public event Action<int>? Select;

    public static ScrollPoint Build(SceneObject on, int index, float x, float y)
    {
        var button = on.Button(Place.Around(x, y, 76, 104));
        return button.Object.Add<ScrollPoint>(point =>
        {
            (point.Index, point.Button) = (index, button);
            point.Point = button.Object.Image(new Art.Badge { Colour = Art.Palette.Cream }, Place.Around(x, y, 26, 26)).Rect;
        });
    }

    public void Activate() => GrowTo(BigSize);

    public void Deactivate() => GrowTo(SmallSize);

    protected override void OnEnabled() => Button.Clicked += Tell;

    protected override void OnDisabled()
    {
        Button.Clicked -= Tell;
        _motion?.Complete();
    }

    void Tell() => Select?.Invoke(Index);

    void GrowTo(Vector2 size)
    {
        _motion?.Kill();
        _motion = Point.SizeTo(size, Duration);
    }
}
