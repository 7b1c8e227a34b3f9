using System.Numerics;
using Roamly.Engine;

namespace Code.Tests;

/// <summary>Real hands on a display of 160 dots an inch, where the zone of a tap, a millimetre, is 6.3 units wide.</summary>
public sealed class GestureTests : IDisposable
{
    const float Zone = .1f;

    /// <summary>From here up lies the interface.</summary>
    const float InterfaceFrom = 1500;

    readonly HeadlessHost _host = new();
    readonly InputActions _input;
    readonly ValidatedInputAction<Vector2>[] _pointers;
    readonly List<string> _heard = [];
    readonly Dictionary<int, Vector2> _at = [];

    public GestureTests()
    {
        _host.App.Screen.Resize(1080, 1920, dpi: 160);
        _input = new();
        var validator = new InputCompositeValidator<Vector2>([
            new InputValidatorFunc<Vector2>(static point => point.Y >= 0),
            new InputValidatorFunc<Vector2>(static point => point.Y < InterfaceFrom),
        ]);
        _pointers = [.. _input.PressPositions.Select(action => new ValidatedInputAction<Vector2>(action, validator))];
        _input.Gameplay.Enable();
    }

    public void Dispose()
    {
        _input.Dispose();
        _host.Dispose();
    }

    [Theory]
    [InlineData("press 100 100, wait, release", "100 100", "100 100")]
    [InlineData("press 100 100, to 105 100, release", "100 100", "105 100")]
    [InlineData("press 100 100, to 108 100, release", "100 100", "")]
    [InlineData("press 100 100, to 108 100, to 100 100, release", "100 100", "")]
    [InlineData("press 100 1501, to 100 1499, release", "", "100 1499")]
    [InlineData("press 100 1499, to 100 1501, release", "100 1499", "")]
    [InlineData("press 100 100, focus lost, release", "100 100", "")]
    public void A_tap_stays_in_its_zone_and_ends_on_the_picture(string hand, string press, string click)
    {
        using var presses = new PressCompositeInputAction([.. _pointers.Select(static pointer => new PressInputAction(pointer))]);
        using var clicks = new ClickCompositeInputAction([
            .. _pointers.Select(static pointer => new ClickInputAction(pointer, Zone)),
        ]);
        string pressed = "",
            clicked = "";
        presses.OnPerformed += context => pressed += $"{context.Position.X} {context.Position.Y}";
        clicks.OnPerformed += context =>
        {
            Assert.Same(clicks, context.Action);
            clicked += $"{context.Position.X} {context.Position.Y}";
        };
        foreach (int finger in (int[])[0, 3])
        {
            pressed = clicked = "";
            Do(hand, finger);
            Assert.Equal((press, click), (pressed, clicked));
            Assert.Equal(click != "", clicks.WasPerformedBetweenUpdates);
            _host.Run();
            Assert.Equal((false, null), (clicks.WasPerformedBetweenUpdates, clicks.Position));
        }
    }

    [Fact]
    public void A_drag_begins_outside_the_zone_and_reports_each_step()
    {
        using var move = Moves(Zone);
        Do("press 100 100, to 103 100, to 106 100, to 107 100, to 110 100, release");
        Heard("started 107 100 by 0 0", "performed 110 100 by 3 0", "canceled 110 100 by 0 0");
        Assert.False(move.IsInProgress);
    }

    [Fact]
    public void A_drag_ends_over_the_interface_and_starts_again_behind_it()
    {
        using var move = Moves(Zone);
        Do("press 0 1400, to 0 1490, to 0 1510, to 0 1520, to 0 1480, to 0 1470, release");
        Heard(
            "started 0 1490 by 0 0",
            "canceled 0 1510 by 0 20",
            "started 0 1480 by 0 0",
            "performed 0 1470 by 0 -10",
            "canceled 0 1470 by 0 0"
        );
    }

    [Fact]
    public void Without_a_zone_a_drag_starts_with_the_press()
    {
        using var move = Moves(0);
        Do("press 5 5, release");
        Heard("started 5 5 by 0 0", "canceled 5 5 by 0 0");
    }

    [Fact]
    public void One_finger_leads_a_drag_until_it_lifts()
    {
        using var move = Moves(Zone);
        Do("press 0 0, to 20 0, to 30 0", finger: 1);
        Do("press 500 500, to 550 500, to 560 500", finger: 2);
        Heard("started 20 0 by 0 0", "performed 30 0 by 10 0");
        Do("release", finger: 1);
        Do("to 570 500, to 580 500", finger: 2);
        Heard("canceled 30 0 by 0 0", "started 570 500 by 0 0", "performed 580 500 by 10 0");
    }

