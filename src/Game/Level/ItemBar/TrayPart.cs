namespace Code.UI;

/// <summary>The tray with a cell for each kind of thing, which folds away.</summary>
public class TrayPart : HudPart
{
    /// <summary>Where the cells in the tray begin.</summary>
    const float CellsTop = 1686;

    public ScrollBarFacade Facade = null!;

    /// <summary>The cells.</summary>
    public RectTransform Cells = null!;

    /// <summary>What sinks when the tray is folded away.</summary>
    public RectTransform Bar = null!;

    /// <summary>The tab that folds it, and the sign on it.</summary>
    public Button Tab = null!;
    public RectTransform Sign = null!;

    public override void Build(GameUI hud)
    {
        Bar = hud.Foot.Rect;
        BuildTab(hud.Foot);
        BuildTray(hud.Foot);
        Facade.Plane = hud.Object.Layer("Flights").Rect;
    }

    public override void InstallBindings()
    {
        Container.BindInterfaces<BottomBar>().AsSingle().WithArguments(Bar, Cells, Sign, Array.Empty<CanvasGroup>());
        Container.BindInterfaces<FoldTab>().AsSingle().WithArguments(Tab);
        Container.BindInstance(Facade);
        BindCells();
    }

    protected virtual void BindCells() => Container.BindInterfaces<ScrollBar>().AsSingle();

    void BuildTab(SceneObject foot)
    {
        Place place = (34, 1574, 132, 84);
        var look = new Art.FoldTab { Sign = null };
        Tab = foot.Button(look, place);
        Sign = Tab.Object.Get<ButtonLook>()!.Face.Object.Image(Art.Signs.Down, look.Inside(place)).Rect;
    }

    void BuildTray(SceneObject foot)
    {
        var tray = foot.Layer("Tray");
        var counter = tray.Image(Art.Counter.Tray, (0, GameHud.FootTop, Art.Vista.Column, 300));
        var box = tray.Image(new Art.ItemBox(), Art.ItemBox.At(false));
        var view = tray.Group("Cells", (0, CellsTop, Art.Vista.Column, ItemUI.Height));
        view.Add<Blocker>();
        var content = view.Layer("Content");
        content.Add<ContentFitter>(fitter => fitter.Width = true);
        Cells = content.Rect;
        Facade = tray.Add<ScrollBarFacade>(facade =>
        {
            facade.Layout = content.Add<LineLayout>();
            facade.Scroll = view.Add<ScrollRect>(scroll =>
                (scroll.Content, scroll.IsHorizontal, scroll.IsVertical) = (content.Rect, true, false)
            );
        });
        var mask = view.Add<RectMask>();
        Facade.Tray = tray.Add<Tray>(fit => (fit.Counter, fit.Box, fit.Mask, fit.Bar) = (counter, box, mask, Facade));
    }
}
