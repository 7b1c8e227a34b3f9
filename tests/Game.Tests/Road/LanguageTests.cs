using Roamly.Engine;

namespace Code.Tests;

public sealed class LanguageTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("language").FullName;
    PlayedGame _game;

    public LanguageTests() => _game = new(_folder);

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void The_player_chooses_a_language_once_and_goes_round_the_others()
    {
        var settings = Open();
        Assert.Equal(("English", "Settings"), (settings.Language!.Name.Text, settings.PopUp.Window.Title.Text));
        Turn(settings, "Italiano");
        Assert.Equal("Impostazioni", settings.PopUp.Window.Title.Text);
        _game.Host.RunUntil(() => _game.Host.App.Store.IsSaved);
        _game.Dispose();

        _game = new(_folder);
        Assert.True(IsWritten("Gioca"));
        settings = Open();
        Turn(settings, "English");
        Assert.True(IsWritten("Play") && IsWritten("Settings"));
        settings.Language!.NextLanguageButton.Click();
        settings.Language.PrevLanguageButton.Click();
        Assert.Equal("English", settings.Language.Name.Text);
    }

    static void Turn(SettingUI settings, string to)
    {
        for (int i = 0; settings.Language!.Name.Text != to; i++)
        {
            Assert.True(i < 11, $"Nobody finds {to}.");
            settings.Language.NextLanguageButton.Click();
        }
    }

    SettingUI Open() => _game.Get<IWindowFactory>().CreateWindow<SettingUI>(Window.Settings, includeSafeArea: false);

    bool IsWritten(string words) =>
        _game.Host.App.World.Scenes.FindAll<Label>(includeInactive: false).Any(label => label.Text == words);
}
