namespace Code.Services.SceneLoadService;

/// <summary>Says when the game goes to another scene.</summary>
public interface ISceneLoadObserver
{
    /// <summary>Raised when a load begins.</summary>
    event Action<SceneLoader.Name> OnInitialLoad;

    /// <summary>Raised when the new scene is there.</summary>
    event Action<SceneLoader.Name> OnLoad;
}
