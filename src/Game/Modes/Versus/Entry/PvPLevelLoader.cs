using Code.Main.RemoteContent;

namespace Code.Core.PvP;

/// <inheritdoc cref="IPvPLevelLoader"/>
/// <remarks>However it ends, the player either comes into the match, or is told why not and can try again.</remarks>
public sealed class PvPLevelLoader(
    IRewarded rewarded,
    IContentDownloader downloader,
    IGenerateLevelAssetProvider levels,
    IPvPProfileProvider profiles,
    IElementFactoryWithTracker elements,
    IWindowFactory windows,
    IConnectivityService connectivity,
    PvPCoreConfig match,
    MatchPreparation preparation,
    ISceneLoadObserver loads,
    Prefs prefs,
    [Id(Path.BindingID.WorldRoot)] SceneObject worldRoot,
    Container container,
    string price
) : IPvPLevelLoader, IInitializable, IDisposable
{
    readonly CancellationTokenSource _lifetime = new();
    IWindow? _search;
    bool _isStarting;

    public event Action? Cancel;

    public void Initialize() => loads.OnInitialLoad += GiveUp;

    public void StartLevel(ProfileData? opponent, bool skipSearch, bool withAI, Action? onBeforeLoad)
    {
        if (_isStarting)
            return;
        _isStarting = true;
        StartAsync(opponent, skipSearch, withAI, onBeforeLoad, _lifetime.Token).Forget();
    }

    public void Dispose()
    {
        loads.OnInitialLoad -= GiveUp;
        _search?.Close -= End;
        _lifetime.CancelAndDispose();
    }

    /// <summary>A search that only opened now would lie over the other scene for ever.</summary>
    void GiveUp(SceneLoader.Name next)
    {
        if (next != SceneLoader.Name.PvP)
            _lifetime.Cancel();
    }

    async Task StartAsync(ProfileData? opponent, bool skipSearch, bool withAI, Action? onBeforeLoad, CancellationToken ct)
    {
        try
        {
            if (await MayEnterAsync(withAI, TryAgain) && await ChooseAsync(opponent, withAI, ct))
            {
                onBeforeLoad?.Invoke();
                preparation.Begin(match.GetLevelData());
                await SearchWindowTemplate.PrepareAsync();
                _search = await elements.InstantiateAsync<IWindow>(
                    container,
                    new(SearchWindowTemplate.Template.Key),
                    worldRoot.Transform,
                    isWindow: true,
                    ct,
                    skipSearch
                );
                _search.Close += End;
                return;
            }
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Error($"The match cannot be played: {error}");
            windows.CreateWindow<IDialog>(Window.SomethingWrongDialog, includeSafeArea: false).SetAcceptCallback(TryAgain);
        }
        if (!ct.IsCancellationRequested)
            End();

        void TryAgain() => StartLevel(opponent, skipSearch, withAI, onBeforeLoad);
    }

    /// <summary>Whether the rival can be reached and the price is paid. The player hears what is missing.</summary>
    async Task<bool> MayEnterAsync(bool withAI, Action tryAgain)
    {
        if (!withAI && !connectivity.IsAnyInternetAvailable())
        {
            windows.CreateWindow<IDialog>(Window.NoInternetDialog, includeSafeArea: false).SetAcceptCallback(tryAgain);
            return false;
        }
        if (price == Path.RemoteConfig.PvPEnterPrice.Free)
            return true;
        if (price != Path.RemoteConfig.PvPEnterPrice.Reward)
            throw new InvalidOperationException($"The configuration knows no price '{price}' for a match.");
        var result = await rewarded.ShowRewardedAsync(Path.Ads.Placements.Rewarded.PvPEnter);
        if (result != RewardedResult.Successful)
            windows.Explain(result, tryAgain);
        return result == RewardedResult.Successful;
    }

    /// <summary>Settles who plays where, and gets all that the level needs. False if the player gives that up.</summary>
    async Task<bool> ChooseAsync(ProfileData? opponent, bool withAI, CancellationToken ct)
    {
        var player = await profiles.GetPlayerData(ct);
        opponent ??= await profiles.GetOpponentData(ct);
        var level = levels.GetLevelData(0);
        match.SetLevelData(level, player, opponent, withAI);
        Report(level);
        var isThere = new TaskCompletionSource<bool>();
        downloader.DownloadContentInteractively(
            new VersusRequest(level).GetContent(default),
            windows,
            () => isThere.TrySetResult(true),
            () => isThere.TrySetResult(false)
        );
        return await isThere.Task;
    }

    /// <summary>Says what the player wants to play, also if they give up before it is there.</summary>
    void Report(GenerateLevelData level) =>
        PelloqManager.Instance.Tracking.Track(
            Path.Analytic.Event.PlayIntent,
            Json.Write(
                new Dictionary<string, object>
                {
                    [Path.Analytic.Parameter.Level] = level.Seed,
                    [Path.Analytic.Parameter.LevelNumber] = prefs.GetPvPProgress().Loop,
                    [Path.Analytic.Parameter.Game] = Path.Analytic.Value.GameType.Generate,
                }
            )
        );

    /// <summary>There is no match this time.</summary>
    void End()
    {
        _search?.Close -= End;
        _search = null;
        _isStarting = false;
        preparation.End();
        Cancel?.Invoke();
    }
}
