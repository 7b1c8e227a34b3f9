using System.Numerics;
using Roamly.Engine;

namespace Code.Tests;

public sealed class TapTests
{
    public static TheoryData<string, bool> Inputs =>
        new()
        {
            { "v2_2", true },
            { "v2", false },
            { "", true },
            { "v1", true },
            { "v1", false },
        };

    [Theory]
    [MemberData(nameof(Inputs))]
    public void A_tap_finds_the_item_under_it_once_and_misses_beside_it(string version, bool isExact)
    {
        using var stage = new InputStage(version, isExact);
        stage.AddThing("duck", new(1, 2, 0));
        stage.AddThing("hat", new(-3, 0, 0));
        stage.Play();
        stage.Host.Tap(stage.OnScreen(new(1.2f, 2.2f)));
        stage.Host.Run(2);
        Assert.Equal(["found duck, 1 left", "right"], stage.Heard.Order());

        stage.Heard.Clear();
        stage.Host.Tap(stage.OnScreen(new(1.2f, 2.2f)));
        stage.Host.Run(2);
        Assert.Single(stage.Hidden);
        Assert.DoesNotContain(stage.Heard, static word => word.StartsWith("found"));

        stage.Heard.Clear();
        stage.Host.Tap(new(100, 300));
        stage.Host.Run(2);
        Assert.Contains("wrong 100 300", stage.Heard);
        Assert.DoesNotContain("right", stage.Heard);
    }

    [Theory]
    [MemberData(nameof(Inputs))]
    public void A_drag_and_a_tap_on_the_interface_are_neither_find_nor_miss(string version, bool isExact)
    {
        using var stage = new InputStage(version, isExact);
        stage.AddThing("duck", Vector3.Zero, size: 3);
        stage.Play();
        stage.Host.Drag(stage.Middle, stage.Middle + new Vector2(60, 0));
        stage.Host.Run(60);
        stage.Host.App.Input.Cover = new Everything();
        stage.Host.Tap(stage.OnScreen(Vector2.Zero));
        stage.Host.Run(2);
        Assert.Empty(stage.Heard);
    }

    [Theory]
    [InlineData("v2_2")]
    [InlineData("v1")]
    public void Of_overlapping_things_the_one_whose_middle_is_nearest_is_meant(string version)
    {
        using var stage = new InputStage(version);
        stage.AddThing("whale", new(.8f, 0, 0), size: 3);
        stage.AddThing("crab", new(.3f, 0, 0));
        stage.Play();
        stage.Host.Tap(stage.Middle);
        stage.Host.Run(2);
        Assert.Contains("found crab, 1 left", stage.Heard);
    }

    [Fact]
    public void Decoration_is_in_the_way_only_without_exact_picking()
    {
        foreach (bool isExact in (bool[])[true, false])
        {
            using var stage = new InputStage("v2_2", isExact);
            new SceneObject("cloud").Add<BoxCollider>().Transform.Position = new(0, 0, -2);
            stage.AddThing("duck", Vector3.Zero);
            stage.Play();
            stage.Host.Tap(stage.Middle);
            Assert.Equal(isExact, stage.Heard.Contains("right"));
        }
    }

    [Fact]
    public void Hints_can_hold_back_taps_and_finds_and_find_items_themselves()
    {
        using var stage = new InputStage();
        var duck = stage.AddThing("duck", Vector3.Zero);
        stage.Play();
        var taps = stage.Get<ICoreObserverEditor>();
        var picks = stage.Get<IPickObserverUser>();
        taps.Stop();
        taps.Stop();
        taps.Play();
        stage.Host.Tap(stage.Middle);
        taps.Play();
        picks.Stop();
        stage.Host.Tap(stage.Middle);
        Assert.Empty(stage.Heard);
        picks.PickObject(duck);
        Assert.Equal(["right", "found duck, 0 left"], stage.Heard);
        picks.Play();
        Assert.Throws<InvalidOperationException>(picks.Play);
    }

    [Fact]
    public void A_finger_that_lifts_after_a_pinch_taps_nothing()
    {
        using var stage = new InputStage();
        stage.AddThing("duck", Vector3.Zero);
        stage.Play();
        stage.Host.Press(stage.Middle, 1);
        stage.Host.Press(stage.Middle + new Vector2(300, 0), 2);
        stage.Host.Run();
        stage.Host.Move(stage.Middle + new Vector2(350, 0), 2);
        stage.Host.Run();
        stage.Host.Move(stage.Middle + new Vector2(400, 0), 2);
        stage.Host.Run();
        stage.Host.Release(stage.Middle + new Vector2(400, 0), 2);
        stage.Host.Release(stage.Middle, 1);
        stage.Host.Run();
        Assert.Empty(stage.Heard);
    }

    [Theory]
    [MemberData(nameof(Inputs))]
    public void Only_guesses_are_misses(string version, bool isExact)
    {
        using var stage = new InputStage(version, isExact);
        var duck = stage.AddThing("duck", new(1, 2, 0));
        stage.Play();
        stage.Get<ICameraMover>().IncrementZoom(-30);

        // The second half of a double click, after a find and after a miss.
        stage.Host.Tap(stage.OnScreen(new(1, 2)));
        duck.Object.IsActive = false;
        stage.Host.Tap(stage.OnScreen(new(1, 2)));
        Assert.Equal(["found duck, 0 left", "right"], stage.Heard.Order());
        stage.Heard.Clear();
        stage.Host.Run(30);
        stage.Host.Tap(new(300, 700));
        stage.Host.Tap(new(310, 695));
        stage.Host.Run(30);
        Assert.Single(stage.Heard, "wrong 300 700");

        // Ten pixels beside a thing, over the edge of the picture, and between two buttons.
        stage.Heard.Clear();
        stage.AddThing("hat", new(-3, 0, 0));
        stage.Host.Tap(stage.OnScreen(new(-3.5f, 0)) - new Vector2(10, 0));
        stage.Host.Run(30);
        stage.Host.Tap(stage.OnScreen(new(0, 15.5f)));
        stage.Host.Run(30);
        stage.Host.App.Input.Cover = new Buttons();
        stage.Host.Tap(new(600, 500));
        stage.Host.Run(30);
        Assert.Empty(stage.Heard);
        stage.Host.Tap(new(600, 600));
        stage.Host.Run(2);
        Assert.Contains("wrong 600 600", stage.Heard);
    }

    /// <summary>Two of them, with a gap from 590 to 610.</summary>
    sealed class Buttons : IInputCover
    {
        public bool Covers(Vector2 point) => point.Y is > 450 and < 550 && point.X is > 500 and < 700 and not (> 590 and < 610);
    }

    sealed class Everything : IInputCover
    {
        public bool Covers(Vector2 point) => true;
    }
}
