namespace Code.Services.LateInitializeService;

/// <summary>Prepares itself over several frames, together with all others of its scene: loads content, places items.</summary>
public interface IAsyncInitializable
{
    Task InitializeAsync(CancellationToken ct, IProgress<float>? progress);
}
