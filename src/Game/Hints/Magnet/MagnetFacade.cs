namespace Code.Facade;

/// <summary>A large magnet in the middle of the view, with places around its poles for what it pulls.</summary>
public sealed class MagnetFacade : Component
{
    const float Size = 360,
        /// <summary>The icon leans: this makes its poles point up.</summary>
        Upright = 28;

    const float Jerk = 1.1f,
        JerkTime = .2f,
        TurnTime = 40;

    static readonly (float X, float Y)[] Places = [(-105, -195), (105, -195), (-60, -330), (70, -325)];

    public static readonly Template Template = new("level/magnet", Build, rectangle: true);

    public Canvas Canvas = null!;
    public CanvasGroup Group = null!;

    /// <summary>Grows when the magnet comes, and shrinks when it goes.</summary>
    public RectTransform Renderer = null!;

    public RectTransform[] Point = [];

    public void Show(Camera camera, float seconds)
    {
        Canvas.Camera = camera;
        Group.FadeTo(1, seconds).From(0);
        Renderer.ScaleTo(1, seconds).From(Vector3.Zero).With(Ease.Back);
    }

    /// <summary>Something has stuck to it.</summary>
    public void Catch() => Renderer.ScaleTo(1, JerkTime).From(new(Jerk)).With(Ease.Back);

    public void Hide(float seconds)
    {
        Renderer.ScaleTo(0, seconds).With(Ease.InBack);
        Group.FadeTo(0, seconds).Then(Object.Destroy);
    }

    static void Build(SceneObject root) =>
        root.Add<MagnetFacade>(facade =>
        {
            facade.Canvas = root.Add<Canvas>(static canvas =>
                (canvas.Mode, canvas.SortingOrder) = (CanvasMode.Camera, int.MaxValue)
            );
            facade.Group = root.Add<CanvasGroup>();
            Sheet.AsScreen(root);
            root.Dusk(.5f, sharp: true);
            var middle = new SceneObject("Middle", root.Transform);
            Sheet.AsPart(middle, 0, 0);
            var rays = middle.Image(new Art.Rays { Strength = .5f }, 0, 0, 1300);
            rays.Transform.SpinTo(360, TurnTime).With(Ease.Linear).Repeat(Loop.Restart);
            facade.Renderer = middle.Image(Art.Icons.Magnet, 0, 90, Size).Rect;
            facade.Renderer.LocalAngle = Upright;
            facade.Point = [.. Places.Select(place => middle.Group("Place", (place.X, place.Y + 90, 0, 0)).Rect)];
        });
}
