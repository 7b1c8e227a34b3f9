using System.Numerics;
using Roamly.Engine;

namespace Code.Tests;

public sealed class ItemBarTests : IDisposable
{
    readonly HudStage _stage = new();

    public void Dispose() => _stage.Dispose();

    string[] Order => [.. _stage.Hud.Part<TrayPart>().Cells.Children.Select(cell => Kind(cell.Object.Get<IItemUI>()!))];

    string Kind(IItemUI cell) => _stage.Get<IScrollBar>().Items.First(one => one.Value == cell).Key;

    CellLook Cell(string kind) => _stage.Get<IScrollBar>().Items[kind].GetTransform().Object.GetBelow<CellLook>()!;

    void Land(IPickableItem item)
    {
        item.PickTrigger();
        _stage.Host.RunUntil(() => !Cell(item.Type).IsTarget);
    }

    /// <summary>A window that is hardly wider than a phone has no room beside the box.</summary>
    [Fact]
    public void The_tray_fits_into_a_window_of_any_width()
    {
        _stage.Play();
        var tray = _stage.Host.App.World.Scenes.FindAll<Tray>().Single();
        foreach (int width in (int[])[1080, 1088, 1190, 1300])
        {
            _stage.Host.App.Screen.Resize(width, 1920);
            _stage.Host.Run();
            Assert.Equal((width, 1080f, width > 1080), (width, tray.Mask.Rect.Width, tray.Box.Object.IsActive));
        }
    }

    [Fact]
    public void A_complete_kind_slides_behind_the_open_ones_and_is_told_once()
    {
        _stage.AddThing("owl", new(-5, 0), isFound: true);
        var cat = _stage.AddThing("cat", new(1, 1));
        _stage.AddThing("cat", new(-5, 2), isFound: true);
        var dogs = new[] { _stage.AddThing("dog", new(2, 0)), _stage.AddThing("dog", new(-2, 0)) };
        _stage.AddThing("hen", new(0, 3));
        _stage.Play();
        var told = new List<int>();
        _stage.Get<IGameScrollBar>().CompleteGroup += told.Add;
        Assert.Equal(["cat", "dog", "hen", "owl"], Order);
        Assert.Equal(("1/2", "0/2", true), (Cell("cat").Count.Text, Cell("dog").Count.Text, Cell("owl").IsComplete));

        // The number waits for the flight.
        dogs[0].PickTrigger();
        _stage.Host.Run();
        Assert.Equal(("0/2", true), (Cell("dog").Count.Text, Cell("dog").IsTarget));
        _stage.Host.RunUntil(() => Cell("dog").Count.Text == "1/2");
        Assert.Empty(told);

        Land(cat);
        Assert.True(Cell("cat").IsComplete);
        Assert.Equal(["dog", "hen", "cat", "owl"], Order);
        // It is complete, but seems to stand where it was until it begins to slide.
        var places = _stage.Hud.Part<TrayPart>().Cells.Children;
        _stage.Host.Run();
        Assert.Equal(places[0].Position.X, Cell("cat").Transform.Position.X, .01f);
        _stage.Host.Run(60);
        Assert.Equal(places[2].Position.X, Cell("cat").Transform.Position.X, .001f);

        Land(dogs[1]);
        Assert.Equal(["hen", "dog", "cat", "owl"], Order);
        Assert.Equal([1, 2], told);
    }

    [Fact]
    public void Finds_of_a_kind_that_fly_together_are_counted_one_by_one()
    {
        for (int i = 0; i < 3; i++)
            _stage.AddThing("cat", new(i, i));
        _stage.Play();
        foreach (var cat in _stage.Hidden.ToArray())
        {
            cat.PickTrigger();
            _stage.Host.Run(6);
        }
        var seen = new List<(string, bool)> { ("0/3", false) };
        while (Cell("cat").IsTarget)
        {
            _stage.Host.Run();
            var now = (Cell("cat").Count.Text, Cell("cat").IsComplete);
            if (now != seen[^1])
                seen.Add(now);
        }
        Assert.Equal([("0/3", false), ("1/3", false), ("2/3", false), ("3/3", true)], seen);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(12)]
    public void Half_a_cell_at_the_edge_shows_that_there_are_more_than_fit(int kinds)
    {
        for (int i = 0; i < kinds; i++)
            _stage.AddThing($"kind {i}", new(i, 0));
        _stage.Play();
        _stage.Host.Run(60);
        float edge = _stage.Cameras.UICamera.View.Max.X;
        int cut = _stage.Hud.Part<TrayPart>().Cells.Children.Count(cell => MathF.Abs(cell.Position.X - edge) < .05f);
        Assert.Equal(kinds > 5 ? 1 : 0, cut);
    }

    [Fact]
    public void The_bar_scrolls_to_the_cell_of_a_find_and_no_further_than_it_must()
    {
        for (int i = 0; i < 12; i++)
            _stage.AddThing($"kind {i}", new(i, 0));
        _stage.Play();
        _stage.Host.Run(60);
        var bar = _stage.Get<IScrollBar>();
        var cells = bar.GetTransform().Children;
        Assert.Equal(0, bar.MoveRoot(cells[2], .3f));
        Assert.True(bar.MoveRoot(cells[11], .3f) < 0);
        _stage.Host.Run(30);
        var column = _stage.Cameras.UICamera.View;
        float half = ItemUI.Width / 2 * column.Height / Screen.Height;
        Assert.InRange(cells[11].Position.X, column.Min.X + half, column.Max.X - half);
        Assert.Equal(0, bar.MoveRoot(cells[11], .3f));
        Assert.True(bar.MoveRoot(cells[0], .3f) > 0);
        _stage.Host.Run(30);
        Assert.InRange(cells[0].Position.X, column.Min.X + half, column.Max.X - half);
    }
}
