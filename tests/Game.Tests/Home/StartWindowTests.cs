using Code.Airplane;
using Roamly.Engine;

namespace Code.Tests;

public sealed class StartWindowTests
{
    /// <summary>The rules of a window, and on which visits they let it open.</summary>
    static readonly (string Rules, string Visits)[] Table =
    [
        ("", "xxxxxx"),
        (""" "SessionFrequency": 3 """, "x..x.."),
        (""" "SessionFrequency": -1 """, "xxxxxx"),
        (""" "SessionFrequency": 0 """, "......"),
        (""" "MetaFrequency": 2, "MetaShift": 1 """, ".x.x.x"),
        (""" "ShowFromLevel": 4 """, "....xx"),
        (""" "ShowOnce": 1 """, "x....."),
        (""" "ShowToday": 1 """, "x.x..x"),
        (""" "ShowDelay": 481 """, "x.x.x."),
        (""" "AvailableDays": 1 """, "xxx..."),
        (""" "AllowedTabs": "daily home" """, "xxxxxx"),
        (""" "AllowedTabs": "daily" """, "......"),
    ];

    /// <summary>A clock that was a year ahead keeps nothing away for a year, and gives nothing twice.</summary>
    [Fact]
    public void A_clock_that_was_set_ahead_and_back_changes_little()
    {
        using var game = new PlayedGame();
        var history = game.Get<IOfferRequestData>();
        var viewer = game.Get<ISessionViewer>();
        const Window wheel = (Window)100000;
        string given = "";
        foreach (int day in (int[])[0, 365, 0, 1, 365, 1, 2])
        {
            game.Host.App.Clock.Today = () => new DateTime(2026, 6, 1, 8, 0, 0).AddDays(day);
            var prefs = history.GetOfferPrefs(wheel);
            bool isGiven = viewer.IsWaitDuration(30, prefs) && viewer.IsShowToday(1, prefs);
            given += isGiven ? 'x' : '.';
            if (isGiven)
                history.UpdatePrefData(wheel, prefs);
        }
        Assert.Equal("xx.x..x", given);
    }

    /// <summary>Each visit is a start of the game, eight hours after the last and one place further on.</summary>
    [Fact]
    public void Windows_open_by_themselves_as_often_as_their_rules_say()
    {
        using var game = new PlayedGame();
        var history = game.Get<IOfferRequestData>();
        var requests = Table.Select((row, i) => Request(row.Rules, (Window)(100000 + i))).ToArray();
        var visits = new string[Table.Length];
        for (int visit = 0; visit < 6; visit++)
        {
            game.Host.App.Clock.Today = () => new DateTime(2026, 6, 1, 8, 0, 0).AddHours(8 * visit);
            game.Get<Prefs>().SetAppLaunchCount(visit);
            game.Get<IProgress>().SetIter(visit);
            for (int i = 0; i < requests.Length; i++)
                visits[i] += Ask(requests[i]) ? 'x' : '.';
            game.Get<MetaConfig>().IncreaseLoadCount();
        }
        Assert.Equal(Table.Select(row => row.Visits), visits);

        IStartOfferRequest Request(string rules, Window window) =>
            new CommonOfferRequest(game.Get<ISessionViewer>(), Json.Read<OfferData>($"{{{rules}}}")!, window);

        bool Ask(IStartOfferRequest request)
        {
            var prefs = history.GetOfferPrefs(request.GetWindow());
            if (!request.IsEnabledAsync(prefs, default).Result || !request.CanShowAsync(prefs, default).Result)
                return false;
            history.UpdatePrefData(request.GetWindow(), prefs);
            return true;
        }
    }
}
