using Code.Services.LateInitializeService;

namespace Code.Airplane;

/// <summary>Lets the harbour appear behind the tabs. It is drawn on other threads while the curtain is still closed.</summary>
public sealed class Background(Scenery harbour) : IAsyncInitializable
{
    /// <summary>Ends when it is there.</summary>
    public Task Ready { get; private set; } = Task.CompletedTask;

    public Task InitializeAsync(CancellationToken ct, IProgress<float>? progress) => Ready = harbour.Appear();
}
