namespace Code.Difference;

/// <summary>All levels with differences as cards, two side by side.</summary>
static class DifferenceScrollTab
{
    const float Gap = 24;

    public static readonly Template Template = new("windows/difference_list", Build);

    static void Build(SceneObject root)
    {
        Sheet.AsScreen(root);
        var list = root.Group("List", (12, 440, 1056, 1272));
        list.Add<Blocker>();
        list.Add<RectMask>();
        var content = new SceneObject("Content", list.Transform);
        (content.Rect.AnchorMin, content.Rect.AnchorMax, content.Rect.Pivot) = (new(0, 1), Vector2.One, new(.5f, 1));
        var scroll = list.Add<ScrollRect>(scroll =>
        {
            (scroll.Content, scroll.Viewport) = (content.Rect, list.Rect);
            (scroll.IsHorizontal, scroll.IsVertical) = (false, true);
        });
        var cards = list.Add<PooledScrollRectGridController>(cards =>
        {
            (cards.Scroll, cards.Template, cards.ConstraintCount) = (scroll, DifferenceElementView.Template, 2);
            (cards.CellSize, cards.Spacing) = (new(DifferenceElementView.Width, DifferenceElementView.Height), new(Gap));
            cards.Padding = new(24, 40, 24, 22);
            cards.DataProvider = list.Add<DifferenceLevelPooledDataProvider>();
        });
        root.Ribbon((230, 292, 620, 110), "tab_difference", new() { Colour = Art.Palette.Sky }, 58);
        root.Across(new Art.Awning { Colour = Art.Palette.Sky, Slant = 0 }, static vista => Art.Awning.Over(vista));
        root.Add<TemplateContext>(context => context.Installers = [new DifferenceMetaInstaller(cards)]);
    }
}
