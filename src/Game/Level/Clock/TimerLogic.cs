namespace Code.Core.Timer;

/// <summary>
/// A level against the clock: each miss costs seconds. When there are none left a clip buys new ones, or the level is left and
/// begins anew. Who leaves before finds the clock as it was.
/// </summary>
public sealed class TimerLogic(
    TimerFacade facade,
    ILevelPack levelPack,
    ICoreObserver coreObserver,
    IProgress progress,
    IWindowFactory factory,
    ISceneLoader loader,
    IWinObserver winObserver,
    ITimer timer,
    ISceneLoadObserver sceneLoadObserver,
    PlaceRequest request,
    TimerLogic.Settings settings
) : IInitializable, IDisposable, IStartGame, ITickable, ILifeEditor
{
    bool _isOpen,
        _isPaused,
        _isObserving;

    ProgressData Record => progress.GetData(request.Level.ID);

    public void Initialize()
    {
        _isOpen = true;
        facade.Object.IsActive = true;
        double saved = Record.EndTime;
        timer.AddTime(saved > 0 ? saved : levelPack.GetPack(request.Iter).Timer);
        timer.ChangeFocus(false);
        Tick();
        timer.WakeUp += CreateNoTimeDialog;
        winObserver.Win += OnWin;
        progress.BeforeSave += UpdateTimerSave;
        sceneLoadObserver.OnInitialLoad += OnSceneLeft;
    }

    public void StartGame()
    {
        if (!_isPaused)
            Observe();
    }

    public void Start()
    {
        if (!_isPaused)
            return;
        _isPaused = false;
        Observe();
    }

    public void Stop()
    {
        if (_isPaused)
            return;
        _isPaused = true;
        timer.ChangeFocus(false);
        Ignore();
    }

    public void Tick()
    {
        facade.UpdateTimer(timer.GetTotalSeconds());
        facade.ClockActive(timer.IsActive());
    }

    public void Dispose()
    {
        Stop();
        End();
    }

    /// <summary>Never twice, and never after the win: whoever holds the rule may let it go at any time.</summary>
    void Observe()
    {
        if (!_isOpen || _isObserving)
            return;
        _isObserving = true;
        timer.ChangeFocus(true);
        coreObserver.MissClick += OnMissClick;
    }

    void Ignore()
    {
        _isObserving = false;
        coreObserver.MissClick -= OnMissClick;
    }

    void End()
    {
        _isOpen = false;
        Ignore();
        timer.WakeUp -= CreateNoTimeDialog;
        winObserver.Win -= OnWin;
        progress.BeforeSave -= UpdateTimerSave;
        sceneLoadObserver.OnInitialLoad -= OnSceneLeft;
    }

    void OnMissClick(Vector3 position)
    {
        timer.RemoveTime(settings.Removed);
        Tick();
        facade.Hit();
    }

    void OnWin()
    {
        End();
        timer.ChangeFocus(false);
        Record.EndTime = 0;
        progress.SaveProgress();
    }

    void CreateNoTimeDialog()
    {
        var dialog = factory.CreateWindow<IDialog>(Window.NoTimeCore, includeSafeArea: false);
        dialog.SetAcceptCallback(() => timer.AddTime(settings.Added));
        dialog.SetDenyCallback(ClearGame);
    }

    /// <summary>The level begins anew at the next visit; what is emptied here is saved when its scene goes.</summary>
    void ClearGame()
    {
        Record.FindItem.Clear();
        Record.EndTime = 0;
        loader.LoadMenu().Forget();
    }

    void OnSceneLeft(SceneLoader.Name next) => UpdateTimerSave();

    void UpdateTimerSave() => Record.EndTime = timer.GetTotalSeconds();

    /// <param name="Added">Seconds for a clip.</param>
    /// <param name="Removed">Seconds for a miss.</param>
    public sealed record Settings(int Added, int Removed);
}
