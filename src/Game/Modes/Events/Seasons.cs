using Code.Airplane;
using Code.UI.Event.Popup;
using EventButton = Code.Airplane.EventButton;

namespace Code.Modes.Events;

/// <summary>The events of the year. One ends when the next begins, so that there is always something on.</summary>
static class Seasons
{
    static readonly CalendarWindow Advent = new()
    {
        Title = "ui_advent_calendar",
        Levels = ["it_harbour_snow", "no_market_snow", "fr_square_snow", "nl_canal_snow", "jp_garden_snow", "ch_station_evening"],
        IsSnowy = true,
    };

    static readonly CalendarWindow Halloween = new()
    {
        Title = "ui_halloween",
        Levels = ["ma_oasis_night", "in_bazaar_night"],
        Stripes = Art.Palette.Apricot,
        Ribbon = Art.Palette.Plum,
        Doors = Art.Palette.Plum,
    };

    static readonly string[] Feasts = ["fr_square_night", "mx_fiesta_night", "gr_island_night", "br_beach_evening"];

    public static readonly Template AdventCalendar = Advent.Template("windows/advent_calendar"),
        HalloweenCalendar = Halloween.Template("windows/halloween"),
        Album = AlbumWindow.Template("windows/album_of_feasts", Feasts);

    public static readonly IReadOnlyList<Season> All =
    [
        Make(
            Event.Advent,
            (11, 15),
            (2, 1),
            new(Advent.Title, Art.Icons.FirTree, Advent.Levels) { Act = static root => root.Add<ChristmasMetaButton>() }
        ),
        Make(
            Event.Valentine,
            (2, 1),
            (5, 1),
            new("ui_album_of_feasts", Art.Icons.Album, Feasts) { Act = static root => root.Add<ValentineMetaButton>() }
        ),
        Make(
            Event.Football,
            (5, 1),
            (9, 1),
            new("ke_camp_evening", Art.Icons.Football, ["ke_camp_evening"]) { Act = static root => root.Add<EventMetaButton>() }
        ),
        Make(
            Event.Halloween,
            (9, 1),
            (11, 15),
            new(Halloween.Title, Art.Icons.Pumpkin, Halloween.Levels)
            {
                Act = static root =>
                    root.Add<EventButton>(static button =>
                        button.EventWindow = new AddressablesWindowReference(new(HalloweenCalendar.Key))
                    ),
            }
        ),
    ];

    static Season Make(Event kind, (int, int) from, (int, int) until, SeasonButton look)
    {
        string key = $"elements/home/event_{kind}".ToLowerInvariant();
        return new(kind, from, until, look.Round(key), look.Row($"{key}_row"));
    }
}
