namespace Code.UI;

/// <summary>Builds the interface of a level into its scene, out of the parts that its mode wants.</summary>
public static class GameHud
{
    /// <summary>Where the foot of the interface begins.</summary>
    public const float FootTop = 1640;

    /// <summary>What whoever searches a place sees.</summary>
    public static HudPart[] Search => [new HintsPart(), new LivesPart(), new ClockPart(), .. Rest];

    /// <summary>The same for a level that the configuration may divide into stages.</summary>
    public static HudPart[] Journey =>
        StagesPart.Length > 0
            ? [new HintsPart(), new LivesPart(StagesPart.Beside), new ClockPart(StagesPart.Below), new StagesPart(), .. Rest]
            : Search;

    static HudPart[] Rest => [new PanelPart(), new QuietPart(), new TrayPart(), new FindsPart(), new RatePart()];

    /// <summary>Hangs it before a camera, and gives the installer that belongs into the scene's context.</summary>
    public static GameUIInstaller Build(Transform scene, Camera camera, params HudPart[] parts) =>
        Build<GameUI>(scene, camera, parts);

    /// <summary>The same for a mode whose buttons lead elsewhere.</summary>
    public static GameUIInstaller Build<T>(Transform scene, Camera camera, params HudPart[] parts)
        where T : GameUI, new()
    {
        var root = new SceneObject("HUD", scene, rectangle: true);
        var canvas = root.Add<Canvas>(canvas => (canvas.Mode, canvas.Camera) = (CanvasMode.Camera, camera));
        Sheet.AsScreen(root);
        var hud = root.Add<T>();
        hud.Group = root.Add<CanvasGroup>();
        hud.Close = root.Button(Art.RoundButton.Close, 82, 100, 108);
        hud.Setting = root.Button(Art.RoundButton.Settings, 998, 100, 108);
        hud.Setting.Object.Add<ButtonKey>(press => press.Keys = [Key.Escape]);
        hud.Foot = Foot(root.Layer("Above banner").Add<AboveBanner>().Object);
        foreach (var part in parts)
            part.Build(hud);
        hud.TutorialRoot = root.Layer("Tutorial").Transform;
        root.SetLayerBelow(Layers.UI);
        return new()
        {
            Canvas = canvas,
            GameUI = hud,
            Parts = parts,
        };
    }

    static SceneObject Foot(SceneObject on)
    {
        Place place = (0, FootTop, Art.Vista.Column, Screen.Height - FootTop);
        var foot = on.Group("Foot", place);
        foot.Rect.Pivot = new(.5f, 0);
        Sheet.Lay(foot.Rect, place);
        return foot;
    }
}
