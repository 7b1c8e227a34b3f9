using System.Numerics;

namespace Roamly.Engine.Tests;

public sealed class ActionMapTests : IDisposable
{
    const string Text = """
        { "name": "test", "actions": [
          { "name": "mouse", "binding": { "composite": "OneModifier", "parts": {
              "modifier": { "path": "<Mouse>/leftButton" }, "binding": { "path": "<Mouse>/position" } } } },
          { "name": "second finger", "binding": { "composite": "OneModifier", "parts": {
              "modifier": { "path": "<Touchscreen>/touch1/press" }, "binding": { "path": "<Touchscreen>/touch1/position" } } } },
          { "name": "wheel", "binding": { "composite": "Test.Number", "parts": {
              "number": { "path": "<Mouse>/scroll/y", "processors": "Scale(factor=0.01)" } } } }
        ] }
        """;

    readonly HeadlessHost _host = new();
    readonly ActionMap _map;
    readonly List<string> _heard = [];

    public ActionMapTests()
    {
        BindingComposite.Register("Test.Number", static parts => new Number(parts));
        _map = ActionMap.Parse(Text, _host.App.Input);
        foreach (var action in _map.Actions)
        {
            action.Started += Hear;
            action.Performed += Hear;
            action.Canceled += Hear;
        }
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_press_starts_where_it_is_made_is_performed_by_moving_and_canceled_once()
    {
        _map.Enable();
        _host.Move(new(5, 5));
        _host.Press(new(10, 10));
        _host.Run(3);
        _host.Move(new(20, 10));
        _host.Run(2);
        _host.Release(new(20, 10));
        _host.Run();
        Assert.Equal(["mouse Started <10, 10>", "mouse Performed <20, 10>", "mouse Canceled <20, 10>"], _heard);
    }

    [Fact]
    public void Each_finger_has_an_action_of_its_own()
    {
        _map.Enable();
        _host.Press(new(1, 1), 8);
        _host.Press(new(2, 2), 9);
        _host.Run();
        Assert.Equal(["second finger Started <2, 2>"], _heard);
    }

    [Fact]
    public void The_wheel_grows_within_a_frame_and_rests_in_the_next()
    {
        _map.Enable();
        _host.App.RawInput.Report(new(RawKind.Wheel, Steps: new(0, 1)));
        _host.App.RawInput.Report(new(RawKind.Wheel, Steps: new(0, .5f)));
        _host.Run();
        Assert.Equal(["wheel Started 1.2", "wheel Performed 1.2", "wheel Performed 1.8"], _heard);
        _host.Run(2);
        Assert.Equal("wheel Canceled 0", _heard[3..].Single());
    }

    [Fact]
    public void Switching_off_and_losing_the_focus_interrupt_what_is_running()
    {
        _host.Press(new(10, 10));
        _host.Run();
        Assert.Empty(_heard);
        _map.Enable();
        _map.Disable();
        _host.Run();
        Assert.Equal(["mouse Started <10, 10>", "mouse Canceled <10, 10> interrupted"], _heard);

        _heard.Clear();
        _map.Enable();
        _host.App.RawInput.Report(new(RawKind.FocusLost));
        _host.Run();
        _host.Release(new(10, 10));
        _host.Press(new(30, 30));
        _host.Run();
        Assert.Equal(["mouse Started <10, 10>", "mouse Canceled <10, 10> interrupted", "mouse Started <30, 30>"], _heard);
    }

    [Theory]
    [InlineData("<Mouse>/scroll/y", "<Mouse>/wings", "<Mouse>/wings")]
    [InlineData("Scale(factor=0.01)", "Fold(2)", "Fold(2)")]
    [InlineData("OneModifier", "NoModifier", "NoModifier")]
    [InlineData("\"modifier\"", "\"modfier\"", "modifier")]
    public void A_mistake_in_the_text_is_named(string right, string wrong, string named)
    {
        var error = Assert.Throws<FormatException>(() => ActionMap.Parse(Text.Replace(right, wrong), _host.App.Input));
        Assert.Contains(named, error.Message);
    }

    void Hear(ActionReport report)
    {
        string value = report.Action.Name == "wheel" ? $"{report.ReadValue<float>():0.##}" : $"{report.ReadValue<Vector2>()}";
        _heard.Add($"{report.Action.Name} {report.Phase} {value}{(report.IsInterrupted ? " interrupted" : "")}");
    }

    sealed class Number(BindingComposite.Parts parts) : BindingComposite<float>
    {
        readonly BindingPart _number = parts("number");

        public override float EvaluateMagnitude() => MathF.Abs(_number.Number);

        public override float ReadValue() => _number.Number;
    }
}
