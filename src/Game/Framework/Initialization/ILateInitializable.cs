namespace Code.Services.LateInitializeService;

/// <summary>Called when every <see cref="IAsyncInitializable"/> of its scene is ready, one after the other.</summary>
public interface ILateInitializable
{
    void LateInitialize();
}
