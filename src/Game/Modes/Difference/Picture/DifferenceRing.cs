namespace Code.Difference;

/// <summary>
/// A ring around a difference. It lies in the picture, so it shows in both views and grows with them. Its measures are those of
/// the screen at the first look, when a picture is 1020 wide.
/// </summary>
public sealed class DifferenceRing : Component
{
    /// <summary>Units of the world for one of the screen at the first look.</summary>
    const float Unit = 25.6f / 1020;

    /// <summary>Large things are marked in their middle.</summary>
    const float Smallest = 112,
        Largest = 190,
        Room = 1.12f;

    /// <summary>How much larger the ring of a hint is, and how much of it can be tapped.</summary>
    const float FocusScale = 1.5f,
        FocusTap = .7f;

    const float PopTime = .18f,
        CloseTime = .4f,
        CloseFrom = 1.9f,
        PulseTime = 1.2f,
        PulseScale = 1.12f;

    /// <summary>Marks a find for the rest of the level.</summary>
    public static readonly Template Found = new("level/difference_found", BuildFound, rectangle: true);

    /// <summary>Closes around the difference that a hint shows.</summary>
    public static readonly Template Focus = new("level/difference_focus", BuildFocus, rectangle: true);

    public bool IsFocus;

    /// <summary>Pale rings that pulse around a difference as long as their clip plays, and are not there before.</summary>
    public static ClipPlayer AddGlimmer(SceneObject difference, Vector3 size)
    {
        var root = new SceneObject("glimmer", difference.Transform, rectangle: true);
        OnPicture(root);
        var look = root.Image(new Art.Glimmer(), 0, 0);
        look.TakesHits = false;
        float scale = WidthFor(size) * FocusScale / look.Rect.Width;
        var group = root.Add<CanvasGroup>(static group => group.Alpha = 0);
        return root.Add<ClipPlayer>(player =>
            player.Clip = new Clip { Loops = true }
                .Fade(group, (0, 0), (.02f, 1), (PulseTime, 1))
                .Scale(look.Transform, (0, scale), (PulseTime / 2, scale * PulseScale, Ease.Soft), (PulseTime, scale, Ease.Soft))
        );
    }

    protected override void OnCreated()
    {
        var look = Object.GetBelow<Image>()!;
        var difference = Object.GetAbove<DifferenceItem>()!;
        float width = WidthFor(difference.BoxCollider.Size);
        if (IsFocus)
        {
            Object.Add<BoxCollider>(hit => hit.Size = new(width * FocusScale * FocusTap));
            float scale = width * FocusScale / look.Rect.Width;
            look.Transform.ScaleTo(scale, CloseTime).From(new Vector3(CloseFrom * scale)).With(Ease.Back);
            return;
        }
        look.Rect.Size = new(width);
        look.Transform.ScaleTo(1, PopTime).From(Vector3.Zero).With(Ease.Back);
        ForgiveTaps(difference.Transform, width * Unit);
    }

    /// <summary>Who taps a find again, perhaps in the other picture, misses nothing. What is still to be found lies before this.</summary>
    static void ForgiveTaps(Transform difference, float width)
    {
        var ground = new SceneObject("ground", difference.Parent);
        ground.Transform.LocalPosition = difference.LocalPosition + Vector3.UnitZ;
        ground.Add<BoxCollider>(hit => hit.Size = new(width, width, .1f));
    }

    static void BuildFound(SceneObject root)
    {
        OnPicture(root);
        root.Image(new Art.Marker(Art.Mark.Ring), 0, 0).TakesHits = false;
        root.Add<DifferenceRing>();
    }

    static void BuildFocus(SceneObject root)
    {
        OnPicture(root);
        root.Image(new Art.Spotlight(), 0, 0).TakesHits = false;
        root.Add<DifferenceRing>(static ring => ring.IsFocus = true);
    }

    static void OnPicture(SceneObject root)
    {
        root.Add<Canvas>(static canvas => (canvas.Mode, canvas.SortingOrder) = (CanvasMode.World, 2));
        Sheet.AsPart(root, 0, 0);
        root.Transform.LocalScale = new(Unit);
    }

    static float WidthFor(Vector3 area) => Math.Clamp(MathF.Max(area.X, area.Y) / Unit * Room, Smallest, Largest);
}
