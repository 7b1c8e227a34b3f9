using System.Numerics;
using Roamly.Engine;

namespace Code.Tests;

public sealed class CameraTests
{
    [Fact]
    public void The_picture_sticks_to_the_finger_in_the_same_frame()
    {
        using var stage = new InputStage();
        stage.Play();
        stage.Host.Press(new(500, 900));
        stage.Host.Run();
        stage.Host.Move(new(515, 900));
        stage.Host.Run();
        var held = stage.Under(new(515, 900));
        foreach (var point in (Vector2[])[new(560, 950), new(300, 1400), new(800, 500)])
        {
            stage.Host.Move(point);
            stage.Host.Run();
            Near(held, stage.Under(point));
        }
        Assert.Equal(-10, stage.Camera.Transform.Position.Z);
    }

    [Fact]
    public void A_thrown_picture_rolls_on_and_slows_down_until_it_rests()
    {
        using var stage = new InputStage();
        stage.Play();
        var start = Place(stage);
        stage.Host.Drag(stage.Middle, stage.Middle + new Vector2(200, 0));
        float dragged = start.X - Place(stage).X,
            last = float.MaxValue;
        for (int i = 0; i < 20; i++)
        {
            float before = Place(stage).X;
            stage.Host.Run();
            float step = before - Place(stage).X;
            Assert.InRange(step, .001f, last);
            last = step;
        }
        stage.Host.Run(120);
        var rest = Place(stage);
        Assert.InRange(start.X - rest.X, dragged * 1.3f, dragged * 2.5f);
        stage.Host.Run(10);
        Assert.Equal(rest, Place(stage));
    }

    /// <summary>In a square window most of it shows, beside the bars.</summary>
    [Fact]
    public void Beyond_a_picture_its_table_goes_on_as_far_as_the_camera()
    {
        using var game = new PlayedGame(width: 800, height: 800);
        game.Play(0);
        game.Get<EnvironmentData>().GameplayCamera.Background = new(1, 0, 1);
        foreach (int zoom in new[] { 0, -100 })
        foreach (int way in new[] { -1, 1 })
        {
            game.Get<ICameraMover>().IncrementZoom(zoom);
            game.Get<ICameraMover>().Move(new(0, way * 100, 0));
            game.Host.Run(60);
            using var picture = game.Host.Picture();
            Assert.DoesNotContain(SkiaSharp.SKColors.Magenta, picture.Pixels);
        }
    }

    [Theory]
    [InlineData("a rest before letting go")]
    [InlineData("a press")]
    [InlineData("a lock")]
    public void Nothing_rolls_on_after(string what)
    {
        using var stage = new InputStage();
        stage.Play();
        if (what == "a rest before letting go")
        {
            stage.Host.Press(stage.Middle);
            stage.Host.Run();
            for (int i = 0; i < 10; i++)
            {
                stage.Host.Move(stage.Middle + new Vector2(20 * i, 0));
                stage.Host.Run();
            }
            stage.Host.Run(30);
            stage.Host.Release(stage.Middle + new Vector2(180, 0));
        }
        else
            stage.Host.Drag(stage.Middle, stage.Middle + new Vector2(200, 0));
        if (what == "a press")
            stage.Host.Press(stage.Middle);
        if (what == "a lock")
            stage.Get<ICameraMover>().Update = false;
        var place = Place(stage);
        stage.Host.Run(30);
        Near(place, Place(stage));
    }

    [Fact]
    public void The_camera_stays_in_the_picture_but_what_the_bars_cover_can_be_drawn_out()
    {
        using var stage = new InputStage();
        stage.Play();
        var camera = stage.Camera;
        float unit = 2 * camera.OrthographicSize / Screen.Height;
        Throw(stage, new(900, 900));
        Assert.Equal(-20, camera.View.Min.X, .001f);
        Assert.Equal(-15 - 280 * unit, camera.View.Min.Y, .001f);
        Throw(stage, new(-900, -900));
        Assert.Equal(20, camera.View.Max.X, .001f);
        Assert.Equal(15 + 250 * unit, camera.View.Max.Y, .001f);

        // Folding the bar draws the picture down with it, without a jump.
        Throw(stage, new(0, 900));
        float before = camera.View.Min.Y;
        stage.BarHeight = 42;
        stage.Host.Run();
        Assert.InRange(camera.View.Min.Y - before, .01f, 60 * unit);
        stage.Host.Run(60);
        Assert.Equal(-15 - 42 * unit, camera.View.Min.Y, .001f);
    }

    [Theory]
    [InlineData(1080, 1920, 40, 30, 20)]
    [InlineData(1920, 1080, 40, 30, 11.25f)]
    [InlineData(1920, 1080, 10, 8, 2.8125f)]
    public void The_largest_view_goes_from_edge_to_edge_or_from_bar_to_bar(
        int width,
        int height,
        float across,
        float high,
        float largest
    )
    {
        using var stage = new InputStage(width: width, height: height, picture: new(across, high));
        stage.Play();
        for (int i = 0; i < 30; i++)
            stage.Host.Scroll(stage.Middle, -1);
        stage.Host.Run(60);
        Assert.Equal(largest, stage.Camera.OrthographicSize, .001f);
        var view = stage.Camera.View;
        stage.Host.Run(5);
        Assert.Equal(view, stage.Camera.View);
        for (int i = 0; i < 60; i++)
            stage.Host.Scroll(stage.Middle, 1);
        stage.Host.Run(60);
        Assert.Equal(MathF.Min(3.6f, largest), stage.Camera.OrthographicSize, .001f);
    }

