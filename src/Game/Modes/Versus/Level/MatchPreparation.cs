namespace Code.Core.Generation;

/// <summary>
/// Loads the level of a match while the player still waits for a rival. The level's own loader joins in; whoever goes elsewhere
/// ends it.
/// </summary>
public sealed class MatchPreparation(ISceneLoadObserver scenes, IAddressablesService content) : IInitializable, IDisposable
{
    readonly List<IDisposable> _loads = [];

    public void Initialize() => scenes.OnInitialLoad += OnLeave;

    public void Dispose()
    {
        scenes.OnInitialLoad -= OnLeave;
        End();
    }

    public void Begin(GenerateLevelData level)
    {
        End();
        foreach (var tile in level.TileReferences)
            _loads.Add(content.LoadAssetAsync<Template>(tile.Instance!, default));
        _loads.Add(content.LoadAssetAsync<LevelCollectionData>(level.ItemCollection!, default));
    }

    public void End()
    {
        foreach (var load in _loads)
            load.Dispose();
        _loads.Clear();
    }

    void OnLeave(SceneLoader.Name next)
    {
        if (next != SceneLoader.Name.PvP)
            End();
    }
}
