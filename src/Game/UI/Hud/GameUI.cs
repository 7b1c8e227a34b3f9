namespace Code.UI;

/// <summary>
/// The interface over the picture of a level: the buttons that every mode has, and the place for its parts. Once the level is
/// won, all buttons are deaf.
/// </summary>
public class GameUI : Component, IInitializable, IDisposable
{
    public CanvasGroup Group = null!;

    public Button Close = null!,
        Setting = null!;

    /// <summary>What stands at the lower edge hangs on it, and sinks with it when the player wants to see more.</summary>
    public SceneObject Foot = null!;

    /// <summary>Lies in front of all that: what the guide shows hangs on it.</summary>
    public Transform TutorialRoot = null!;

    const float ComeTime = .3f;

    readonly List<(Button Button, Action Answer)> _answers = [];

    /// <summary>The buttons that are out of sight for a lesson.</summary>
    readonly HashSet<Button> _away = [];

    ISceneLoader _sceneLoader = null!;
    IWindowFactory _windowFactory = null!;
    IWinObserver? _winObserver;
    bool _isListening;

    /// <summary>The buttons of the hints that the mode has.</summary>
    public Dictionary<HintType, Button> Hints { get; } = [];

    public Button? Hint => Hints.GetValueOrDefault(HintType.Magnifier);
    public Button? MagnetHint => Hints.GetValueOrDefault(HintType.Magnet);
    public Button? CompassHint => Hints.GetValueOrDefault(HintType.Compass);

    protected IWindowFactory WindowFactory => _windowFactory;

    public void Construct(ISceneLoader sceneLoader, IWindowFactory windowFactory, IWinObserver? winObserver) =>
        (_sceneLoader, _windowFactory, _winObserver) = (sceneLoader, windowFactory, winObserver);

    public void Initialize()
    {
        Answer(Setting, OpenSettings);
        Answer(Close, GoToMenu);
        Setup();
        App.Current.Input.BeforeUpdate += ListenToEscape;
    }

    public void Dispose()
    {
        App.Current.Input.BeforeUpdate -= ListenToEscape;
        Unsubscribe();
    }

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

    /// <summary>
    /// Takes the buttons away until <see cref="Setup"/>, so that the player is not led astray. Escape still opens the settings.
    /// </summary>
    public void Withdraw()
    {
        Unsubscribe();
        foreach (var button in (IEnumerable<Button>)[.. _answers.Select(static answer => answer.Button), .. Hints.Values])
            if (_away.Add(button))
                Veil(button, isShown: false);
    }

    /// <summary>Lets one of them come in before the others.</summary>
    public void Bring(Button button)
    {
        if (!_away.Remove(button))
            return;
        Veil(button, isShown: true);
        button.Transform.ScaleTo(1, ComeTime).From(Vector3.Zero).With(Ease.Back);
    }

    /// <summary>Lets the buttons hear again, and come in if they were away.</summary>
    public void Setup()
    {
        Unsubscribe();
        foreach (var button in _away.ToArray())
            Bring(button);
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

    /// <summary>While the buttons are away: the music may be too loud.</summary>
    void ListenToEscape()
    {
        if (!_away.Contains(Setting) || _winObserver is { IsCompleted: true } || _windowFactory.ActiveWindowsCount > 0)
            return;
        foreach (var report in App.Current.RawInput.Events)
            if (report is { Kind: RawKind.KeyPressed, Key: Key.Escape, IsRepeated: false })
                OpenSettings();
    }

    void OpenSettings() => _windowFactory.CreateWindow(Window.Settings, false);

    static void Veil(Button button, bool isShown)
    {
        var group = button.Object.Get<CanvasGroup>() ?? button.Object.Add<CanvasGroup>();
        (group.Alpha, group.TakesHits) = (isShown ? 1 : 0, isShown);
    }
}
