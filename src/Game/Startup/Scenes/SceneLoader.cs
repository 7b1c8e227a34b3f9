namespace Code.Services.SceneLoadService;

/// <summary>
/// Takes down one scene and puts up the next, behind the curtain or silently. The new scene opens the curtain itself when it is
/// ready. If it cannot be shown, the player comes back to the home screen.
/// </summary>
public sealed partial class SceneLoader(
    LoaderCurtainAnimator levelCurtain,
    IAddressablesService addressables,
    ContextParentsSetuper contextParentsSetuper,
    IGlobalWindowFactory windows,
    Container container
) : ISceneLoader, ISceneLoadObserver, IScene, IInitializable, IDisposable
{
    /// <summary>How much of a silent load is done when the scene is there but not yet initialized.</summary>
    const float Loaded = .95f;

    readonly CancellationTokenSource _lifetimeCts = new();
    ISceneLoadOperation? _loadOp;
    int _requests;

    public event Action<Name>? OnInitialLoad,
        OnLoad;

    public Name? Active { get; private set; }

    public LevelRequest? Request { get; private set; }

    /// <summary>The curtain was made before there were any texts.</summary>
    public void Initialize() => container.InjectTree(levelCurtain.Object);

    public Task SilenceLoadMenu(IProgress<float>? progress) => LoadSilentlyAsync(Name.Airplane, Name.Meta, null, progress);

    public Task SilenceLoad(LevelRequest request, IProgress<float>? progress) =>
        LoadSilentlyAsync(request.Mode.Scene, request.Mode.Scene, request, progress);

    public Task LoadMenu() => LoadBehindCurtainAsync(Name.Airplane, Name.Meta, null);

    public Task Load(LevelRequest request) => LoadBehindCurtainAsync(request.Mode.Scene, request.Mode.Scene, request);

    public void Dispose()
    {
        _lifetimeCts.CancelAndDispose();
        _loadOp?.Dispose();
    }

    /// <summary>Ends when the new scene is ready to be played.</summary>
    async Task LoadSilentlyAsync(Name scene, Name alias, LevelRequest? request, IProgress<float>? progress)
    {
        var ct = _lifetimeCts.Token;
        var ready = new TaskCompletionSource();
        using var registration = ct.Register(() => ready.TrySetCanceled(ct));
        Request = request;
        OnInitialLoad?.Invoke(alias);
        progress?.Report(0);
        await LoadAsync(scene, request, Watch, new Slice(progress), ct);
        Arrive(alias);
        await ready.Task;
        progress?.Report(1);

        void Watch(Initializer initializer)
        {
            initializer.Complete += () => ready.TrySetResult();
            initializer.Failed += error => ready.TrySetException(error);
        }
    }

    /// <param name="ready">Called when the new scene can be used.</param>
    async Task LoadBehindCurtainAsync(Name scene, Name alias, LevelRequest? request, Action? ready = null)
    {
        var ct = _lifetimeCts.Token;
        Request = request;
        OnInitialLoad?.Invoke(alias);
        // The curtain may have to be drawn first. Until it closes, the player can ask once more, or for something else.
        SecondTap.Catch();
        int number = ++_requests;
        if (!await CloseCurtainAsync(number, ct))
            return;
        try
        {
            await LoadAsync(scene, request, Watch, null, ct);
        }
        catch (Exception error)
        {
            await RecoverAsync(number, scene, request, error);
            return;
        }
        Arrive(alias);

        void Watch(Initializer initializer)
        {
            initializer.Complete += ready;
            initializer.Failed += error => RecoverAsync(number, scene, request, error).Forget();
        }
    }

    /// <param name="watch">Gets what leads the new scene through its start, before it does.</param>
    async Task LoadAsync(
        Name scene,
        LevelRequest? request,
        Action<Initializer> watch,
        IProgress<float>? progress,
        CancellationToken ct
    )
    {
        var app = App.Current;
        app.Motion.Tweens.KillAll();
        app.World.Scenes.UnloadAll();
        contextParentsSetuper.PrepareSceneContext(request == null ? null : Own(request));
        app.Composition.SceneInstalled += Watch;
        ISceneLoadOperation operation;
        try
        {
            var previous = _loadOp;
            operation = _loadOp = addressables.LoadSceneAsync(scene.ToString(), ct);
            await operation.WaitForCompletionAsync(ct, progress);
            previous?.Dispose();
        }
        finally
        {
            app.Composition.SceneInstalled -= Watch;
        }
        ct.ThrowIfCancellationRequested();
        if (operation.Result?.FindFirstObjectInRoots<SceneContext>()?.Error is { } error)
            throw new InvalidOperationException($"The scene '{scene}' could not be composed.", error);
        app.Tidy().Forget();

        void Watch(Container container) => watch(container.Resolve<Initializer>());
    }

    /// <summary>What only the new scene may see. Its installers ask for it already.</summary>
    static Container Own(LevelRequest request)
    {
        var own = new Container();
        own.Bind(typeof(LevelRequest), request.GetType()).FromInstance(request);
        return own;
    }

    void Arrive(Name alias)
    {
        Active = alias;
        OnLoad?.Invoke(alias);
    }

    /// <summary>Whoever asks for something else has the curtain from then on, and may have opened it again already.</summary>
    /// <returns>Whether it is closed, and this is still the last request.</returns>
    async Task<bool> CloseCurtainAsync(int number, CancellationToken ct)
    {
        await Step.All([.. levelCurtain.Object.GetAllBelow<Scenery>().Select(static part => part.Prepare())]);
        if (number == _requests)
            levelCurtain.ResetAllTriggers();
        for (; number == _requests && levelCurtain.State != LoaderCurtainAnimator.AnimatorState.Idle; await Step.NextFrame(ct))
            // The scene that is to go may have become ready just now, and open the curtain once more.
            if (levelCurtain.State != LoaderCurtainAnimator.AnimatorState.Show)
                levelCurtain.PlayShow();
        return number == _requests;
    }

    /// <summary>Nobody may be left behind a closed curtain: shows the home screen, or asks if even that fails.</summary>
    async Task RecoverAsync(int number, Name scene, LevelRequest? request, Exception error)
    {
        // A scene that is left before it was ready ends like this. Whatever it was, the player wants another one by now.
        if (error is OperationCanceledException || number != _requests)
            return;
        Log.Error($"The scene '{scene}' cannot be shown: {error}");
        if (request != null)
        {
            await LeadHomeAsync(request);
            return;
        }
        levelCurtain.PlayHide();
        // The windows' own container is older than the texts.
        windows
            .CreateWindow(WindowTemplates.SceneLoadFailed, container, includeSafeArea: false)
            .Get<TemplateContext>()!
            .Container.Resolve<IDialog>()
            .SetAcceptCallback(() => LoadMenu().Forget());
    }

    /// <summary>
    /// Says there what has happened, and tries once more if the player wants to. If home fails as well, only that is asked.
    /// </summary>
    Task LeadHomeAsync(LevelRequest request) =>
        LoadBehindCurtainAsync(
            Name.Airplane,
            Name.Meta,
            null,
            ready: () =>
                windows
                    .CreateWindow<IDialog>(Window.SomethingWrongDialog, container)
                    .SetAcceptCallback(() => Load(request).Forget())
        );

    /// <summary>Passes on the progress of the content as part of the whole load.</summary>
    sealed class Slice(IProgress<float>? whole) : IProgress<float>
    {
        public void Report(float value) => whole?.ReportLerped(0, Loaded, value);
    }
}
