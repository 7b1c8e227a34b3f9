using Roamly.Engine;
using Timer = Code.Daily.Timer;

namespace Code.Tests;

public sealed class CountdownTests : IDisposable
{
    readonly HeadlessHost _host = new(64, 64);
    readonly Timer _timer = new();
    int _changes,
        _timeOuts;

    public CountdownTests()
    {
        _timer.OnChanged += () => _changes++;
        _timer.OnTimeOut += () => _timeOuts++;
    }

    public void Dispose() => _host.Dispose();

    (double Left, double Total) Time => (_timer.AvailableTime.TotalSeconds, _timer.TotalTime.TotalSeconds);

    void Tick(int frames = 1)
    {
        for (int i = 0; i < frames; i++)
        {
            _host.Run();
            _timer.Tick();
        }
    }

    [Fact]
    public void It_counts_exactly_while_it_runs_and_ends_once()
    {
        _timer.Reset(TimeSpan.FromSeconds(120));
        Tick(60);
        Assert.Equal(((120, 120), 1), (Time, _changes));

        _timer.Start();
        Tick(119 * 60);
        Assert.Equal(1, Time.Left, .1);
        Tick(70);
        Assert.Equal((0, 1), (Time.Left, _timeOuts));

        // More time alone lets nobody search on.
        _timer.Add(TimeSpan.FromSeconds(30));
        Tick(60);
        Assert.Equal((30, 120), Time);
        _timer.Start();
        Tick(60);
        Assert.Equal(29, Time.Left, .05);
        Assert.Equal(1, _timeOuts);
    }

    [Fact]
    public void More_than_all_fills_the_bar_and_less_than_nothing_is_nothing()
    {
        _timer.Reset(TimeSpan.FromSeconds(60));
        _timer.Add(TimeSpan.FromSeconds(30));
        Assert.Equal((90, 90), Time);
        _timer.Add(TimeSpan.FromSeconds(-30));
        Assert.Equal((90, 90), Time);
        _timer.Reset(TimeSpan.FromSeconds(-1));
        Assert.Equal((0, 0), Time);
        _timer.Start();
        Tick();
        Assert.Equal((1, 4), (_timeOuts, _changes));
    }
}
