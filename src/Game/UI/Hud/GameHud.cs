using Code.Installer;

namespace Code.UI;

/// <summary>Builds the interface of a level into its scene, out of the parts that its mode wants.</summary>
public static class GameHud
{
    /// <summary>What the journey shows.</summary>
    public static HudPart[] Search => [new HintsPart(), new LivesPart(), new PanelPart(), new TrayPart()];

    /// <summary>Hangs it before a camera, and gives the installer that belongs into the scene's context.</summary>
    public static GameUIInstaller Build(Transform scene, Camera camera, params HudPart[] parts)
    {
        var root = new SceneObject("HUD", scene, rectangle: true);
        var canvas = root.Add<Canvas>(canvas => (canvas.Mode, canvas.Camera) = (CanvasMode.Camera, camera));
        Sheet.AsScreen(root);
        var hud = root.Add<GameUI>();
        hud.Group = root.Add<CanvasGroup>();
        hud.Close = root.Button(Art.RoundButton.Close, 82, 100, 108);
        hud.Setting = root.Button(Art.RoundButton.Settings, 998, 100, 108);
        var bar = Bar(root);
        foreach (var part in parts)
            part.Build(hud, root, bar);
        root.SetLayerBelow(Layers.UI);
        return new() { Canvas = canvas, GameUI = hud, Parts = parts };
    }

    /// <summary>Everything hangs on the upper edge of the bar, and sinks with it when it is folded.</summary>
    static SceneObject Bar(SceneObject root)
    {
        Place place = (0, TrayPart.Top, Art.Vista.Column, Screen.Height - TrayPart.Top);
        var bar = root.Group("Bottom bar", place);
        bar.Rect.Pivot = new(.5f, 0);
        Sheet.Lay(bar.Rect, place);
        return bar;
    }
}
