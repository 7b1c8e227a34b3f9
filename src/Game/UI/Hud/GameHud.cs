using Code.Core;
using Code.Core.Life;
using Code.Installer;
using Code.UI.Element;

namespace Code.UI;

/// <summary>Builds the interface of a level into its scene.</summary>
public static class GameHud
{
    /// <summary>Where the tray with the items begins, and the cells in it.</summary>
    const float TrayTop = 1640,
        CellsTop = 1686;

    /// <summary>Hangs it before a camera, and gives the installer that belongs into the scene's context.</summary>
    public static GameUIInstaller Build(Transform scene, Camera camera)
    {
        var root = new SceneObject("HUD", scene, rectangle: true);
        var canvas = root.Add<Canvas>(canvas => (canvas.Mode, canvas.Camera) = (CanvasMode.Camera, camera));
        Sheet.AsScreen(root);
        var hud = root.Add<GameUI>();
        var installer = new GameUIInstaller { Canvas = canvas, GameUI = hud };
        hud.Group = root.Add<CanvasGroup>();
        BuildTop(root, installer);
        BuildBottom(root, installer);
        root.SetLayerBelow(Layers.UI);
        return installer;
    }

    static void BuildTop(SceneObject root, GameUIInstaller installer)
    {
        var hud = installer.GameUI;
        hud.Close = root.Button(Art.RoundButton.Close, 82, 100, 108);
        hud.Setting = root.Button(Art.RoundButton.Settings, 998, 100, 108);
        hud.Life = Lives(root, Place.Around(540, 206, 178, 72));
        var panel = root.Image(Art.Panel.Row with { Face = Art.Palette.Paper }, (158, 34, 764, 134)).Object;
        hud.LevelName = panel.Label(Words.Plain(""), 540, 69, 42, room: 700);
        installer.ProgressBarFacade = panel.Add<ProgressBarFacade>(progress =>
            progress.Bar = panel.Bar((194, 98, 692, 50), 0, Words.Plain("0"), 36)
        );
    }

    static LifeFacade Lives(SceneObject root, Place place)
    {
        var pill = root.Image(new Art.Stock(null), place);
        pill.Object.IsActive = false;
        return pill.Object.Add<LifeFacade>(life =>
        {
            life.Pill = pill;
            life.Heart = pill.Object.Image(Art.Icons.Heart, Art.Stock.IconAt(place));
            life.Count = pill.Object.Label(Words.Plain(""), new Art.Stock(null).Inside(place), 44);
        });
    }

    /// <summary>Everything hangs on the upper edge of the bar, and sinks with it when it is folded.</summary>
    static void BuildBottom(SceneObject root, GameUIInstaller installer)
    {
        Place place = (0, TrayTop, Art.Vista.Column, Screen.Height - TrayTop);
        var bar = root.Group("Bottom bar", place);
        bar.Rect.Pivot = new(.5f, 0);
        Sheet.Lay(bar.Rect, place);
        installer.BottomBar = bar.Rect;
        BuildHints(bar, installer);
        BuildTab(bar, installer);
        BuildTray(bar, installer);
        installer.ScrollBarFacade.Plane = root.Layer("Flights").Rect;
    }

    static void BuildHints(SceneObject bar, GameUIInstaller installer)
    {
        var hud = installer.GameUI;
        installer.HintButtonFacade = Hint(Art.Icons.Magnifier, 682);
        installer.MagnetHintButtonFacade = Hint(Art.Icons.Magnet, 836);
        installer.CompassHintButtonFacade = Hint(Art.Icons.Compass, 990);
        hud.Hint = installer.HintButtonFacade.Look.Button;
        hud.MagnetHint = installer.MagnetHintButtonFacade.Look.Button;
        hud.CompassHint = installer.CompassHintButtonFacade.Look.Button;

        HintButtonFacade Hint(Art.Icon icon, float x) => HintButtonFacade.Build(bar, icon, Place.Around(x, 1548, 126, 126));
    }

    static void BuildTab(SceneObject bar, GameUIInstaller installer)
    {
        Place place = (34, 1574, 132, 84);
        var look = new Art.FoldTab { Sign = null };
        var button = bar.Button(look, place);
        var sign = button.Object.Get<ButtonLook>()!.Face.Object.Image(Art.Signs.Down, look.Inside(place));
        installer.GameUI.BottomBar = button;
        installer.BottomBarButton = sign.Rect;
    }

    static void BuildTray(SceneObject bar, GameUIInstaller installer)
    {
        var tray = bar.Layer("Tray");
        var counter = tray.Image(Art.Counter.Tray, (0, TrayTop, Art.Vista.Column, 300));
        var box = tray.Image(new Art.ItemBox(), Art.ItemBox.At(false));
        var view = tray.Group("Cells", (0, CellsTop, Art.Vista.Column, ItemUI.Height));
        view.Add<Blocker>();
        var content = view.Layer("Content");
        content.Add<ContentFitter>(fitter => fitter.Width = true);
        installer.ScrollBar = content.Rect;
        installer.ScrollBarFacade = tray.Add<ScrollBarFacade>(facade =>
        {
            facade.Layout = content.Add<LineLayout>(line => (line.Spacing, line.Padding) = (16, new(24, 0, 24, 0)));
            facade.Scroll = view.Add<ScrollRect>(scroll =>
                (scroll.Content, scroll.IsHorizontal, scroll.IsVertical) = (content.Rect, true, false)
            );
        });
        var mask = view.Add<RectMask>();
        tray.Add<Tray>(fit => (fit.Counter, fit.Box, fit.Mask) = (counter, box, mask));
    }
}
