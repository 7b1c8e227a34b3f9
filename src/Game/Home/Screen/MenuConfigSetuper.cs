namespace Code.Airplane;

/// <summary>Remembers for the whole run whether the player had passed the first level when the game started.</summary>
public sealed class MenuConfigSetuper(IProgress progress, MetaConfig config) : IInitializable
{
    public void Initialize() => config.SetIsCompleteFirstLevelOnStart(progress.GetIter() != 0);
}
