using System.Numerics;
using Roamly.Engine;

namespace Code.Tests;

public sealed class SmallBehaviourTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly SceneObject _canvas = new("canvas", rectangle: true);

    public SmallBehaviourTests() => _canvas.Add<Canvas>();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(24.9f, -24.9f, 1)]
    [InlineData(25, 0, 0)]
    [InlineData(0, -25, 0)]
    public void A_picture_is_clicked_when_the_pointer_has_hardly_moved(float x, float y, int clicks)
    {
        int heard = 0;
        var picture = new SceneObject("picture", _canvas.Transform);
        picture.Rect.Stretch();
        picture.Add<Blocker>();
        picture.Add<ImageClickObserver>().Click += () => heard++;
        _host.Run();
        var start = new Vector2(540, 960);
        _host.Press(start);
        _host.Run();
        _host.Release(start + new Vector2(x, y));
        _host.Run();
        Assert.Equal(clicks, heard);
    }

    [Fact]
    public void A_circle_starts_at_its_bottom_each_time_it_shows()
    {
        var shape = new SceneObject("shape", _canvas.Transform);
        shape.Rect.AnchoredPosition = new(100, 50);
        shape.Add<ShapeCircle>(circle => (circle.Radius, circle.Duration) = (10, 1 / 60f));
        for (int i = 0; i < 3; i++)
        {
            Assert.Equal(new Vector2(100, 45), shape.Rect.AnchoredPosition);
            _host.Run(90);
            Assert.Equal(0, (shape.Rect.AnchoredPosition - new Vector2(90, 55)).Length(), .01f);
            shape.IsActive = false;
            shape.IsActive = true;
        }
    }

    [Fact]
    public void A_cloud_with_one_pace_moves_in_step()
    {
        var cloud = new SceneObject("cloud");
        cloud.Add<CloudAnimation>(drift => drift.MinDuration = drift.MaxDuration = 1);
        _host.Run();
        Assert.InRange(cloud.Transform.LocalScale.X, .9f, .92f);
        _host.Run(59);
        Assert.Equal((1.1f, 5), (cloud.Transform.LocalScale.X, MathF.Round(cloud.Transform.LocalAngle, 3)));
        var furthest = cloud.Transform.LocalPosition;
        Assert.InRange(furthest.Length(), .0001f, .36f);
        _host.Run(60);
        Assert.True(cloud.Transform.LocalPosition.Length() < furthest.Length() / 10);
    }

    [Fact]
    public void What_is_tapped_stirs_to_its_end_before_it_hears_again_and_then_may_go()
    {
        AppHost.InitializeAsync();
        var frog = new SceneObject("frog");
        var jump = frog.Add<ClipPlayer>(player => player.Clip = new Clip().Move(frog.Transform, (0, default), (1, new(0, 6, 0))));
        var ears = frog.Add<ClickObserver>();
        frog.Add<AnimationOnClick>(stir => (stir.ClickObserver, stir.Animation) = (ears, jump));
        _host.Run(10);
        Assert.Equal(0, frog.Transform.LocalPosition.Y);
        ears.Clicked();
        _host.Run(30);
        ears.Clicked();
        frog.Add<DestroyOnFinish>(end => end.Animation = jump);
        _host.Run(10);
        Assert.InRange(frog.Transform.LocalPosition.Y, 3.5f, 4.5f);
        _host.Run(30);
        Assert.False(frog.Exists());
    }

    [Fact]
    public void Things_rock_breathe_and_go_without_a_trace()
    {
        var thing = new SceneObject("thing");
        thing.Add<Rotater>(rocking => rocking.EndPosition = new(0, 0, 30));
        thing.Add<Scaler>(breathing => breathing.EndScale = new(2));
        new SceneObject("never shown").Add<Rotater>().Object.Destroy();
        _host.Run(60);
        Assert.Equal((2, 30), (MathF.Round(thing.Transform.LocalScale.X, 3), MathF.Round(thing.Transform.LocalAngle, 3)));
        thing.Destroy();
        _host.Run(2);
        Assert.Equal(0, _host.App.Motion.Tweens.Count);
    }

    [Theory]
    [InlineData(58.4, "58")]
    [InlineData(59.6, "60")]
    public void The_counter_shows_whole_frames_a_second(double rate, string text)
    {
        var counter = new SceneObject("counter", _canvas.Transform).Add<FPSCounter>(fps => fps.Counter = fps.Object.Add<Label>());
        _host.App.Frame(1 / rate);
        Assert.Equal(text, counter.Counter.Text);
    }

    [Fact]
    public void A_state_machine_can_keep_step_with_the_frames()
    {
        var thing = new SceneObject("thing");
        var machine = thing.Add<StateMachine>(machine =>
        {
            machine.Add("start", new Clip().Call(.05f, () => { })).Then("end");
            machine.Add("end");
        });
        thing.Add<AnimatorTargetFramerateUpdater>();
        _host.App.Frame(.1);
        _host.App.Frame(.1);
        Assert.Equal("start", machine.Current);
        _host.App.Frame(.001);
        Assert.Equal("end", machine.Current);
    }

    [Fact]
    public void Points_of_the_screen_are_found_in_rectangles()
    {
        var canvas = _canvas.Get<Canvas>()!;
        var rect = new SceneObject("rectangle", _canvas.Transform).Rect;
        rect.SizeDelta = new(100.2f, 50);
        _host.Run();
        Assert.Equal((101, 50), canvas.GetScreenSize(rect));
        Assert.Equal(new Vector2(.5f, 1), canvas.ScreenToNormalizedLocalPoint(rect, new(540, 985)));
        canvas.Mode = CanvasMode.Camera;
        Assert.Equal((0, 0), canvas.GetScreenSize(rect));
        Assert.Equal(float.NegativeInfinity, canvas.ScreenToLocalPoint(rect, default).X);
    }

    [Fact]
    public void A_text_follows_its_curve()
    {
        var text = new SceneObject("text", _canvas.Transform).Add<Label>();
        var warp = text.Object.Add<WarpText>();
        Assert.Equal([0, 2, 0, 2, 0], new[] { 0, .25f, .5f, .75f, 1 }.Select(text.Bend!));
        warp.CurveScale = 3;
        Assert.Equal(6, text.Bend!(.25f));
    }
}
