using System.Numerics;

namespace Code.Tests;

public sealed class CompassTests : IDisposable
{
    readonly HudStage _stage = new();

    CompassHint Compass => _stage.Get<CompassHint>();

    CompassHintFacade Shown =>
        _stage.Host.App.World.Scenes.Active.Roots.Select(root => root.Get<CompassHintFacade>()).Single(facade => facade != null)!;

    float Needle => Shown.ArrowInner.LocalAngle;

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData(0, 1, 0)]
    [InlineData(1, 0, -90)]
    [InlineData(-1, 0, 90)]
    [InlineData(0, -1, 180)]
    [InlineData(1, 1, -45)]
    public void Its_needle_points_to_the_item(float x, float y, float angle)
    {
        var cat = _stage.AddThing("cat", default);
        _stage.Play();
        Compass.Use();
        _stage.Host.Run(2);
        cat.Transform.Position = Shown.ScaleRoot.Position with { Z = 0 } + new Vector3(x, y, 0);
        _stage.Host.Run(90);
        Assert.Equal(0, MathF.IEEERemainder(angle - Needle, 360), .5f);
    }

    [Fact]
    public void It_does_not_hide_what_it_points_to()
    {
        var cat = _stage.AddThing("cat", default);
        _stage.Play();
        Compass.Use();
        _stage.Host.Run(2);
        cat.Transform.Position = Shown.ScaleRoot.Position with { Z = 0 };
        _stage.Host.Run(60);
        Assert.InRange(Shown.Group.Alpha, .2f, .3f);
        cat.Transform.Position += new Vector3(5, 0, 0);
        _stage.Host.Run(60);
        Assert.InRange(Shown.Group.Alpha, .95f, 1);
    }

    [Fact]
    public void It_turns_to_the_next_item_when_its_own_is_found_and_goes_with_the_last()
    {
        var first = _stage.AddThing("cat", new(0, -2));
        var other = _stage.AddThing("dog", new(-9, 3.9f));
        var next = _stage.AddThing("hen", new(6, 3.9f));
        _stage.Play();
        Compass.Use();
        _stage.Host.Run(60);
        Assert.Equal(180, MathF.Abs(Needle), .5f);
        other.PickTrigger();
        _stage.Host.Run(60);
        Assert.Equal(180, MathF.Abs(Needle), .5f);
        first.PickTrigger();
        _stage.Host.Run(90);
        Assert.InRange(Needle, -100, -80);
        next.PickTrigger();
        Assert.False(Compass.IsActive);
    }

    [Fact]
    public void Its_time_stands_still_while_a_window_is_open_over_the_level()
    {
        _stage.AddThing("cat", new(3, 3));
        _stage.Play();
        var windows = _stage.Get<IWindowFactory>();
        var before = windows.CreateWindow(Window.Settings, false);
        var clock = _stage.Hud.Part<HintsPart>().Buttons[HintType.Compass];
        Compass.Use();
        Assert.Equal((true, "20s"), (clock.Clock.IsActive, clock.Timer.Text));
        _stage.Host.Run(605);
        Assert.Equal("9s", clock.Timer.Text);
        var over = windows.CreateWindow(Window.Shop, false);
        _stage.Host.Run(300);
        Assert.Equal("9s", clock.Timer.Text);
        windows.CloseWindow(over);
        windows.CloseWindow(before);
        _stage.Host.Run(60);
        Assert.Equal("8s", clock.Timer.Text);
        // The window over which it was used has gone: now it would hold the compass up, too.
        var again = windows.CreateWindow(Window.Settings, false);
        _stage.Host.Run(300);
        Assert.Equal("8s", clock.Timer.Text);
        windows.CloseWindow(again);
        _stage.Host.Run(600);
        Assert.Equal((false, false), (Compass.IsActive, clock.Clock.IsActive));
    }
}
