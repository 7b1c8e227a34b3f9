using Code.Core;
using Code.Core.Life;
using Code.Logic;
using Code.Services.Localization;
using Code.Services.SceneLoadService;
using Code.UI.Windows;

namespace Code.UI;

/// <summary>
/// The interface over the picture of a level: its buttons, and what other parts of the level show there. Once the level is won,
/// its buttons are deaf.
/// </summary>
public class GameUI : Component, IInitializable, IDisposable
{
    public CanvasGroup Group = null!;

    public Button Close = null!,
        Setting = null!;

    /// <summary>What not every mode has.</summary>
    public Button? BottomBar,
        Hint,
        MagnetHint,
        CompassHint,
        TimerHint;

    public Label? LevelName;

    ISceneLoader _sceneLoader = null!;
    IWindowFactory _windowFactory = null!;
    IBottomBarEditor? _bottomBarEditor;
    IGameConfig _config = null!;
    ILocalization _localization = null!;
    IWinObserver _winObserver = null!;

    public void Construct(
        ISceneLoader sceneLoader,
        IWindowFactory windowFactory,
        IBottomBarEditor? bottomBarEditor,
        IGameConfig config,
        ILocalization localization,
        IWinObserver winObserver
    )
    {
        (_sceneLoader, _windowFactory, _bottomBarEditor) = (sceneLoader, windowFactory, bottomBarEditor);
        (_config, _localization, _winObserver) = (config, localization, winObserver);
    }

    public void Initialize()
    {
        Setup();
        _localization.OnChangeLanguage += ShowName;
        ShowName();
    }

    public void Dispose()
    {
        Unsubscribe();
        _localization.OnChangeLanguage -= ShowName;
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

    /// <summary>Lets the buttons hear again.</summary>
    public void Setup()
    {
        Unsubscribe();
        Setting.Clicked += OpenSettings;
        Close.Clicked += GoToMenu;
        BottomBar?.Clicked += _bottomBarEditor!.Toggle;
        _winObserver.Win += Unsubscribe;
    }

    /// <summary>Makes the buttons deaf.</summary>
    public void Unsubscribe()
    {
        Setting.Clicked -= OpenSettings;
        Close.Clicked -= GoToMenu;
        BottomBar?.Clicked -= _bottomBarEditor!.Toggle;
        _winObserver.Win -= Unsubscribe;
    }

    protected virtual void GoToMenu() => _sceneLoader.LoadMenu().Forget();

    void OpenSettings() => _windowFactory.CreateWindow(Window.Settings, false);

    void ShowName()
    {
        if (LevelName != null)
            _localization.Write(LevelName, _config.GetName());
    }
}
