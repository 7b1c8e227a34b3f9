using Code.Services.LateInitializeService;

namespace Code.Airplane;

/// <summary>Lets the harbour appear behind the tabs. It is drawn on other threads while the curtain is still closed.</summary>
public sealed class Background(Scenery harbour) : IAsyncInitializable
{
    /// <summary>Ends when it is there.</summary>
    public Task Ready { get; private set; } = Task.CompletedTask;

    public Task InitializeAsync(CancellationToken ct, IProgress<float>? progress) => Ready = AppearAsync();

    /// <summary>Home is home without a view, too.</summary>
    async Task AppearAsync()
    {
        try
        {
            await harbour.Appear();
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Unhandled(error);
        }
    }
}
