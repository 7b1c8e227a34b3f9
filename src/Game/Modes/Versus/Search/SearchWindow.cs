namespace Code.Core.PvP;

/// <summary>
/// Stands between the home screen and a match, and outlives the change from one to the other. Until the match begins to load, the
/// player can go back.
/// </summary>
public sealed class SearchWindow(
    IElementFactoryWithTracker elements,
    ISceneLoader scenes,
    ISceneLoadObserver loads,
    ILocalization texts,
    ISound sound,
    IMusic music,
    PvPCoreConfig match,
    Prefs prefs,
    SearchWindowFacade facade,
    SearchWindow.Settings settings,
    MusicStarter.Settings home,
    bool skipSearch
) : IWindow, IInitializable, IDisposable
{
    static readonly int FindShort = StateMachine.Hash("FindShort"),
        Find = StateMachine.Hash("Find"),
        Load = StateMachine.Hash("Load");

    readonly CancellationTokenSource _lifetime = new();

    public event Action? Close;

    public void Initialize()
    {
        facade.OnStartLoad += StartLoad;
        facade.OnFind += ShowFound;
        facade.CancelLoading.Clicked += Cancel;
        loads.OnInitialLoad += OnLoad;
        if (match.WithAI)
        {
            facade.Animator.SetTrigger(FindShort);
            texts.Write(facade.PrepareLabel, () => texts.Get(Path.Localization.AISearchPrepare) ?? "AI preparation");
            texts.Write(facade.SearchLabel, () => texts.Get(Path.Localization.AISearchDescription) ?? "Player behavior analysis");
            return;
        }
        SearchAsync(_lifetime.Token).Forget();
        music.SoftPlay(settings.SearchOpponent);
    }

    public void Dispose()
    {
        Close?.Invoke();
        _lifetime.CancelAndDispose();
        Unsubscribe();
    }

    async Task SearchAsync(CancellationToken ct)
    {
        float seconds = skipSearch ? 0 : Chance.Range(facade.MinSearch, facade.MaxSearch);
        await Step.RealDelay((int)(seconds * 1000), ct);
        facade.Animator.SetTrigger(Find);
        sound.Play(settings.FindOpponent);
    }

    void ShowFound()
    {
        if (!match.WithAI)
            facade.Found.Drop(texts.GetLocalizedString(Path.Localization.PvPSearchFound) ?? "Opponent found!");
    }

    void StartLoad()
    {
        facade.CancelLoading.Clicked -= Cancel;
        // All tweens end with the home screen, and long words may still be dropping in.
        foreach (var letter in facade.Found.Transform.Children)
            Tween.CompleteAll(letter);
        // Whoever hears of it counts in the same record what the level uses up.
        var progress = prefs.GetPvPProgress();
        progress.Loop++;
        var request = new VersusRequest(match.GetLevelData());
        match.MakeLevelDirty(progress);
        prefs.SetPvPProgress(progress);
        LoadAsync(request).Forget();
    }

    async Task LoadAsync(VersusRequest request)
    {
        try
        {
            await scenes.SilenceLoad(request with { Search = facade }, null);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Error($"The match could not follow on the search: {error}");
            // Behind the curtain it either works without the flight, or the player comes home and is asked whether to try again.
            music.SoftPlay(home.BackgroundSound);
            await scenes.Load(request);
            Remove();
            return;
        }
        facade.OnComplete += Complete;
        facade.Animator.SetTrigger(Load);
    }

    void Complete()
    {
        music.SoftPlay(settings.PvPGameLoop);
        Remove();
    }

    void Cancel()
    {
        SecondTap.Catch();
        Unsubscribe();
        music.SoftPlay(home.BackgroundSound);
        Remove();
    }

    void Remove()
    {
        facade.OnComplete -= Complete;
        if (facade.Exists())
            elements.ReleaseAsset(facade.Object);
    }

    void Unsubscribe()
    {
        facade.OnStartLoad -= StartLoad;
        facade.OnFind -= ShowFound;
        facade.CancelLoading.Clicked -= Cancel;
        loads.OnInitialLoad -= OnLoad;
    }

    /// <summary>A link may lead elsewhere meanwhile. Nothing would take the search away from there.</summary>
    void OnLoad(SceneLoader.Name next)
    {
        if (next != SceneLoader.Name.PvP)
            Cancel();
    }

    public sealed class Settings
    {
        public ContentReference FindOpponent = new("sounds/opponent_found"),
            SearchOpponent = new("music/search"),
            PvPGameLoop = new("music/match");
    }
}
