namespace Code.Core.PvP;

/// <summary>
/// Somebody asks for a duel. Whoever accepts meets exactly them; if nothing comes of it, the player can still accept or decline.
/// </summary>
public sealed class GameRequestWindow(IPvPOpponent opponent, IPvPLevelLoader loader, GameRequestFacade facade)
    : IInitializable,
        IDisposable
{
    readonly CancellationTokenSource _lifetime = new();

    public void Initialize()
    {
        Subscribe();
        WaitAsync(_lifetime.Token).Forget();
    }

    public void Dispose()
    {
        Unsubscribe();
        loader.Cancel -= OnCancel;
        _lifetime.CancelAndDispose();
    }

    void Subscribe()
    {
        facade.Agree.Clicked += OnAgree;
        facade.Close.Clicked += OnClose;
    }

    void Unsubscribe()
    {
        facade.Agree.Clicked -= OnAgree;
        facade.Close.Clicked -= OnClose;
    }

    /// <summary>Without anybody who asks there is no question.</summary>
    async Task WaitAsync(CancellationToken ct)
    {
        try
        {
            await opponent.GetData(ct);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Error($"Nobody asks for a duel: {error}");
            OnClose();
        }
    }

    void OnAgree()
    {
        Unsubscribe();
        StartAsync(_lifetime.Token).Forget();
    }

    async Task StartAsync(CancellationToken ct)
    {
        var profile = await opponent.GetData(ct);
        loader.Cancel += OnCancel;
        loader.StartLevel(profile, skipSearch: true, withAI: false, onBeforeLoad: null);
    }

    void OnCancel()
    {
        loader.Cancel -= OnCancel;
        Subscribe();
    }

    void OnClose()
    {
        Unsubscribe();
        facade.PopUp.Close();
    }
}
