using Roamly.Engine;

namespace Code.Tests;

public sealed class SettingsTests : IDisposable
{
    readonly WindowStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Switches_are_remembered()
    {
        var prefs = _stage.Get<IPrefs>();
        prefs.Vibro = true;
        var window = Open();
        Assert.Equal((true, true), (window.Sound.IsOn, window.Music.IsOn));
        _stage.Tap(window.Sound);
        _stage.Tap(window.Music);
        _stage.Tap(window.Music);
        _stage.Tap(window.Vibro);
        Assert.Equal((false, true, false), (prefs.Sound, prefs.Music, prefs.Vibro));
        _stage.Tap(window.PopUp.Window.Close!);
        _stage.Host.Run(20);
        Assert.Equal(0, _stage.Windows.ActiveWindowsCount);
        window = Open();
        Assert.Equal((false, true, false), (window.Sound.IsOn, window.Music.IsOn, window.Vibro.IsOn));
    }

    [Fact]
    public void Full_screen_follows_the_switch_and_the_switch_the_key()
    {
        var window = Open();
        _stage.Tap(window.FullScreen);
        Assert.True(_stage.Host.App.Computer.IsFullScreen);
        _stage.Host.App.Computer.IsFullScreen = false;
        Assert.False(window.FullScreen.IsOn);
    }

    [Fact]
    public void Without_a_browser_the_player_reads_where_the_page_is()
    {
        var window = Open();
        var opened = new List<string>();
        bool hasBrowser = true;
        _stage.Host.App.Computer.Open = page =>
        {
            opened.Add(page);
            return Task.FromResult(hasBrowser);
        };
        _stage.Tap(window.Support);
        Assert.StartsWith("Version", window.Note.Text);
        hasBrowser = false;
        _stage.Tap(window.PrivacyPolicy);
        _stage.Host.Run();
        Assert.Equal(2, opened.Count);
        Assert.Contains(opened[1], window.Note.Text);
    }

    SettingUI Open()
    {
        var window = _stage.Windows.CreateWindow<SettingUI>(Window.Settings, includeSafeArea: false);
        _stage.Host.Run(40);
        return window;
    }
}
