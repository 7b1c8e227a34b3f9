namespace Roamly.Engine.Tests;

public sealed class LayoutTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly SceneObject _root;

    public LayoutTests()
    {
        var canvas = new SceneObject("canvas", rectangle: true);
        canvas.Add<Canvas>();
        _root = new("group", canvas.Transform);
        _root.Rect.Size = new(400, 300);
    }

    public void Dispose() => _host.Dispose();

    /// <summary>Least, preferred and flexible width of two children in a row of 400, and the widths that come out.</summary>
    [Theory]
    [InlineData(100, 100, 0, 100, 100, 0, 100, 100)]
    [InlineData(100, 100, 1, 100, 100, 0, 290, 100)]
    [InlineData(100, 100, 1, 100, 100, 3, 147.5, 242.5)]
    [InlineData(100, 300, 0, 100, 300, 0, 195, 195)]
    [InlineData(300, 300, 0, 300, 300, 0, 300, 300)]
    public void A_row_shares_out_its_room(
        float least1,
        float preferred1,
        float flexible1,
        float least2,
        float preferred2,
        float flexible2,
        float width1,
        float width2
    )
    {
        _root.Add<LineLayout>(line => line.Spacing = 10);
        var first = Child(least1, preferred1, flexible1);
        var second = Child(least2, preferred2, flexible2);
        _host.Run();
        Assert.Equal([width1, width2], [first.Width, second.Width]);
        Assert.Equal(Left(first) + width1 + 10, Left(second), .01f);
    }

    [Fact]
    public void Changes_at_run_time_are_laid_out_one_frame_later()
    {
        var line = _root.Add<LineLayout>(line => (line.Padding, line.Alignment) = (new(20, 0, 0, 0), Alignment.Left));
        var cells = Enumerable.Range(0, 3).Select(_ => Child(100, 100, 0)).ToArray();
        _host.Run();
        Assert.Equal([-180, -80, 20], cells.Select(Left));

        line.IsReversed = true;
        _host.Run();
        Assert.Equal([20, -80, -180], cells.Select(Left));

        line.IsReversed = false;
        cells[2].Index = 0;
        cells[0].Object.Get<LayoutElement>()!.IsIgnored = true;
        _host.Run();
        Assert.Equal([-80, -180], cells[1..].Select(Left));
    }

    [Fact]
    public void A_column_grows_with_children_that_grow_with_theirs()
    {
        _root.Add<LineLayout>(line => (line.Axis, line.Spacing, line.Padding) = (Axis.Vertical, 5, Insets.Even(10)));
        _root.Add<ContentFitter>(fitter => fitter.Height = true);
        var grid = new SceneObject("grid", _root.Transform);
        grid.Add<GridLayout>(layout => (layout.CellSize, layout.Spacing, layout.ConstraintCount) = (new(50, 30), new(10), 2));
        for (int i = 0; i < 3; i++)
            _ = new SceneObject("cell", grid.Transform);
        var tall = Child(0, 0, 0);
        tall.Object.Get<LayoutElement>()!.PreferredHeight = 100;
        _host.Run();
        Assert.Equal(new(110, 70), grid.Rect.Size);
        Assert.Equal(10 + 70 + 5 + 100 + 10, _root.Rect.Height);
        Assert.Equal(new(0, -40, 0), grid.Rect.Children[2].LocalPosition - grid.Rect.Children[0].LocalPosition);
    }

    [Fact]
    public void A_row_grows_with_its_content_until_that_has_to_shrink()
    {
        _root.Add<LineLayout>();
        _root.Add<ContentFitter>(fitter => (fitter.Width, fitter.MostWidth) = (true, 250));
        var (flag, name) = (Child(100, 100, 0), Child(0, 120, 0));
        _host.Run();
        Assert.Equal((220, 120), (_root.Rect.Width, name.Width));
        name.Object.Get<LayoutElement>()!.PreferredWidth = 400;
        _host.Run();
        Assert.Equal((250, 100, 150), (_root.Rect.Width, flag.Width, name.Width));
    }

    [Fact]
    public void A_component_can_follow_its_width_and_place_its_children_at_once()
    {
        _root.Add<LineLayout>(line => (line.Axis, line.Fills) = (Axis.Vertical, true));
        var pair = new SceneObject("pair", _root.Transform);
        pair.Add<TwoPictures>();
        var (upper, lower) = (new SceneObject("upper", pair.Transform), new SceneObject("lower", pair.Transform));
        _host.Run();
        Assert.Equal(new(400, 200), pair.Rect.Size);
        Assert.Equal(new(400, 100), upper.Rect.Size);
        _root.Rect.Width = 200;
        _host.Run();
        Assert.Equal(new(200, 50), lower.Rect.Size);
        _root.Rect.Width = 400;
        _host.Run();
        Assert.Equal(new(400, 100), lower.Rect.Size);
    }

    [Theory]
    [InlineData(AspectMode.FromWidth, 100, 50)]
    [InlineData(AspectMode.FromHeight, 160, 80)]
    [InlineData(AspectMode.Inside, 400, 200)]
    [InlineData(AspectMode.Around, 600, 300)]
    public void A_shape_is_kept(AspectMode mode, float width, float height)
    {
        var child = new SceneObject("child", _root.Transform);
        child.Rect.Size = new(100, 80);
        child.Add<AspectFitter>(fitter => (fitter.Mode, fitter.Aspect) = (mode, 2));
        _host.Run();
        Assert.Equal(new(width, height), child.Rect.Size);
    }

    [Fact]
    public void A_still_frame_lays_nothing_out()
    {
        var spy = new SceneObject("spy", _root.Transform).Add<Counter>();
        _host.Run(3);
        int before = spy.Count;
        _host.Run(3);
        Assert.Equal(before, spy.Count);
        _root.Rect.Width++;
        _host.Run();
        Assert.True(spy.Count > before);
    }

    RectTransform Child(float least, float preferred, float flexible)
    {
        var child = new SceneObject("child", _root.Transform);
        child.Add<LayoutElement>(element =>
            (element.LeastWidth, element.PreferredWidth, element.FlexibleWidth) = (least, preferred, flexible)
        );
        return child.Rect;
    }

    static float Left(RectTransform rect) => rect.LocalPosition.X + rect.Area.Min.X;

    /// <summary>Two pictures of 4 : 1 above each other.</summary>
    sealed class TwoPictures : Component, ILayoutElement, ILayoutGroup
    {
        public LayoutSize Measure(Axis axis) =>
            axis == Axis.Horizontal ? new(0, 0, Flexible: 1) : LayoutSize.Fixed(Rect.Width / 2);

        public void Arrange(Axis axis)
        {
            if (axis == Axis.Vertical)
                foreach (var child in Rect.Children.Cast<RectTransform>())
                    child.Size = new(Rect.Width, Rect.Width / 4);
        }
    }

    sealed class Counter : Component, ILayoutGroup
    {
        public int Count { get; private set; }

        public void Arrange(Axis axis) => Count++;
    }
}
