namespace Code.Airplane;

/// <summary>The places of the journey as a strip to look through. The one in the middle is the largest.</summary>
public static class HomeOpStrip
{
    const float Height = 760,
        Gap = 60;

    public static readonly Template Template = new("elements/home/strip", Build);

    static void Build(SceneObject root)
    {
        Sheet.AsPart(root, Art.Vista.Column, Height);
        root.Add<Blocker>();
        root.Add<RectMask>();
        var plane = root.Layer("Plane");
        (plane.Rect.AnchorMin, plane.Rect.AnchorMax, plane.Rect.Pivot) = (new(0, 0), new(0, 1), new(0, .5f));
        var size = HomeOpElement.Size;
        float step = size.X + Gap,
            rest = (Art.Vista.Column - size.X) / 2;
        var facade = root.Add<PooledScrollFacade>(facade =>
        {
            (facade.Scroll, facade.ViewArea, facade.Plane) = (root.Rect, root.Rect, plane.Rect);
            (facade.Direction, facade.Lead, facade.Element) = (Direction.Horizontal, step, new(HomeOpElement.Template.Key));
            facade.Input = root.Add<PooledScrollInputFacade>();
            // It begins with one card out of sight on the left, and ends with one on the right.
            facade.Grid = plane.Add<GridLayout>(grid =>
            {
                (grid.CellSize, grid.Spacing, grid.Alignment, grid.FillsColumns) = (size, new(Gap), Alignment.Start, true);
                float above = (Height - size.Y) / 2;
                grid.Padding = new(rest - step, above, rest - step, above);
            });
        });
        root.Add<TemplateContext>(context => context.Installers = [new PolledScrollInstaller(facade)]);
    }
}
