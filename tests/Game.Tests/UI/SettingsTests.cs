using Code.Logic;
using Code.UI.Windows;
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

    SettingUI Open()
    {
        var window = _stage.Windows.CreateWindow<SettingUI>(Window.Settings, includeSafeArea: false);
        _stage.Host.Run(40);
        return window;
    }
}
