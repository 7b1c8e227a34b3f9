using System.Text.Json.Nodes;
using Code.Airplane;
using Code.UI.Event.Popup;
using Roamly.Engine;
using EventButton = Code.Airplane.EventButton;
using Path = System.IO.Path;

namespace Code.Tests;

/// <summary>What the seasons bring to somebody who has begun to travel.</summary>
public sealed class EventTests : IDisposable
{
    static readonly DateTime Advent = new(2026, 12, 23, 12, 0, 0);

    readonly string _folder = Directory.CreateTempSubdirectory("events").FullName;
    PlayedGame _game = null!;
    Traveller _player = null!;

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    List<IPickableItem> Hidden => _game.Get<ILevel>().GetHiddenItems();

    EventButton? Button => _game.Find<EventButton>();

    string Doors =>
        string.Concat(
            _game
                .Host.App.World.Scenes.FindAll<EventButtonFacade>(includeInactive: false)
                .Select(door =>
                    door.Disable.IsActive ? 'x'
                    : door.Select.IsActive ? 'o'
                    : door.Complete.IsActive ? 'v'
                    : '-'
                )
        );

    /// <summary>Somebody who has won one place, at this time.</summary>
    /// <param name="done">What is remembered of the levels of events.</param>
    void Come(DateTime now, string done = "", int won = 1)
    {
        var saved = new JsonObject
        {
            ["progress"] = won > 0 ? Won("it_harbour") : "",
            ["progress_iter"] = won,
            ["event_progress"] = done,
        };
        File.WriteAllText(Path.Combine(_folder, "saved.json"), saved.ToJsonString());
        Return(now);
    }

    void Return(DateTime now)
    {
        _game = new(_folder, clock: now);
        _player = new(_game);
        _game.Host.Run(30);
    }

    static string Won(params string[] levels) =>
        Json.Write(
            levels
                .Select(id => new ProgressData
                {
                    ID = id,
                    Complete = true,
                    Loop = 1,
                })
                .ToArray()
        );

    void FindAll()
    {
        while (Hidden.Count > 0)
            _game.Tap(Hidden[0]);
    }

    [Theory]
    [InlineData("2026-11-15 00:00:00", null, "")]
    [InlineData("2026-11-15 00:00:01", "Advent calendar", "77d 23h")]
    [InlineData("2027-01-31 23:59:50", "Advent calendar", "00:00:10")]
    [InlineData("2027-02-01 00:00:00", null, "")]
    [InlineData("2028-02-29 06:00:00", "Festive album", "61d 18h")]
    [InlineData("2027-07-01 00:00:00", "The Big Match", "62d 0h")]
    [InlineData("2027-11-14 18:52:51", "Halloween", "05:07:09")]
    public void Each_season_has_its_own_button_that_counts_down(string now, string? opens, string left)
    {
        Come(DateTime.Parse(now));
        if (opens == null)
        {
            Assert.Null(Button);
            return;
        }
        Assert.StartsWith(left, Button!.Object.GetBelow<Label>()!.Text);
        _player.Press(Button.Button);
        if (Button is not EventMetaButton)
            _player.Read(opens);
        else
            _player.WaitForLevel();
    }

    [Fact]
    public void Who_plays_for_the_first_time_sees_no_event()
    {
        Come(Advent, won: 0);
        Assert.Null(Button);
    }

    /// <summary>Nothing else is needed for that than what the win itself has saved.</summary>
    [Fact]
    public void A_door_that_is_won_stays_won_even_if_the_program_is_killed_before_it_is_home()
    {
        Come(Advent, Won("it_harbour_snow", "jp_garden_snow"));
        _player.Press(Button!.Button);
        _player.Read("Advent calendar");
        Assert.Equal("-v--ov", Doors);
        _player.Press(_game.Host.App.World.Scenes.FindAll<EventButtonFacade>().ElementAt(2).Button);
        Assert.Equal("-vo--v", Doors);
        _player.Press(_game.Find<EventWindowFacade>()!.Play);
        _player.WaitForLevel();
        Assert.Equal((SceneLoader.Name.Event, "nl_canal_snow"), (_game.Get<IScene>().Active, _game.Get<PlaceRequest>().ID));
        // As it was made, and without lives.
        Assert.Equal(System.Numerics.Vector3.One, _game.Get<ILevel>().GetInstance().GetTransform().LocalScale);
        Assert.Null(_game.Find<LifeFacade>());
        string kind = Hidden[0].Type;
        Assert.Contains(kind, (string[])["Gingerbread", "Cookie", "CandyCane", "Bonbon", "Marshmallows", "Cup"]);
        FindAll();
        _game.Host.RunUntil(() => _game.Host.App.Store.IsSaved);
        _game.Kill();

        Return(Advent);
        Assert.Equal((1, 25), (_game.Get<IProgress>().GetIter(), _game.Get<IReadOnlyConsumables>().GetHintCount(HintType.Coin)));
        _player.Press(Button!.Button);
        _player.Read("Advent calendar");
        Assert.Equal("-vv-ov", Doors);
    }

