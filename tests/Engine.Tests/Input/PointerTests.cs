using System.Numerics;

namespace Roamly.Engine.Tests;

public sealed class PointerTests : IDisposable
{
    readonly HeadlessHost _host = new();

    Input Input => _host.App.Input;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Touches_begin_move_and_end_whoever_makes_them()
    {
        foreach (int finger in (int[])[0, 7])
        {
            _host.Press(new(100, 100), finger);
            _host.Run();
            Assert.Equal((TouchPhase.Began, new Vector2(100, 100)), (Input.Touches[0].Phase, Input.Touches[0].Position));
            _host.Move(new(110, 100), finger);
            _host.Run();
            Assert.Equal((TouchPhase.Moved, new Vector2(10, 0)), (Input.Touches[0].Phase, Input.Touches[0].Delta));
            _host.Run();
            Assert.Equal((TouchPhase.Stationary, Vector2.Zero), (Input.Touches[0].Phase, Input.Touches[0].Delta));
            _host.Release(new(110, 105), finger);
            _host.Run();
            Assert.Equal((TouchPhase.Ended, new Vector2(100, 100)), (Input.Touches[0].Phase, Input.Touches[0].Start));
            _host.Run();
            Assert.Equal((0, TouchPhase.Cancelled), (Input.Touches.Count, Input.Touches[0].Phase));
        }
    }

    [Fact]
    public void A_tap_within_one_frame_is_still_seen_to_begin_and_to_end()
    {
        _host.Press(new(5, 5));
        _host.Release(new(5, 5));
        _host.Run();
        Assert.Equal(TouchPhase.Began, Input.Touches[0].Phase);
        Assert.Equal([PointerChange.Pressed, PointerChange.Released], Input.PointerEvents.Select(static change => change.Change));
        _host.Run();
        Assert.Equal(TouchPhase.Ended, Input.Touches[0].Phase);
    }

    [Fact]
    public void Lost_focus_lets_go_of_everything_and_a_late_release_changes_nothing()
    {
        _host.Press(new(5, 5));
        _host.Press(new(50, 50), 3);
        _host.Run();
        _host.App.RawInput.Report(new(RawKind.FocusLost));
        _host.Run();
        Assert.Equal([TouchPhase.Cancelled, TouchPhase.Cancelled], [Input.Touches[0].Phase, Input.Touches[1].Phase]);
        _host.Release(new(5, 5));
        _host.Run();
        Assert.Empty(Input.PointerEvents);
        Assert.Equal(0, Input.Touches.Count);
    }

    [Fact]
    public void The_wheel_adds_up_in_a_frame_and_counts_only_outside_the_interface()
    {
        Input.Cover = new LeftHalf();
        void Turn(float x, float steps) => _host.App.RawInput.Report(new(RawKind.Wheel, new(x, 10), Steps: new(0, steps)));
        Turn(800, 1);
        Turn(800, .5f);
        Turn(100, 4);
        _host.Run();
        Assert.Equal(1.5f, Input.Wheel);
        _host.Run();
        Assert.Equal(0, Input.Wheel);
    }

    sealed class LeftHalf : IInputCover
    {
        public bool Covers(Vector2 point) => point.X < 540;
    }
}
