namespace Code.Services.LateInitializeService;

/// <summary>
/// Leads a context through its start: asynchronous initializers all at once, then late ones, then the completed load.
/// </summary>
public sealed class Initializer(
    [Own] IReadOnlyList<IAsyncInitializable> asyncInitializables,
    [Own] IReadOnlyList<ILateInitializable> lateInitializables,
    [Own] IReadOnlyList<ISceneLoadCompleted> sceneLoads
) : IInitializable, IDisposable
{
    CancellationTokenSource? _lifetimeCts = new();

    /// <summary>Raised when all three phases have finished.</summary>
    public event Action? Complete;

    /// <summary>Raised instead of <see cref="Complete"/> when something failed or the context has ended before.</summary>
    public event Action<Exception>? Failed;

    public void Initialize() => RunAsync(_lifetimeCts!.Token).Forget();

    public void Dispose()
    {
        _lifetimeCts?.CancelAndDispose();
        _lifetimeCts = null;
    }

    async Task RunAsync(CancellationToken ct)
    {
        try
        {
            await Step.All([.. asyncInitializables.Select(one => one.InitializeAsync(ct, null))]);
            ct.ThrowIfCancellationRequested();
            foreach (var one in lateInitializables)
                one.LateInitialize();
            foreach (var one in sceneLoads)
                one.CompleteLoadScene();
        }
        catch (Exception error)
        {
            Failed?.Invoke(error);
            throw;
        }
        Complete?.Invoke();
    }
}