    [Fact]
    public void Each_year_the_doors_are_closed_again()
    {
        Come(Advent.AddYears(1), Won("it_harbour_snow"));
        _player.Press(Button!.Button);
        _player.Read("Advent calendar");
        Assert.Equal("-----o", Doors);
        _player.Press(_game.Find<EventWindowFacade>()!.Play);
        _player.WaitForLevel();
        FindAll();
        _player.Press("Collect");
        _player.Read("Night Market");
        _player.Press(Button!.Button);
        _player.Read("Advent calendar");
        Assert.Equal("----ov", Doors);
    }

    [Fact]
    public void An_event_that_ends_during_its_level_lets_the_win_count_and_is_gone()
    {
        var now = new DateTime(2026, 8, 31, 23, 59, 0);
        Come(now);
        _player.Press(Button!.Button);
        _player.WaitForLevel();
        string found = Hidden[0].UniqueId.Id;
        _game.Tap(Hidden[0]);
        Assert.Equal([found], _game.Get<IEventProgress>().GetData("ke_camp_evening").FindItem);
        _game.Host.App.Clock.Today = () => now.AddMinutes(2);
        FindAll();
        _player.Press("Collect");
        _player.Read("Night Market");
        var record = _game.Get<IEventProgress>().GetData("ke_camp_evening");
        Assert.Equal((true, 1, 0), (record.Complete, record.Loop, record.FindItem.Count));
        Assert.IsNotType<EventMetaButton>(Button);
    }

    [Fact]
    public void The_button_leaves_when_its_time_is_over_and_the_boat_comes_back()
    {
        var end = new DateTime(2027, 2, 1);
        Come(end.AddSeconds(-20));
        Assert.True(_game.Get<Background>().IsBerthTaken);
        _game.Host.App.Clock.Today = () => end;
        _player.Wait(() => Button == null, "the button stays");
        Assert.False(_game.Get<Background>().IsBerthTaken);
    }

    [Fact]
    public void An_album_opens_at_the_first_page_that_is_not_won()
    {
        var spring = new DateTime(2026, 3, 1);
        Come(spring, Won("fr_square_night", "mx_fiesta_night"));
        _player.Press(Button!.Button);
        _player.Read("Easter Night");
        Assert.Equal(2, _game.Find<ValentineWindow>()!.Pages.Count(page => page.Done.IsActive));
        _player.Press(_game.Find<ValentineWindow>()!.MoveRight);
        _player.Read("Carnival Evening");
        _player.Press(_game.Find<ValentineWindow>()!.Play);
        _player.WaitForLevel();
        Assert.Equal((SceneLoader.Name.Event, "br_beach_evening"), (_game.Get<IScene>().Active, _game.Get<PlaceRequest>().ID));
        _game.Dispose();

        Come(spring, Won("fr_square_night", "mx_fiesta_night", "gr_island_night", "br_beach_evening"));
        _player.Press(Button!.Button);
        _player.Read("Evening for Two");
        var album = _game.Find<ValentineWindow>()!;
        Assert.Equal((false, true), (album.MoveLeft.Object.IsActive, album.MoveRight.Object.IsActive));
    }

    [Theory]
    [InlineData("no json")]
    [InlineData("[null,{\"ID\":\"it_harbour_snow\",\"Complete\":\"often\"}]")]
    public void Damaged_records_are_kept_aside_and_the_calendar_opens(string nonsense)
    {
        Come(Advent, nonsense);
        _player.Press(Button!.Button);
        _player.Read("Advent calendar");
        Assert.Equal("-----o", Doors);
        Assert.Equal(nonsense, _game.Host.App.Store.GetText("event_progress_damaged"));
    }
}
