using Code.Core;
using Code.Logic;
using Code.Services.SceneLoadService;
using Code.UI.Windows;

namespace Code.UI;

/// <summary>
/// The interface over the picture of a level: the buttons that every mode has, and the place for its parts. Once the level is won,
/// all buttons are deaf.
/// </summary>
public class GameUI : Component, IInitializable, IDisposable
{
    public CanvasGroup Group = null!;

    public Button Close = null!,
        Setting = null!;

    /// <summary>What stands at the lower edge hangs on it, and sinks with it when the player wants to see more.</summary>
    public SceneObject Foot = null!;

    readonly List<(Button Button, Action Answer)> _answers = [];
    ISceneLoader _sceneLoader = null!;
    IWindowFactory _windowFactory = null!;
    IWinObserver? _winObserver;
    bool _isListening;

    /// <summary>The buttons of the hints that the mode has.</summary>
    public Dictionary<HintType, Button> Hints { get; } = [];

    public Button? Hint => Hints.GetValueOrDefault(HintType.Magnifier);
    public Button? MagnetHint => Hints.GetValueOrDefault(HintType.Magnet);
    public Button? CompassHint => Hints.GetValueOrDefault(HintType.Compass);

    public void Construct(ISceneLoader sceneLoader, IWindowFactory windowFactory, IWinObserver? winObserver) =>
        (_sceneLoader, _windowFactory, _winObserver) = (sceneLoader, windowFactory, winObserver);

    public void Initialize()
    {
        Answer(Setting, OpenSettings);
        Answer(Close, GoToMenu);
        Setup();
    }

    public void Dispose() => Unsubscribe();

    /// <summary>Leaves the picture alone.</summary>
    public void Hide(float seconds)
    {
        Group.TakesHits = false;
        Group.FadeTo(0, seconds);
    }

    public void Show(float seconds)
    {
        Group.TakesHits = true;
        Group.FadeTo(1, seconds);
    }

    /// <summary>Lets a button of a part do something, as long as the buttons of the level hear.</summary>
    public void Answer(Button button, Action answer)
    {
        _answers.Add((button, answer));
        if (_isListening)
            button.Clicked += answer;
    }

    /// <summary>Lets the buttons hear again.</summary>
    public void Setup()
    {
        Unsubscribe();
        _isListening = true;
        foreach (var (button, answer) in _answers)
            button.Clicked += answer;
        _winObserver?.Win += Unsubscribe;
    }

    /// <summary>Makes the buttons deaf.</summary>
    public void Unsubscribe()
    {
        _isListening = false;
        foreach (var (button, answer) in _answers)
            button.Clicked -= answer;
        _winObserver?.Win -= Unsubscribe;
    }

    protected virtual void GoToMenu() => _sceneLoader.LoadMenu().Forget();

    void OpenSettings() => _windowFactory.CreateWindow(Window.Settings, false);
}
