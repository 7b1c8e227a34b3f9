namespace Code.Core.Life;

/// <summary>
/// Each miss costs a life. Without lives a clip buys new ones, or the level is left and begins anew. Beginners get endless lives
/// instead.
/// </summary>
public sealed class LifeLogic(
    LifeFacade facade,
    ICoreObserver coreObserver,
    IProgress progress,
    IWindowFactory factory,
    ISceneLoader loader,
    IWinObserver winObserver,
    IGameConfig config,
    LifeLogic.Settings settings
) : IInitializable, IDisposable, ILifeEditor
{
    /// <summary>A miss takes one of these as well; nobody lives to see the end of them.</summary>
    const int Endless = int.MaxValue;

    int _count;
    bool _isActive,
        _isActiveInner,
        _isAsking;

    ProgressData Record => progress.GetData(config.GetId());

    public void Initialize()
    {
        _isActiveInner = true;
        facade.Object.IsActive = true;
        SetCount(Record.Life > 0 ? Record.Life : settings.Count);
        winObserver.Win += End;
        Start();
    }

    public void Start()
    {
        if (_isActive || !_isActiveInner)
            return;
        _isActive = true;
        coreObserver.MissClick += OnMissClick;
    }

    public void Stop()
    {
        _isActive = false;
        coreObserver.MissClick -= OnMissClick;
    }

    public void Dispose() => End();

    void End()
    {
        _isActiveInner = false;
        winObserver.Win -= End;
        coreObserver.MissClick -= OnMissClick;
    }

    void OnMissClick(Vector3 position)
    {
        SetCount(_count - 1);
        facade.Hit();
        // Two fingers can miss at once.
        if (_count <= 0 && !_isAsking)
            CreateNoLifeDialog();
    }

    void SetCount(int count)
    {
        _count = count;
        Record.Life = count;
        progress.SaveProgress();
        facade.UpdateLabel(count);
    }

    void CreateNoLifeDialog()
    {
        bool isFree = progress.GetIter() < settings.FreeTrips;
        var dialog = factory.CreateWindow<IDialog>(
            isFree ? Window.NoLifeOnFirstLevelCore : Window.NoLifeCore,
            includeSafeArea: false
        );
        _isAsking = true;
        if (isFree)
            dialog.SetDenyCallback(() => Continue(Endless));
        else
        {
            dialog.SetAcceptCallback(() => Continue(settings.Added));
            dialog.SetDenyCallback(ClearGame);
        }
    }

    void Continue(int count)
    {
        _isAsking = false;
        SetCount(count);
    }

    /// <summary>The level begins anew at the next visit; the emptied list is saved when its scene goes.</summary>
    void ClearGame()
    {
        Record.FindItem.Clear();
        loader.LoadMenu().Forget();
    }

    /// <param name="Count">At the start of a level.</param>
    /// <param name="Added">For a clip.</param>
    /// <param name="FreeTrips">How many levels are a beginner's.</param>
    public sealed record Settings(int Count, int Added, int FreeTrips);
}
