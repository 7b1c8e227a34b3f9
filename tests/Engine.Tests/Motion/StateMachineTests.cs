namespace Roamly.Engine.Tests.Motion;

public sealed class StateMachineTests : IDisposable
{
    static readonly string[] Names = ["wait", "show", "idle", "hide", "gone"];

    readonly HeadlessHost _host = new();
    readonly SceneObject _thing = new("curtain");
    readonly Reader _reader;

    public StateMachineTests() => _reader = _thing.Add<Reader>();

    public void Dispose() => _host.Dispose();

    static Clip Lasting(float seconds) => new Clip().Value(_ => { }, (seconds, 0));

    StateMachine Curtain() =>
        _thing.Add<StateMachine>(machine =>
        {
            machine.Add("wait").On("show", "show");
            machine.Add("show", Lasting(.05f)).Then("idle");
            machine.Add("idle").On("hide", "hide").Ignore("show");
            machine.Add("hide", Lasting(.05f)).Then("wait");
        });

    [Fact]
    public void Triggers_and_ends_of_clips_lead_around_and_the_reader_is_told()
    {
        var curtain = Curtain();
        Assert.Equal("+wait", _reader.Heard());
        curtain.SetTrigger("show");
        Assert.Equal("-wait +show", _reader.Heard());
        _host.Run(3);
        Assert.Equal("-show +idle", _reader.Heard());
        curtain.SetTrigger("show");
        curtain.SetTrigger(StateMachine.Hash("hide"));
        _host.Run(9);
        Assert.Equal("-idle +hide -hide +wait", _reader.Heard());
        Assert.Equal("wait", curtain.Current);
    }

    [Fact]
    public void A_trigger_waits_for_its_state_until_it_is_reset()
    {
        var curtain = Curtain();
        curtain.SetTrigger("hide");
        curtain.SetTrigger("show");
        _host.Run(3);
        Assert.Equal("hide", curtain.Current);
        curtain.SetTrigger("show");
        curtain.ResetTriggers();
        _host.Run(9);
        Assert.Equal("wait", curtain.Current);
    }

    [Fact]
    public void A_listener_may_set_triggers_and_a_way_may_hold_in_all_states()
    {
        var machine = _thing.Add<StateMachine>(machine =>
        {
            machine.Add("wait");
            machine.Add("show").On("on", "idle");
            machine.Add("idle");
            machine.Always.On("show", "show");
        });
        _reader.Entered = state => _ = state == "show" ? Set("on") : 0;
        int Set(string trigger)
        {
            machine.SetTrigger(trigger);
            return 0;
        }
        machine.SetTrigger("show");
        machine.SetTrigger("show");
        Assert.Equal("+wait -wait +show -show +idle -idle +show -show +idle", _reader.Heard());
    }

    [Fact]
    public void It_can_be_advanced_by_hand()
    {
        var curtain = Curtain();
        curtain.IsAutomatic = false;
        curtain.SetTrigger("show");
        _host.Run(9);
        Assert.Equal("show", curtain.Current);
        curtain.Advance(.05f);
        Assert.Equal("idle", curtain.Current);
    }

    [Fact]
    public void A_wrong_name_is_an_error_that_names_it()
    {
        Assert.Throws<ArgumentException>(() => Curtain().SetTrigger("shwo"));
        var errors = new List<string>();
        void Listen(LogLevel level, string line) => errors.Add(line);
        Log.Written += Listen;
        new SceneObject("window").Add<StateMachine>(machine => machine.Add("wait").Then("gnoe"));
        Log.Written -= Listen;
        Assert.Contains(errors, line => line.Contains("'window'") && line.Contains("'gnoe'"));
    }

    sealed class Reader : Component, IAnimationStateReader
    {
        readonly List<string> _heard = [];

        public Action<string> Entered { get; set; } = _ => { };

        public string Heard()
        {
            string all = string.Join(' ', _heard);
            _heard.Clear();
            return all;
        }

        public void EnteredState(int state)
        {
            _heard.Add($"+{Name(state)}");
            Entered(Name(state));
        }

        public void ExitedState(int state) => _heard.Add($"-{Name(state)}");

        static string Name(int state) => Names.Single(name => StateMachine.Hash(name) == state);
    }
}
