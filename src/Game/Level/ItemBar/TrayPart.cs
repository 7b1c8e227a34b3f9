using Code.Core;
using Code.Logic;
using Code.UI.Element;

namespace Code.UI;

/// <summary>The bar with a cell for each kind of thing, which folds away, and the panels beside finds.</summary>
public class TrayPart : HudPart
{
    /// <summary>Where the tray with the items begins, and the cells in it.</summary>
    public const float Top = 1640;

    const float CellsTop = 1686;

    public ScrollBarFacade Facade = null!;

    /// <summary>The cells.</summary>
    public RectTransform Cells = null!;

    /// <summary>What folds away, and the sign on the tab that does it.</summary>
    public RectTransform Bar = null!,
        Sign = null!;

    public override void Build(GameUI hud, SceneObject root, SceneObject bar)
    {
        Bar = bar.Rect;
        BuildTab(hud, bar);
        BuildTray(bar);
        Facade.Plane = root.Layer("Flights").Rect;
    }

    public override void InstallBindings()
    {
        Container.BindInterfaces<BottomBar>().AsSingle().WithArguments(Bar, Cells, Sign, Array.Empty<CanvasGroup>());
        Container.BindInterfaces<TopBar>().AsSingle();
        Container.BindInterfaces<MapBorder>().AsSingle();
        Container.BindInstance(Facade);
        BindCells();
        BindPanels();
    }

    protected virtual void BindCells() => Container.BindInterfaces<ScrollBar>().AsSingle();

    protected virtual void BindPanels() => Container.BindInterfaces<InfoPanel>().AsSingle();

    void BuildTab(GameUI hud, SceneObject bar)
    {
        Place place = (34, 1574, 132, 84);
        var look = new Art.FoldTab { Sign = null };
        hud.BottomBar = bar.Button(look, place);
        Sign = hud.BottomBar.Object.Get<ButtonLook>()!.Face.Object.Image(Art.Signs.Down, look.Inside(place)).Rect;
    }

    void BuildTray(SceneObject bar)
    {
        var tray = bar.Layer("Tray");
        var counter = tray.Image(Art.Counter.Tray, (0, Top, Art.Vista.Column, 300));
        var box = tray.Image(new Art.ItemBox(), Art.ItemBox.At(false));
        var view = tray.Group("Cells", (0, CellsTop, Art.Vista.Column, ItemUI.Height));
        view.Add<Blocker>();
        var content = view.Layer("Content");
        content.Add<ContentFitter>(fitter => fitter.Width = true);
        Cells = content.Rect;
        Facade = tray.Add<ScrollBarFacade>(facade =>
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
