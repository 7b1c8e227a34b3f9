namespace Code.Difference;

/// <summary>
/// A ring around a difference. It lies in the picture, so it shows in both views and grows with them. Its measures are those of the
/// screen at the first look, when a picture is 1020 wide.
/// </summary>
public sealed class DifferenceRing : Component
{
    /// <summary>Units of the world for one of the screen at the first look.</summary>
    const float Unit = 25.6f / 1020,
        Smallest = 112,
        Room = 1.12f;

    const float PopTime = .18f,
        CloseTime = .4f,
        CloseFrom = 1.9f,
        PulseTime = 1.2f,
        PulseScale = 1.12f;

    /// <summary>Marks a find for the rest of the level.</summary>
    public static readonly Template Found = new(
        "level/difference_found",
        static root => Build(root, new Art.Marker(Art.Mark.Ring), from: 0, PopTime),
        rectangle: true
    );

    /// <summary>Closes around the difference that a hint shows.</summary>
    public static readonly Template Focus = new(
        "level/difference_focus",
        static root => Build(root, new Art.Spotlight(), CloseFrom, CloseTime),
        rectangle: true
    );

    public float From,
        Time;

    /// <summary>Pale rings that pulse around a difference as long as their clip plays, and are not there before.</summary>
    public static ClipPlayer AddGlimmer(SceneObject difference, Vector3 size)
    {
        var root = new SceneObject("glimmer", difference.Transform, rectangle: true);
        OnPicture(root);
        var look = root.Image(new Art.Glimmer(), 0, 0);
        look.TakesHits = false;
        float scale = ScaleFor(size, look);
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
        float scale = ScaleFor(Object.GetAbove<DifferenceItem>()!.BoxCollider.Size, look);
        look.Transform.ScaleTo(scale, Time).From(new Vector3(From * scale)).With(Ease.Back);
    }

    static void Build(SceneObject root, Art.Drawing drawing, float from, float time)
    {
        OnPicture(root);
        root.Image(drawing, 0, 0).TakesHits = false;
        root.Add<DifferenceRing>(ring => (ring.From, ring.Time) = (from, time));
    }

    static void OnPicture(SceneObject root)
    {
        root.Add<Canvas>(static canvas => (canvas.Mode, canvas.SortingOrder) = (CanvasMode.World, 2));
        Sheet.AsPart(root, 0, 0);
        root.Transform.LocalScale = new(Unit);
    }

    static float ScaleFor(Vector3 area, Image look) =>
        MathF.Max(Smallest, MathF.Max(area.X, area.Y) / Unit * Room) / look.Rect.Width;
}
