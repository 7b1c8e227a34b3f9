namespace Code.Logic;

/// <summary>
/// Begins to load a level when the curtain begins to close, so that the level is there before the stage is free for it.
/// </summary>
public sealed class LevelPreparation(ISceneLoadObserver scenes, IScene coming, IAddressablesService content)
    : IInitializable,
        IDisposable
{
    IAssetLoadOperation<Template>? _level;

    public void Initialize() => scenes.OnInitialLoad += Prepare;

    public void Dispose()
    {
        scenes.OnInitialLoad -= Prepare;
        _level?.Dispose();
    }

    /// <summary>The level's own loader joins this load; from then on it keeps the level as long as it is shown.</summary>
    void Prepare(SceneLoader.Name _)
    {
        _level?.Dispose();
        _level = coming.Request?.Picture is { } level ? content.LoadAssetAsync<Template>(level, default) : null;
    }
}
