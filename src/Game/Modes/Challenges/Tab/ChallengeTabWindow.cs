namespace Code.Challenges;

/// <summary>The tab itself: an awning, and between it and the counter the list that is open.</summary>
static class ChallengeTabWindow
{
    /// <summary>Under the ribbon lists begin; they end behind the counter.</summary>
    const float Top = 434,
        Bottom = 1712;

    /// <summary>Room behind the last cell.</summary>
    const float Margin = 40;

    static readonly Place Ribbon = (230, 292, 620, 110);

    public static readonly Template Template = new(
        "windows/challenges",
        static root =>
        {
            Sheet.AsScreen(root);
            var pages = root.Layer("Pages");
            Awning(root);
            root.Add<TemplateContext>(context => context.Installers = [new ChallengeMetaInstaller(pages.Transform)]);
        }
    );

    public static void Awning(SceneObject root) =>
        root.Across(new Art.Awning { Colour = Art.Palette.Plum, Slant = 0 }, static vista => Art.Awning.Over(vista));

    public static Label Title(SceneObject root, Words words, float x = 0) =>
        root.Ribbon(Ribbon with { Left = Ribbon.Left + x }, words, new() { Colour = Art.Palette.Plum }, 58);

    /// <summary>A list of cells, the first of which begins here.</summary>
    public static PooledScrollRectGridController List<T>(
        SceneObject root,
        Vector2 first,
        Template cell,
        Vector2 size,
        Vector2 spacing,
        int columns = 1
    )
        where T : PooledDataProvider, new()
    {
        var view = root.Group("List", (0, Top, Art.Vista.Column, Bottom - Top));
        view.Add<Blocker>();
        view.Add<RectMask>();
        var content = view.Layer("Cells");
        var scroll = view.Add<ScrollRect>(scroll => scroll.Content = content.Rect);
        return view.Add<PooledScrollRectGridController>(list =>
        {
            (list.Scroll, list.Template, list.DataProvider) = (scroll, cell, root.Add<T>());
            (list.CellSize, list.Spacing, list.ConstraintCount) = (size, spacing, columns);
            list.Padding = new(first.X, Margin, first.X, first.Y - Top);
        });
    }
}
