/*
 * Shows the window that explains the rule chosen by remote config, waits for its close button,
 * then hands over to the magnifier lesson. With any other mode no window opens and the magnifier
 * lesson follows at once.
 */
namespace Code.Tutorial;

/// <inheritdoc cref="IModeDescribe"/>
public sealed class ModeDescribe(
    IWindowFactory windows,
    IHintFocus hintFocus,
    IWinObserver winObserver,
    ILifeEditor? lives,
    GameUI hud,
    Prefs prefs
) : Lesson(winObserver, hud, lives), IModeDescribe
{
    SceneObject? _window;

    public void Show() =>
        Run(async ct =>
        {
            if (RuleWindow() is { } window)
            {
                _window = windows.CreateWindow(window, includeSafeArea: true);
                await Pressed(_window.Get<IModeDescribeFacade>()!.Close, ct);
                // Noted only after the press, so a lesson broken off earlier does not count as
                // done.
                prefs.CompleteLife();
            }
            End();
            hintFocus.Activate();
        });

    protected override void GiveBack()
    {
        // The field is still null when no rule applied.
        if (_window.Exists())
            _window.Get<PopUp>()!.Close();
        _window = null;
    }

    /// <summary>The journey may be played without any such rule.</summary>
    static Window? RuleWindow() =>
        AppHost.RemoteConfig.Get<string>(Path.RemoteConfig.Keys.RoamlyMode) switch
        {
            "Life" => Window.LifeDescribe,
            "Time" => Window.TimeDescribe,
            _ => null,
        };
}
