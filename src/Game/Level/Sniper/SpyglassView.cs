namespace Code.Core.SniperMode;

/// <summary>Dusk over the picture but for what lies in the glass, which follows this object.</summary>
public sealed class SpyglassView : Component
{
    const float Radius = 278;

    /// <summary>Brings everything into a running level.</summary>
    public static readonly Template Mode = new(
        "level/spyglass",
        static root =>
            root.Add<TemplateContext>(static context => context.Installers = [new SniperModeData(), new SniperModeInstaller()])
    );

    public static readonly Template Focus = new("level/spyglass_focus", static root => root.Add<SpyglassView>());

    public static readonly Template Stick = new("windows/stick", BuildStick);

    static readonly Template Glass = new("level/spyglass_glass", BuildGlass, rectangle: true);

    SceneObject _glass = null!;
    RectTransform _sight = null!;
    Shade _dusk = null!;
    Camera _camera = null!;

    protected override void OnCreated()
    {
        _camera = Transform.Parent!.Object.Get<Camera>()!;
        _glass = Glass.Create();
        _glass.Get<Canvas>()!.Camera = _camera;
        _sight = _glass.GetBelow<Image>()!.Rect;
        _dusk = _glass.GetBelow<Shade>()!;
    }

    protected override void OnLateUpdate()
    {
        var point = _camera.WorldToScreen(Transform.Position);
        _sight.AnchoredPosition = new Vector2(point.X, point.Y) - App.Current.Screen.Size / 2;
        (_dusk.Hole, _dusk.Corner) = (Box.Around(_sight.AnchoredPosition, new(2 * Radius)), Radius);
    }

    protected override void OnDestroyed() => _glass.Destroy();

    static void BuildGlass(SceneObject root)
    {
        root.Add<Canvas>(static canvas =>
            (canvas.Mode, canvas.SortingLayer, canvas.SortingOrder) = (CanvasMode.Camera, SortingLayer.UI, -1)
        );
        Sheet.AsScreen(root);
        root.Dusk(.5f, sharp: true).TakesHits = false;
        var sight = new SceneObject("Sight", root.Transform);
        Sheet.AsPart(sight, 0, 0);
        sight.Image(new Art.Sight(), 0, 0).TakesHits = false;
    }

    static void BuildStick(SceneObject root)
    {
        Sheet.AsScreen(root);
        var look = new Art.StickBase();
        var ground = root.Image(look, 216, 1376);
        ground.Object.Add<Joystick>(stick => stick.Knob = ground.Object.Image(new Art.StickKnob(), 216, 1376).Rect);
    }
}
