namespace Code.Facade;

/// <summary>A compass below the top bar. An arrow runs round it with the needle, so that it can be read at a glance.</summary>
public sealed class CompassHintFacade : Component
{
    const float Size = 220,
        Orbit = 152,
        Duration = .3f;

    /// <summary>How fast the needle swings to where it belongs: shares of the way in a second.</summary>
    const float Swing = 9;

    /// <summary>How much is left of it to see when it lies over what it points to.</summary>
    const float Faint = .25f;

    static readonly Place Place = Place.Around(540, 456, Size, Size);

    public static readonly Template Template = new("level/compass", Build, rectangle: true);

    public Canvas Canvas = null!;
    public CanvasGroup Group = null!;

    public RectTransform ArrowInner = null!,
        ArrowOuter = null!,
        ScaleRoot = null!;

    public void ShowAnimation(Camera camera)
    {
        Canvas.Camera = camera;
        ScaleRoot.ScaleTo(1, Duration).From(Vector3.Zero).With(Ease.Back);
    }

    public void HideAnimation() => ScaleRoot.ScaleTo(0, Duration).With(Ease.InBack).Then(Object.Destroy);

    /// <summary>Turns the needle towards a point of the picture, and lets it be seen if it lies below.</summary>
    public void PointTo(Vector3 target)
    {
        var way = ScaleRoot.PointToLocal(target with { Z = ScaleRoot.Position.Z });
        float angle = float.RadiansToDegrees(MathF.Atan2(-way.X, way.Y)),
            rest = MathF.IEEERemainder(angle - ArrowInner.LocalAngle, 360),
            step = 1 - MathF.Exp(-Swing * Time.Delta);
        ArrowInner.LocalAngle += rest * step;
        ArrowOuter.LocalAngle = ArrowInner.LocalAngle;
        Group.Alpha += ((way.Length() < Orbit ? Faint : 1) - Group.Alpha) * step;
    }

    static void Build(SceneObject root) =>
        root.Add<CompassHintFacade>(facade =>
        {
            facade.Canvas = root.Add<Canvas>(static canvas =>
                (canvas.Mode, canvas.SortingLayer, canvas.SortingOrder) = (CanvasMode.Camera, SortingLayer.UI, 1)
            );
            facade.Group = root.Add<CanvasGroup>(static group => group.TakesHits = false);
            Sheet.AsScreen(root);
            var compass = root.Group("Compass", Place);
            compass.Image(Art.Icons.CompassCase, Place);
            facade.ScaleRoot = compass.Rect;
            facade.ArrowInner = compass.Image(Art.Icons.CompassNeedle, Place).Rect;
            var orbit = compass.Group("Orbit", Place);
            orbit.Image(Art.Signs.Up with { Colour = Art.Palette.Sun, Width = 22 }, Place.MidX, Place.MidY - Orbit, 100);
            facade.ArrowOuter = orbit.Rect;
        });
}