    [Fact]
    public void All_steps_of_a_frame_add_up()
    {
        using var move = Moves(0);
        _host.Press(new(0, 0), 1);
        foreach (int x in (int[])[1, 3, 6])
        {
            _host.Move(new(x, 0), 1);
            // Another device in between keeps the moves apart.
            _host.Move(new(x, 900));
        }
        _host.Run();
        Assert.True(move.WasPerformedBetweenUpdates);
        Assert.Equal((new Vector2(6, 0), new Vector2(3, 0)), (move.AccumulatedDelta, move.Delta));
        _host.Run();
        Assert.False(move.WasPerformedBetweenUpdates);
        Assert.Equal((Vector2.Zero, new Vector2(6, 0)), (move.AccumulatedDelta, move.Position));
        _host.Release(new(6, 0), 1);
        _host.Run(2);
        Assert.Null(move.Position);
    }

    [Fact]
    public void A_pinch_tells_how_far_the_fingers_part_around_their_middle()
    {
        using var zoom = Zooms(Zone);
        Do("press 100 100", finger: 1);
        Do("press 200 100", finger: 2);
        Heard();
        // 63 units are a centimetre.
        Do("to 263 100, to 326 100", finger: 2);
        Heard("started 181.5 100 by 0", "performed 213 100 by 1");
        Do("to 326 1600", finger: 2);
        Assert.False(zoom.IsInProgress);
        Do("to 326 100", finger: 2);
        _heard.Clear();
        Do("release", finger: 1);
        Do("to 400 100", finger: 2);
        Heard("canceled 213 100 by 0");
    }

    [Fact]
    public void A_third_finger_and_the_wheel_wait_until_the_pinch_is_over()
    {
        using var zoom = Zooms(0);
        Do("press 100 100", finger: 1);
        Do("press 200 100", finger: 2);
        Heard("started 150 100 by 0");
        Do("press 300 100, to 363 100", finger: 3);
        _host.Scroll(new(5, 5), 1);
        Heard();
        Do("release", finger: 1);
        Do("to 426 100", finger: 3);
        Heard("canceled 150 100 by 0", "started 313 100 by 0");
    }

    [Fact]
    public void The_wheel_zooms_where_the_mouse_is_and_not_over_the_interface()
    {
        using var zoom = Zooms(Zone);
        _host.App.RawInput.Report(new(RawKind.Wheel, new(7, 8), Steps: new(0, .5f)));
        _host.App.RawInput.Report(new(RawKind.Wheel, new(7, 8), Steps: new(0, 1)));
        _host.Run();
        Heard("started 7 8 by 0", "performed 7 8 by 0.6", "performed 7 8 by 1.2");
        Assert.Equal(1.8f, zoom.AccumulatedDelta, .001f);
        _host.Run();
        Heard("canceled 7 8 by 0");
        _host.Scroll(new(7, 1600), 1);
        _host.Move(new(9, 9));
        _host.Run();
        Heard();
    }

    MoveCompositeInputAction Moves(float zone)
    {
        var move = new MoveCompositeInputAction([.. _pointers.Select(pointer => new MoveInputAction(pointer, zone))]);
        void Hear(string what, MoveCallbackContext context) =>
            _heard.Add($"{what} {context.Position.X} {context.Position.Y} by {context.Delta.X} {context.Delta.Y}");
        move.OnStarted += context => Hear("started", context);
        move.OnPerformed += context => Hear("performed", context);
        move.OnCanceled += context => Hear("canceled", context);
        return move;
    }

    ZoomCompositeInputAction Zooms(float zone)
    {
        var wheel = new ValidatedInputAction<PositionedDelta>(
            _input.PositionedScrollMouse,
            new InputValidatorFunc<PositionedDelta>(static value => value.Position.Y < InterfaceFrom)
        );
        List<IZoomInputAction> all = [new ZoomMouseInputAction(wheel)];
        for (int i = 0; i < _pointers.Length; i++)
        for (int j = i + 1; j < _pointers.Length; j++)
            all.Add(new ZoomPinchInputAction(_pointers[i], _pointers[j], zone));
        var zoom = new ZoomCompositeInputAction(all);
        void Hear(string what, ZoomCallbackContext context) =>
            _heard.Add($"{what} {context.Position.X} {context.Position.Y} by {context.Delta:0.##}");
        zoom.OnStarted += context => Hear("started", context);
        zoom.OnPerformed += context => Hear("performed", context);
        zoom.OnCanceled += context => Hear("canceled", context);
        return zoom;
    }

    /// <summary>What was heard since the last question.</summary>
    void Heard(params string[] expected)
    {
        Assert.Equal(expected, _heard);
        _heard.Clear();
    }

    /// <summary>Plays the words of a hand, one a frame.</summary>
    void Do(string hand, int finger = 0)
    {
        foreach (string[] word in hand.Split(", ").Select(static word => word.Split(' ')))
        {
            if (word.Length == 3)
                _at[finger] = new(float.Parse(word[1]), float.Parse(word[2]));
            switch (word[0])
            {
                case "press":
                    _host.Press(_at[finger], finger);
                    break;
                case "to":
                    _host.Move(_at[finger], finger);
                    break;
                case "release":
                    _host.Release(_at[finger], finger);
                    break;
                case "focus":
                    _host.App.RawInput.Report(new(RawKind.FocusLost));
                    break;
                case "wait":
                    _host.Run(600);
                    break;
            }
            _host.Run();
        }
    }
}
