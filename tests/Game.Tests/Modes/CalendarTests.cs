using Code.Daily.Facades;
using Code.Services.Localization;
using Mirvane.PelloqSDK;

namespace Code.Tests;

public sealed class CalendarTests
{
    [Theory]
    [InlineData(Language.English, "S M T W T F S")]
    [InlineData(Language.German, "Mo Di Mi Do Fr Sa So")]
    [InlineData(Language.Russian, "Пн Вт Ср Чт Пт Сб Вс")]
    [InlineData(Language.Japanese, "日 月 火 水 木 金 土")]
    public void The_days_are_shortened_as_the_language_does(Language language, string days)
    {
        using var game = new PlayedGame();
        game.Get<ILocalizationEditor>().ChangeLanguage(language);
        var calendar = game.Host.App.World.Scenes.FindAll<CalendarFacade>().Single();
        Assert.Equal(days, string.Join(' ', calendar.DayLabels.Select(label => label.Text)));
    }

    [Fact]
    public void The_month_is_written_as_the_language_does()
    {
        using var game = new PlayedGame(clock: new(2026, 6, 1, 12, 0, 0));
        var calendar = game.Host.App.World.Scenes.FindAll<CalendarFacade>().Single();
        Assert.Equal("June 2026", In(Language.English));
        Assert.Equal("Junio de 2026", In(Language.Spanish));
        Assert.Equal("Июнь 2026", In(Language.Russian));

        string In(Language language)
        {
            game.Get<ILocalizationEditor>().ChangeLanguage(language);
            return calendar.Label.Text;
        }
    }
}
