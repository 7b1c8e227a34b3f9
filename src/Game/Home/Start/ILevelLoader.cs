using Code.Data;
using Code.Services.SceneLoadService;

namespace Code.Airplane;

/// <summary>Starts levels from the home screen.</summary>
public interface ILevelLoader
{
    /// <summary>Starts the level at a place of the journey, in its mode.</summary>
    /// <param name="beforeLoad">Called when everything is there and the scene is about to change.</param>
    /// <param name="cancel">Called instead when the player does not want to wait for the download.</param>
    void MainLevelLoad(int iter, Action? beforeLoad, Action? cancel);

    /// <summary>The same in a scene that the caller chooses.</summary>
    void LoadLevel(int iter, SceneLoader.Name scene, Action? beforeLoad);

    /// <summary>Plays another level in the place of the order's own one.</summary>
    void LoadLevel(int iter, LevelDescriptor level, SceneLoader.Name scene, Action? beforeLoad);

    /// <summary>Plays a level that has nothing to do with where the player is on the journey.</summary>
    void LoadLevel(LevelDescriptor level, SceneLoader.Name scene, Action? beforeLoad);
}
