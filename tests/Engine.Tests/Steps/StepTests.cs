using System.Collections;

namespace Roamly.Engine.Tests;

public sealed class StepTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly List<string> _calls = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_step_runs_up_to_its_first_real_wait()
    {
        async Task Walk()
        {
            _calls.Add($"start {Time.Frame}");
            await Step.Until(() => true);
            await Step.All();
            _calls.Add($"still {Time.Frame}");
            await Step.NextFrame();
            _calls.Add($"next {Time.Frame}");
            await Task.Run(() => { });
            _calls.Add(Thread.CurrentThread == Home ? "home" : "lost");
        }
        var walk = Walk();
        Assert.Equal(["start 0", "still 0"], _calls);
        _host.RunUntil(() => walk.IsCompleted);
        Assert.Equal(["start 0", "still 0", "next 1", "home"], _calls);
    }

    static readonly ThreadLocal<Thread> HomeThread = new(() => Thread.CurrentThread);
    readonly Thread Home = HomeThread.Value!;

    [Theory]
    [InlineData(60, 5)]
    [InlineData(144, 12)]
    public void What_is_counted_in_frames_lasts_as_long_on_a_faster_display(int rate, int frames)
    {
        _host.App.Clock.Rate = rate;
        var wait = Step.Frames(5);
        _host.Run(frames - 1);
        Assert.False(wait.IsCompleted);
        _host.Run();
        Assert.True(wait.IsCompleted);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(100, 6)]
    public void A_delay_lasts_its_time_and_at_least_a_frame(int milliseconds, int frames)
    {
        var delay = Step.Delay(milliseconds);
        for (int i = 0; i < frames; i++)
        {
            Assert.False(delay.IsCompleted);
            _host.Run();
        }
        Assert.True(delay.IsCompleted);
    }

    [Fact]
    public void Another_thread_can_wait_for_work_at_home()
    {
        var frames = SynchronizationContext.Current!;
        var other = Task.Run(() =>
        {
            frames.Send(_ => _calls.Add(Thread.CurrentThread == Home ? "home" : "lost"), null);
            _calls.Add("after");
        });
        _host.RunUntil(() => other.IsCompleted);
        Assert.Equal(["home", "after"], _calls);
    }

    [Fact]
    public void The_first_failure_ends_a_common_wait()
    {
        async Task Fail()
        {
            await Step.NextFrame();
            throw new InvalidOperationException("one");
        }
        using var stop = new CancellationTokenSource();
        var others = Step.Delay(1000, stop.Token);
        var all = Step.All(others, Fail());
        _host.Run();
        Assert.False(others.IsCompleted);
        Assert.Throws<InvalidOperationException>(() => all.GetAwaiter().GetResult());
        stop.Cancel();
        _host.Run();
        Assert.True(others.IsCanceled);
    }

    [Fact]
    public void A_routine_waits_for_frames_time_and_inner_routines()
    {
        IEnumerator Inner()
        {
            _calls.Add($"inner {Time.Frame}");
            yield return new Routine.Seconds(.05f);
            _calls.Add($"waited {Time.Frame}");
        }
        IEnumerator Outer()
        {
            _calls.Add($"outer {Time.Frame}");
            yield return null;
            yield return Inner();
            _calls.Add($"end {Time.Frame}");
            yield return null;
            _calls.Add("never");
        }
        var thing = new SceneObject("thing");
        var routine = thing.Add<Idle>().StartRoutine(Outer());
        _host.Run(4);
        Assert.Equal(["outer 0", "inner 1", "waited 4", "end 4"], _calls);
        thing.IsActive = false;
        _host.Run(2);
        Assert.False(routine.IsRunning);
        Assert.DoesNotContain("never", _calls);
    }

    sealed class Idle : Component;
}
