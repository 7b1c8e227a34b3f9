using System.Numerics;
using Roamly.Engine;

namespace Code.Tests;

public sealed class BehaviourTests
{
    [Fact]
    public void The_nearest_item_is_found_in_the_plane_and_ties_keep_the_earlier_one()
    {
        using var stage = new InputStage();
        var far = stage.AddThing("far", new(3, 0, 0));
        var first = stage.AddThing("first", new(0, 2, 50));
        var second = stage.AddThing("second", new(0, -2, 0));
        Assert.Same(first, new[] { null, far, first, second }.GetNearItem(new(0, 0, -10)));
        first.Object.Destroy();
        stage.Host.Run();
        Assert.Same(second, stage.Hidden.GetNearItem(default));
        Assert.Null(Array.Empty<Core.IPickableItem>().GetNearItem(default));
    }

    [Fact]
    public void A_bug_crawls_between_the_ends_of_its_path_and_turns_round_when_it_is_tapped_on_the_way()
    {
        using var host = new HeadlessHost();
        AppHost.Configure();
        var thing = new SceneObject("bug");
        thing.Transform.LocalPosition = new(1, 0, 0);
        var taps = thing.Add<ClickObserver>();
        thing.Add<BugMover>(bug => (bug.ClickObserver, bug.EndPoint) = (taps, new(5, 0, 0)));
        taps.Clicked();
        host.Run(30);
        Assert.InRange(thing.Transform.LocalPosition.X, 2, 4.9f);
        Assert.NotEqual(0, thing.Transform.LocalAngle);
        taps.Clicked();
        host.Run(70);
        Assert.Equal((1, 0), (thing.Transform.LocalPosition.X, thing.Transform.LocalAngle));
        taps.Clicked();
        host.Run(70);
        Assert.Equal((5, 0), (thing.Transform.LocalPosition.X, thing.Transform.LocalAngle));
    }

    [Fact]
    public void What_bounces_grows_and_shrinks_for_ever()
    {
        using var host = new HeadlessHost();
        var thing = new SceneObject("ball");
        thing.Transform.LocalScale = new(2);
        thing.Add<Bounce>(static bounce => (bounce.Scale, bounce.Duration) = (1.5f, .5f));
        foreach (float size in (float[])[3, 2, 3, 2])
        {
            host.Run(30);
            Assert.Equal(size, thing.Transform.LocalScale.X, .1f);
        }
    }

    [Fact]
    public void A_gull_flies_to_and_fro_while_the_camera_shows_some_of_its_way()
    {
        using var host = new HeadlessHost();
        var camera = new SceneObject("camera").Add<Camera>();
        var gull = new SceneObject("gull");
        gull.Add<Positioner>(go => (go.EndPosition, go.Duration) = (new(2, 0, 0), 1));
        host.Run(90);
        Assert.Equal(1, gull.Transform.LocalPosition.X, .1f);
        camera.Transform.Position = new(100, 0, 0);
        host.Run(2);
        var rests = gull.Transform.LocalPosition;
        host.Run(20);
        Assert.Equal(rests, gull.Transform.LocalPosition);
        camera.Transform.Position = default;
        host.Run(20);
        Assert.NotEqual(rests, gull.Transform.LocalPosition);
    }

    [Fact]
    public void The_bar_folds_with_all_that_stands_on_it_and_a_second_tap_does_not_wait()
    {
        using var host = new HeadlessHost();
        var canvas = new SceneObject("canvas", rectangle: true);
        canvas.Add<Canvas>();
        RectTransform Part(string name) => new SceneObject(name, canvas.Transform).Rect;
        var (transform, button, group) = (Part("bar"), Part("button"), Part("group").Object.Add<CanvasGroup>());
        transform.Height = 280;
        var bar = new BottomBar(transform, Part("items"), button, [group], new SafeArea(), new() { Buttons = 170 });

        bar.Toggle();
        Assert.Equal(212, bar.GetHeight());
        host.Run(60);
        Assert.Equal((42, 0, 180), (transform.Height, group.Alpha, MathF.Round(MathF.Abs(button.LocalAngle))));
        bar.Toggle();
        host.Run(2);
        bar.Toggle();
        Assert.Equal((280, 1, 0), (transform.Height, group.Alpha, MathF.Round(button.LocalAngle)));
        host.Run(60);
        Assert.Equal(42, transform.Height);
    }
}