    [Fact]
    public void Another_window_shape_keeps_the_camera_in_the_picture()
    {
        using var stage = new InputStage();
        stage.Play();
        Throw(stage, new(900, 0));
        stage.Host.App.Screen.Resize(1920, 1080);
        Assert.Equal(-20, stage.Camera.View.Min.X, .001f);
    }

    [Fact]
    public void The_wheel_zooms_at_the_pointer_softly_and_a_tap_right_after_it_counts()
    {
        using var stage = new InputStage();
        stage.Play();
        var point = new Vector2(200, 1500);
        var under = stage.Under(point);
        float size = stage.Camera.OrthographicSize,
            last = size;
        stage.Host.Scroll(point, 1);
        for (int i = 0; i < 10; i++)
        {
            Assert.InRange(last - stage.Camera.OrthographicSize, .001f, .5f);
            last = stage.Camera.OrthographicSize;
            Near(under, stage.Under(point));
            stage.Host.Run();
        }
        stage.Host.Run(60);
        Assert.Equal(size * MathF.Exp(-1.2f / 7), stage.Camera.OrthographicSize, .01f);

        stage.Host.Scroll(point, 1);
        stage.Host.Tap(point);
        Assert.Contains("missed 200 1500", stage.Heard);
    }

    [Fact]
    public void A_pinched_picture_stays_under_both_fingers()
    {
        using var stage = new InputStage();
        stage.Play();
        Vector2 left = new(400, 900),
            right = new(600, 900);
        stage.Host.Press(left, 1);
        stage.Host.Press(right, 2);
        stage.Host.Run();
        stage.Host.Move(right += new Vector2(1, 0), 2);
        stage.Host.Run();
        var (underLeft, underRight) = (stage.Under(left), stage.Under(right));
        for (int i = 0; i < 10; i++)
        {
            stage.Host.Move(left += new Vector2(-12, 0), 1);
            stage.Host.Move(right += new Vector2(3, 0), 2);
            stage.Host.Run();
            Near(underLeft, stage.Under(left));
            Near(underRight, stage.Under(right));
        }

        // The finger that stays goes on with a drag, and the picture does not jump.
        stage.Host.Release(left, 1);
        stage.Host.Run();
        stage.Host.Move(right += new Vector2(5, 5), 2);
        stage.Host.Run();
        var held = stage.Under(right);
        stage.Host.Move(right += new Vector2(50, 5), 2);
        stage.Host.Run();
        Near(held, stage.Under(right));
        Assert.Empty(stage.Heard);
    }

    [Fact]
    public void Hints_move_the_camera_while_the_player_may_not()
    {
        using var stage = new InputStage();
        stage.Play();
        var mover = stage.Get<ICameraMover>();
        mover.Update = mover.Update = false;
        mover.Update = true;
        Assert.False(mover.Update);
        var place = Place(stage);
        stage.Host.Drag(stage.Middle, stage.Middle + new Vector2(200, 0));
        stage.Host.Scroll(stage.Middle, 3);
        stage.Host.Run(10);
        Assert.Equal((place, 7), (Place(stage), stage.Get<ICameraReader>().GetZoom()));
        mover.Move(new(1, 2, 0));
        mover.IncrementZoom(2);
        Assert.Equal((place + new Vector2(1, 2), 5), (Place(stage), stage.Get<ICameraReader>().GetZoom()));
        mover.Update = true;
        stage.Host.Drag(stage.Middle, stage.Middle + new Vector2(200, 0));
        Assert.NotEqual(place + new Vector2(1, 2), Place(stage));
    }

    [Fact]
    public void The_older_input_pans_pinches_and_rolls_on_as_well()
    {
        using var stage = new InputStage("v1");
        stage.Play();
        Assert.Equal(7, stage.Camera.OrthographicSize);
        var held = stage.Under(stage.Middle);
        stage.Host.Press(stage.Middle);
        stage.Host.Run();
        for (int i = 1; i < 5; i++)
        {
            stage.Host.Move(stage.Middle + new Vector2(0, 40 * i));
            stage.Host.Run();
            Near(held, stage.Under(stage.Middle + new Vector2(0, 40 * i)));
        }
        stage.Host.Release(stage.Middle + new Vector2(0, 160));
        stage.Host.Run();
        var place = Place(stage);
        stage.Host.Run(30);
        Assert.True(place.Y - Place(stage).Y > .5f);
        stage.Host.Pinch(stage.Middle, 200, 300, frames: 5);
        Assert.Equal(6, stage.Camera.OrthographicSize, .001f);
    }

    [Fact]
    public void Panning_and_zooming_make_hardly_any_garbage()
    {
        using var stage = new InputStage();
        stage.Play();
        void Play()
        {
            stage.Host.Drag(stage.Middle, stage.Middle + new Vector2(100, 0), frames: 40);
            stage.Host.Pinch(stage.Middle, 200, 300, frames: 40);
        }
        Play();
        long before = GC.GetAllocatedBytesForCurrentThread();
        Play();
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 80 * 250);
    }

    /// <summary>Drags the picture far beyond any border.</summary>
    static void Throw(InputStage stage, Vector2 way)
    {
        for (int i = 0; i < 6; i++)
            stage.Host.Drag(stage.Middle, stage.Middle + way);
        stage.Host.Run(120);
    }

    static Vector2 Place(InputStage stage) => stage.Camera.View.Centre;

    static void Near(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < .01f, $"expected {expected}, got {actual}");
}
