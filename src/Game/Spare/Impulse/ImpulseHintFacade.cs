namespace Code.Logic;

/// <summary>A ring that beats around a hidden thing.</summary>
public sealed class ImpulseHintFacade : Component
{
    const float Size = 150;

    /// <summary>Before everything in the picture.</summary>
    const int Order = 20000;

    public static readonly Template Template = new("level/impulse", Build, rectangle: true);

    /// <summary>How large it gets in a beat, and the seconds until then.</summary>
    public float Scale = 1.2f,
        Duration = .5f;

    public Image Target = null!;

    Tween? _pulse;

    protected override void OnEnabled() => _pulse = Target.Transform.ScaleTo(Scale, Duration).With(Ease.Soft).Repeat(Loop.YoYo);

    protected override void OnDisabled() => _pulse?.Kill();

    static void Build(SceneObject root)
    {
        root.Add<Canvas>(static canvas => (canvas.Mode, canvas.SortingOrder) = (CanvasMode.World, Order));
        Sheet.AsPart(root, Size, Size);
        root.Transform.LocalScale = new(1 / LevelFile.PixelsPerUnit);
        root.Add<ImpulseHintFacade>(mark => mark.Target = root.Image(new Art.Marker(Art.Mark.Ring), (0, 0, Size, Size)));
    }
}
