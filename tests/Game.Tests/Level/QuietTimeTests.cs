using Roamly.Engine;
using Art = Roamly.Illustration.Interface;

namespace Code.Tests;

/// <summary>Where breaks come by the clock, a player can push them back.</summary>
public sealed class QuietTimeTests : IDisposable
{
    static readonly DateTime Start = new(2026, 5, 1, 18, 30, 10);

    readonly PlayedGame _game = new(arguments: ["config=try/shows.json"]);
    readonly Traveller _player;

    public QuietTimeTests()
    {
        _player = new(_game);
        PelloqManager.Instance.Ads.Clip = static _ => Task.FromResult(true);
        SetClock(Start);
        _game.Play(0);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_clip_gives_more_until_there_are_none_for_half_a_day()
    {
        var given = new List<int>();
        for (int i = 0; i < 7; i++)
        {
            float before = _game.Get<IAdsTimer>().GetCurrent();
            Watch();
            given.Add((int)MathF.Round(_game.Get<IAdsTimer>().GetCurrent() - before));
        }
        // The seconds that pass meanwhile don't matter here.
        Assert.All(given.Zip([60, 90, 120, 150, 180, 240, 300]), one => Assert.InRange(one.First, one.Second - 3, one.Second));

        Open();
        // The time of the last one is kept to the minute.
        _player.Read("11:59:50");
        SetClock(Start.AddHours(12));
        _player.Read("Free");
    }

    [Fact]
    public void A_clock_that_was_ahead_locks_nobody_out_for_years()
    {
        SetClock(Start.AddYears(5));
        for (int i = 0; i < 7; i++)
            Watch();
        SetClock(Start);
        Open();
        _game.Host.Run(30);
        SetClock(Start.AddHours(12).AddMinutes(1));
        _player.Read("Free");
    }

    [Fact]
    public void The_rest_is_kept_for_the_next_level()
    {
        _game.Host.RunUntil(() => _game.Get<Prefs>().GetStaminaTimer() == 20);
        PelloqManager.Instance.Config.Record.roamly_ingame_ads_mode = "old";
        PelloqManager.Instance.Config.Record = PelloqManager.Instance.Config.Record;
        _game.Play(0);
        Assert.InRange(_game.Get<IAdsTimer>().GetCurrent(), 15, 20);
    }

    [Fact]
    public void Counting_makes_no_garbage()
    {
        var timer = _game.Get<IAdsTimer>();
        timer.SetTimer(1000);
        var tick = (ITickable)timer;
        tick.Tick();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 10 * Time.FrameRate; i++)
            tick.Tick();
        // A number is put away once a second.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 11 * 24);
    }

    void SetClock(DateTime time) => _game.Host.App.Clock.Today = () => time;

    void Open()
    {
        _player.Press(new Art.RoundButton { Icon = Art.Icons.Shield });
        _player.Read("Quiet time");
    }

    void Watch()
    {
        Open();
        _player.Press("Free");
        _player.Wait(() => _game.Get<IWindowFactory>().ActiveWindowsCount == 0, "the window stays");
    }
}
