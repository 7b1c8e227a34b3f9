namespace Code.Services.SceneLoadService;

public interface IScene
{
    /// <summary>The scene that was loaded last, or null before the first one.</summary>
    SceneLoader.Name? Active { get; }

    /// <summary>The level that is played, or that is on its way since the load began.</summary>
    LevelRequest? Request { get; }
}
