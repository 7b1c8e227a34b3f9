using Code.Tutorial;

namespace Code.Tests;

/// <summary>The two steps that lead to the first daily picture. The game ships without them.</summary>
public sealed class DailyPointerTests : IDisposable
{
    readonly PlayedGame _game = new();
    readonly Traveller _player;
    readonly List<string> _told = [];

    public DailyPointerTests()
    {
        _player = new(_game);
        PelloqManager.Instance.Tracking.Sink = line =>
            _told.AddRange(line.Contains("daily_tutor") ? [line.Split('|')[1].Trim()] : []);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_tab_lies_in_the_light_while_the_first_place_is_half_finished()
    {
        First();
        Assert.False(_game.Get<Prefs>().GetDailyTutor());
        Assert.Null(_game.Find<DailyTutorFirstFacade>());

        _game.Get<IProgress>().GetData(0)!.FindItem.Add("one");
        First();
        _player.Press("Daily");
        Assert.Null(_game.Find<DailyTutorFirstFacade>());
        Assert.Equal(["daily_tutor_start", "daily_tutor_step"], _told);
    }

    [Fact]
    public void The_button_of_the_calendar_starts_its_day_and_ends_the_lesson()
    {
        var calendar = _game.Host.App.World.Scenes.FindAll<CalendarFacade>().Single();
        new DailyTutorSecond(_game.Get<IWindowFactory>(), calendar, _game.Get<Prefs>()).Initialize();
        Assert.True(_game.Get<Prefs>().GetDailyTutor());
        _player.Press(calendar.Play);
        Assert.Equal(["daily_tutor_complete"], _told);
        Assert.False(_game.Get<Prefs>().GetDailyTutor());
        _player.Press("Start");
    }

    void First() =>
        new DailyTutorFirst(
            _game.Get<IWindowFactory>(),
            _game.Get<IProgress>(),
            _game.Get<NavigationBar>(),
            _game.Get<Prefs>()
        ).LateInitialize();
}
