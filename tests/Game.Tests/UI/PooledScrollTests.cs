using System.Numerics;
using Roamly.Engine;

namespace Code.UI.Tests;

public sealed class PooledScrollTests : IDisposable
{
    static readonly Template Cell = new("cell", static root => root.Add<NumberView>());

    readonly HeadlessHost _host = new();
    readonly PooledScrollRectGridController _list;
    readonly Numbers _numbers;

    /// <summary>A grid of three columns, of which five lines can be seen.</summary>
    public PooledScrollTests()
    {
        var screen = new SceneObject("screen", rectangle: true);
        screen.Add<Canvas>();
        var view = new SceneObject("view", screen.Transform);
        view.Rect.Size = new(400, 500);
        var content = new SceneObject("content", view.Transform);
        content.Rect.Size = view.Rect.Size;
        var scroll = view.Add<ScrollRect>(scroll => scroll.Content = content.Rect);
        _numbers = view.Add<Numbers>();
        _list = view.Add<PooledScrollRectGridController>(list =>
        {
            (list.Scroll, list.Template, list.DataProvider) = (scroll, Cell, _numbers);
            (list.CellSize, list.Spacing, list.Padding, list.ConstraintCount) = (new(90), new(10), Insets.Even(20), 3);
        });
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Cells_follow_the_view_and_are_used_again()
    {
        var told = new HashSet<PooledView>();
        _list.OnBeforeElementActivated += cell => Assert.True(told.Add(cell));
        _list.OnBeforeElementDeactivated += cell => Assert.True(told.Remove(cell));
        _numbers.Count = 100;
        _list.Open(new());
        Assert.Equal(34 * 100 - 10 + 40, _list.Scroll.Content.Height);
        Assert.Equal(Enumerable.Range(0, 15), Shown);
        var cells = _list.ActiveElements.ToHashSet();

        // A line that shows only in part counts.
        MoveTo(20 + 7 * 100 + 50);
        Assert.Equal(Enumerable.Range(21, 18), Shown);
        Assert.Equal(new Vector2(65, -(20 + 7 * 100 + 45)), _list.ActiveElements[0].Rect.AnchoredPosition);
        Assert.Subset(_list.ActiveElements.ToHashSet(), cells);

        MoveTo(_list.Scroll.Hidden.Y);
        Assert.Equal(99, Shown.Last());
        MoveTo(0);
        Assert.Equal(0, Shown.First());
        Assert.Equal(_list.ActiveElements.ToHashSet(), told);
    }

    [Fact]
    public void A_list_can_grow_and_shrink_at_its_end_or_become_another()
    {
        _numbers.Count = 3;
        _list.Open(new());
        _list.IncreaseData([.. Enumerable.Range(3, 30).Select(n => new Number(n))]);
        MoveTo(600);
        Assert.Equal(Enumerable.Range(15, 18), Shown);
        _list.DecreaseData(33);
        Assert.Empty(Shown);

        _numbers.Count = 2;
        _list.UpdateData();
        Assert.Equal([0, 1], Shown);
    }

    IEnumerable<int> Shown => _list.ActiveElements.Select(static cell => ((Number)cell.Data!).Value);

    void MoveTo(float place)
    {
        _host.Run();
        _list.Scroll.VerticalPosition = 1 - place / _list.Scroll.Hidden.Y;
        _host.Run();
    }

    sealed class Number(int value) : PooledData
    {
        public int Value => value;
    }

    sealed class NumberView : PooledView;

    sealed class Numbers : PooledDataProvider
    {
        public int Count { get; set; }

        public override IReadOnlyList<PooledData> GetData() => [.. Enumerable.Range(0, Count).Select(n => new Number(n))];
    }
}
