using Code.UI;
using Code.UI.Windows;
using Roamly.Engine;
using Roamly.Game.Content.Files;
using Path = System.IO.Path;

namespace Code.Tests;

/// <summary>A program that has also learnt some German.</summary>
public sealed class LanguageTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("language").FullName;
    PlayedGame _game;

    public LanguageTests()
    {
        string content = Path.Combine(_folder, "content"),
            file = Path.Combine(content, Catalog.File);
        ProgramContent.Ship(content, "it_harbour", "no_market");
        var catalog = Catalog.Read(File.ReadAllBytes(file));
        Dictionary<string, string> words = new() { ["ui_settings"] = "Einstellungen", ["ui_play"] = "Spielen" };
        var german = new TextFile("de", words);
        string hash = Bundle.Write(Path.Combine(content, "german.bundle"), [new("texts/de", "Texts", DataFile.Write(german))]);
        CatalogBundle[] bundles = [.. catalog.Bundles, new("german", hash, 0, [])];
        File.WriteAllBytes(file, Catalog.Write(bundles, [.. catalog.Entries, new("texts/de", "Texts", "german")]));
        _game = Start();
    }

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void The_player_chooses_a_language_once_and_goes_round_the_others()
    {
        var settings = Open();
        Assert.Equal("Settings", settings.PopUp.Window.Title.Text);
        settings.Language!.NextLanguageButton.Click();
        Assert.Equal("Einstellungen", settings.PopUp.Window.Title.Text);
        _game.Host.RunUntil(() => _game.Host.App.Store.IsSaved);
        _game.Dispose();

        _game = Start();
        Assert.True(IsWritten("Spielen"));
        settings = Open();
        settings.Language!.NextLanguageButton.Click();
        Assert.True(IsWritten("Play") && IsWritten("Settings"));
        settings.Language.PrevLanguageButton.Click();
        Assert.True(IsWritten("Spielen"));
    }

    PlayedGame Start() => new(Path.Combine(_folder, "data"), content: Path.Combine(_folder, "content"));

    SettingUI Open() => _game.Get<IWindowFactory>().CreateWindow<SettingUI>(Window.Settings, includeSafeArea: false);

    bool IsWritten(string words) =>
        _game.Host.App.World.Scenes.FindAll<Label>(includeInactive: false).Any(label => label.Text == words);
}
