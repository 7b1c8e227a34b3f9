using System.Numerics;
using Roamly.Engine;

namespace Code.Tests;

/// <summary>What statistics hear of the levels that somebody plays.</summary>
public sealed class ReportTests : IDisposable
{
    readonly PlayedGame _game = new();
    readonly Listener _heard = new();

    public ReportTests()
    {
        AppHost.ServiceContainer.CreateServiceDescriptor(_heard).BindTo<IAnalyticsService>().Add();
        PelloqManager.Instance.Tracking.Sink = line =>
        {
            if (line.StartsWith("[Tracking] | level_", StringComparison.Ordinal))
                _heard.Lines.Add(line["[Tracking] | ".Length..]);
        };
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_level_is_told_when_it_is_left_and_when_it_is_won_with_all_that_it_took()
    {
        _game.Play(0);
        _game.Tap(new Vector3(-17, -8, 0));
        _game.Tap(_game.Get<ILevel>().GetHiddenItems()[0]);
        _game.Get<IHintTrigger>().UseMagnifier();
        PassHour();
        Leave();
        Assert.Equal(
            [
                "roamly_start roamly_id=it_harbour",
                "level_started | it_harbour | 1 | 0 | roamly | 1 | ",
                "roamly_cancel roamly_id=it_harbour error=1 find_items=1 total_items=30",
                """level_exit | it_harbour | 0 | 0 | roamly | {"time_total":T,"items_total":1,"hints_used":1,"hints_additional_used":0}""",
            ],
            _heard.Take(out double first)
        );

        _game.Play(0);
        PassHour();
        Win();
        Leave();
        Assert.Equal(
            [
                "roamly_start roamly_id=it_harbour",
                "level_started | it_harbour | 1 | 0 | roamly | 1 | ",
                "roamly_complete roamly_id=it_harbour error=1 find_items=30 "
                    + "hints_compass=0 hints_magnet=0 hints_magnifier=0 hints_timer=0 hints=1",
                """level_completed | it_harbour | 1 | 0 | roamly | 1 | {"time_total":T,"items_total":30,"hints_used":1,"hints_additional_used":0}""",
            ],
            _heard.Take(out double both)
        );
        // The clock on the wall says nothing about play.
        Assert.InRange(first, 3600, 3700);
        Assert.InRange(both, first + 3600, first + 3700);

        // In the third pass it begins anew, and it is the second level that this player wins.
        _game.Play(2 * _game.Get<CoreConfig>().Progression.Count);
        Leave();
        Assert.Equal(
            [
                "roamly_start roamly_id=it_harbour_2",
                "level_started | it_harbour_2 | 2 | 0 | roamly | 2 | ",
                "roamly_cancel roamly_id=it_harbour_2 error=0 find_items=0 total_items=30",
                """level_exit | it_harbour_2 | 0 | 0 | roamly | {"time_total":T,"items_total":0,"hints_used":0,"hints_additional_used":0}""",
            ],
            _heard.Take(out double third)
        );
        Assert.InRange(third, 0, 100);
    }

    /// <summary>On the run's clock, while somebody sets that of the computer.</summary>
    void PassHour()
    {
        _game.Host.App.Frame(3600);
        _game.Host.App.Clock.Today = static () => new(2031, 1, 1);
    }

    void Win()
    {
        var hidden = _game.Get<ILevel>().GetHiddenItems();
        while (hidden.Count > 0)
            _game.Get<IPickObserverUser>().PickObject(hidden[0]);
    }

    void Leave()
    {
        var load = _game.Get<ISceneLoader>().LoadMenu();
        _game.Host.RunUntil(() => load.IsCompleted);
    }

    sealed class Listener : IAnalyticsService
    {
        public List<string> Lines { get; } = [];

        public void SendEvent(IAnalyticsEvent message)
        {
            if (message.Key.StartsWith("roamly", StringComparison.Ordinal))
                Lines.Add(string.Join(' ', message.Parameters.Select(one => $"{one.Key}={one.Value}").Prepend(message.Key)));
        }

        /// <summary>All lines so far, with "T" for the seconds in the last one.</summary>
        public string[] Take(out double seconds)
        {
            string last = Lines[^1],
                time =
                    last[
                        (last.IndexOf("time_total\":", StringComparison.Ordinal) + 12)..last.IndexOf(
                            ",\"items",
                            StringComparison.Ordinal
                        )
                    ];
            seconds = double.Parse(time, System.Globalization.CultureInfo.InvariantCulture);
            string[] lines = [.. Lines.SkipLast(1), last.Replace(time, "T")];
            Lines.Clear();
            return lines;
        }
    }
}
