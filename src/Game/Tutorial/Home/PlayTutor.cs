using Code.Airplane;

namespace Code.Tutorial;

/// <summary>
/// Shows a new player once where the journey goes on. It is over when the button is pressed, or anything else: nobody is held up.
/// </summary>
public sealed class PlayTutor(IWindowFactory windows, IPlayFacade play, Prefs prefs)
    : IInitializable,
        IMenuInitialize,
        IDisposable
{
    /// <summary>Seconds for the curtain and a first look at the harbour.</summary>
    const float FirstLook = 1.2f;

    PlayTutorFacade? _window;

    /// <summary>Behind the curtain, so that nothing else can be pressed first.</summary>
    public void Initialize()
    {
        if (play.GetButton() is not { } button)
        {
            prefs.CompletePlayTutor();
            return;
        }
        _window = windows.CreateWindow<PlayTutorFacade>(Window.TutorialPlay, includeSafeArea: false);
        _window.Take(button.Rect);
        _window.Beside.Clicked += Complete;
        button.Clicked += Complete;
    }

    public void MenuInitialize() => _window?.ShineAfter(FirstLook);

    public void Dispose()
    {
        play.GetButton()?.Clicked -= Complete;
        _window?.Close();
    }

    void Complete()
    {
        Dispose();
        prefs.CompletePlayTutor();
    }
}
