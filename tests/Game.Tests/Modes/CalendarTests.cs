using Code.Daily.Facades;
using Code.Services.Localization;
using Mirvane.PelloqSDK;

namespace Code.Tests;

public sealed class CalendarTests
{
    [Fact]
    public void The_month_is_written_as_the_language_does()
    {
        using var game = new PlayedGame(clock: new(2026, 6, 1, 12, 0, 0));
        var calendar = game.Host.App.World.Scenes.FindAll<CalendarFacade>().Single();
        Assert.Equal("June 2026", In(Language.English));
        Assert.Equal("Junio de 2026", In(Language.Spanish));
        Assert.StartsWith("Июнь 2026", In(Language.Russian));

        string In(Language language)
        {
            game.Get<ILocalizationEditor>().ChangeLanguage(language);
            return calendar.Label.Text;
        }
    }
}
