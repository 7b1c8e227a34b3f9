namespace Code.Tests;

public sealed class CalendarTests
{
    [Theory]
    [InlineData(Language.English, "M T W T F S S")]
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

    [Fact]
    public void A_day_of_last_month_can_be_chosen_and_one_to_come_cannot()
    {
        string folder = Directory.CreateTempSubdirectory("calendar").FullName;
        new PlayedGame(folder, clock: new(2026, 5, 30, 12, 0, 0)).Dispose();
        using (var game = new PlayedGame(folder, clock: new(2026, 6, 2, 12, 0, 0)))
        {
            var calendar = game.Host.App.World.Scenes.FindAll<CalendarFacade>().Single();
            // June begins on a Monday, May on a Friday.
            calendar.Cells[0 + 2].Button.Click();
            Assert.False(calendar.Play.IsInteractable);
            calendar.Previous.Click();
            Assert.Equal(("May 2026", false), (calendar.Label.Text, calendar.Previous.Object.IsActive));
            calendar.Cells[4 + 30].Button.Click();
            Assert.True(calendar.Play.IsInteractable);
            calendar.Play.Click();
            new Traveller(game).WaitForLevel();
            Assert.Equal(new(2026, 5, 31), game.Get<DailyRequest>().Date);
        }
        Directory.Delete(folder, recursive: true);
    }
}
