using System.Numerics;

namespace Roamly.Engine.Tests;

/// <summary>A viewport of 400 x 400 in the middle of the screen.</summary>
public sealed class ScrollTests : IDisposable
{
    static readonly Vector2 Middle = new(540, 960);

    readonly HeadlessHost _host = new();
    readonly ScrollRect _scroll;
    readonly RectTransform _content;

    public ScrollTests()
    {
        var canvas = new SceneObject("canvas", rectangle: true);
        canvas.Add<Canvas>();
        var view = new SceneObject("view", canvas.Transform);
        view.Rect.Size = new(400, 400);
        view.Add<Blocker>();
        _content = new SceneObject("content", view.Transform).Rect;
        _content.Size = new(400, 1400);
        _scroll = view.Add<ScrollRect>(scroll => scroll.Content = _content);
        _scroll.VerticalPosition = 1;
        _host.Run();
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Thrown_content_goes_on_slows_down_and_tells_where_it_is()
    {
        var told = new List<float>();
        _scroll.Moved += position => told.Add(position.Y);
        _host.Drag(Middle, Middle + new Vector2(0, 150), frames: 5);
        float released = _scroll.VerticalPosition;
        Assert.InRange(released, .7f, .95f);
        _host.Run(300);
        Assert.InRange(_scroll.VerticalPosition, 0, released - .1f);
        Assert.Equal(_scroll.VerticalPosition, told[^1]);
        int count = told.Count;
        _host.Run(10);
        Assert.Equal(count, told.Count);
    }

    [Fact]
    public void Pulled_beyond_its_end_it_follows_slowly_and_springs_back()
    {
        _host.Press(Middle);
        _host.Run();
        _host.Move(Middle - new Vector2(0, 300));
        _host.Run(20);
        Assert.InRange(_scroll.VerticalPosition, 1.05f, 1.28f);
        _host.Release(Middle - new Vector2(0, 300));
        _host.Run(90);
        Assert.Equal(1, _scroll.VerticalPosition, .0001f);
    }

    [Theory]
    [InlineData(400, 400)]
    [InlineData(0, 0)]
    [InlineData(300, 100)]
    public void Content_that_fits_stands_at_its_beginning(float width, float height)
    {
        _scroll.IsHorizontal = true;
        _content.Size = new(width, height);
        _scroll.NormalizedPosition = new(.3f, .3f);
        _host.Run(60);
        Assert.Equal(new(0, 1), _scroll.NormalizedPosition);
        Assert.Equal(200, _content.LocalPosition.Y + _content.Area.Max.Y, .01f);
        Assert.Equal(-200, _content.LocalPosition.X + _content.Area.Min.X, .01f);
    }

    [Fact]
    public void The_wheel_moves_it_up_to_its_end()
    {
        Wheel(-1);
        _host.Run(60);
        float after = _scroll.VerticalPosition;
        Assert.InRange(after, .6f, .95f);
        for (int i = 0; i < 10; i++)
            Wheel(-1);
        _host.Run(120);
        Assert.Equal(0, _scroll.VerticalPosition, .001f);
    }

    [Fact]
    public void A_list_on_a_page_leaves_sideways_drags_to_the_pager()
    {
        var (pager, _) = Pages(5);
        var page = new SceneObject("page", _content).Rect;
        page.Stretch();
        page.Object.Add<Blocker>();
        var list = page.Object.Add<ScrollRect>(scroll => scroll.Content = new SceneObject("list", page).Rect);
        list.Content.Size = new(100, 2000);
        list.VerticalPosition = 1;
        _host.Drag(Middle, Middle - new Vector2(300, 0));
        Assert.Equal(1, pager.CurrentPage);
        _host.Drag(Middle, Middle + new Vector2(0, 300));
        Assert.InRange(list.VerticalPosition, 0, .95f);
        Assert.Equal(1, pager.CurrentPage);
    }

    /// <summary>How far and in how many frames the finger goes, and on which page it ends.</summary>
    [Theory]
    [InlineData(-60, 2, 3)]
    [InlineData(-60, 60, 2)]
    [InlineData(-250, 60, 3)]
    [InlineData(60, 2, 1)]
    [InlineData(-20, 2, 2)]
    public void A_swipe_turns_one_page_if_it_is_long_or_fast(float way, int frames, int page)
    {
        var (pager, heard) = Pages(5);
        pager.StartingPage = 2;
        pager.MoveToStartingPage();
        heard.Clear();
        _host.Drag(Middle, Middle + new Vector2(way, 0), frames);
        _host.Run(120);
        Assert.Equal(page, pager.CurrentPage);
        Assert.Equal(page / 4f, _scroll.HorizontalPosition, .0001f);
        Assert.Equal(page == 2 ? [] : [$"page {page}"], heard);
    }

    [Fact]
    public void The_pager_tells_its_listeners_in_the_call()
    {
        var (pager, heard) = Pages(4);
        pager.MoveToStartingPage();
        Assert.Equal(["forced 0", "page 0"], heard);
        heard.Clear();
        pager.GoTo(99);
        Assert.Equal(["went 3", "page 3"], heard);
        pager.Next();
        pager.Previous();
        Assert.Equal(["went 3", "page 3", "page 2"], heard);
        pager.RemovePageListeners();
        pager.Previous();
        Assert.Equal(3, heard.Count);
        _content.Size = new(400 * 9, 400);
        pager.CountPages();
        Assert.Equal(9, pager.PageCount);
    }

    (Pager, List<string> Heard) Pages(int count)
    {
        _content.Size = new(400 * count, 400);
        (_scroll.IsHorizontal, _scroll.IsVertical) = (true, false);
        _scroll.NormalizedPosition = new(0, 1);
        var pager = _scroll.Object.Add<Pager>(pager => (pager.Scroll, pager.PageWidth) = (_scroll, 400));
        var heard = new List<string>();
        pager.PageChanged += page => heard.Add($"page {page}");
        pager.WentToPage += page => heard.Add($"went {page}");
        pager.ForcedToPage += page => heard.Add($"forced {page}");
        _host.Run();
        return (pager, heard);
    }

    void Wheel(float steps)
    {
        _host.App.RawInput.Report(new(RawKind.Wheel, Middle, Steps: new(0, steps)));
        _host.Run();
    }
}
