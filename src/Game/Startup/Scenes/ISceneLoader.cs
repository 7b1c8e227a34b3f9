using Code.Data;

namespace Code.Services.SceneLoadService;

/// <summary>Goes from one scene to the next.</summary>
public interface ISceneLoader
{
    /// <summary>Shows the home screen without the curtain, and ends when it is ready.</summary>
    Task SilenceLoadMenu(IProgress<float>? progress);

    /// <summary>The same with a level, in the scene of this name.</summary>
    Task SilenceLoadLevel(LevelDescriptor descriptor, SceneLoader.Name name, IProgress<float>? progress);

    /// <summary>Shows the home screen, behind the curtain.</summary>
    Task LoadMenu();

    /// <summary>Starts a level behind the curtain, in the scene of this name.</summary>
    Task LoadLevel(LevelDescriptor descriptor, SceneLoader.Name name);
}
