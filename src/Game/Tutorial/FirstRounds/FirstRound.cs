namespace Code.Tutorial;

/// <summary>
/// Greets the player in the first level of a way to play, and leads them to the first finds. The buttons come in afterwards. Who
/// leaves the level before is led again in the next one, but greeted only once.
/// </summary>
public abstract class FirstRound(
    ILevel level,
    IItemSelecter selecter,
    IWindowFactory windows,
    IWinObserver winObserver,
    ICameraMover mover,
    Camera camera,
    GameUI hud,
    ILifeEditor? lives,
    FirstRound.Steps steps
) : ILateInitializable, IPostPlay, IStartGame
{
    int _step;
    float _size;
    PopUp? _greeting;

    /// <summary>How far the player is, as it is saved.</summary>
    protected abstract int Step { get; set; }

    protected abstract Window Greeting { get; }

    protected abstract Window Praise { get; }

    bool IsPending => _step < steps.Led && !winObserver.IsCompleted;

    public void LateInitialize()
    {
        _step = Step;
        if (_step < steps.Led)
            hud.Withdraw();
    }

    /// <summary>The greeting waits behind the curtain, so that nothing else can be done before.</summary>
    public void PostPlay()
    {
        if (!IsPending || _step >= steps.Greeted)
            return;
        var window = windows.CreateWindow(Greeting, includeSafeArea: false);
        _greeting = window.Get<PopUp>();
        window
            .Get<TemplateContext>()!
            .Container.Resolve<IDialog>()
            .SetAcceptCallback(() =>
            {
                Step = steps.Greeted;
                Lead();
            });
    }

    public void StartGame()
    {
        if (_greeting != null)
            _greeting.Enter();
        else if (IsPending)
            Lead();
    }

    /// <summary>Leads the player to the first finds, and calls <see cref="Finish"/>.</summary>
    protected abstract void Lead(IPickableItem first);

    protected void LeadTo(IPickableItem item, Action then, string words) => selecter.Play(item, then, words);

    protected void Finish(IPickableItem found)
    {
        Step = steps.Complete;
        // The last find of a level has its own celebration, and its buttons stay deaf.
        if (winObserver.IsCompleted)
            return;
        hud.Setup();
        lives?.Start();
        mover.StepBack(camera, _size);
        windows.CreateWindow(Praise, includeSafeArea: false, level.GetInstance().GetCollection().Sprites[found.Type]);
    }

    void Lead()
    {
        _size = camera.OrthographicSize;
        if (level.GetHiddenItems().GetNearItem(camera.Transform.Position) is { } item)
            Lead(item);
        else
            hud.Setup();
    }

    /// <summary>The numbers that are saved.</summary>
    /// <param name="Greeted">For those who have read the greeting.</param>
    /// <param name="Led">From here on nobody is led, so all buttons must work, whatever else the save says.</param>
    /// <param name="Complete">For those who know everything.</param>
    public readonly record struct Steps(int Greeted, int Led, int Complete);
}
