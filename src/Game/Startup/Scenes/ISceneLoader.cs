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

    /// <summary>Starts the level at this place of the journey, behind the curtain.</summary>
    Task LoadLevel(int iter);

    /// <summary>Starts a level of an event, which stands outside the journey, behind the curtain.</summary>
    Task LoadEvent(LevelDescriptor descriptor);

    /// <summary>Starts a level behind the curtain, in the scene of this name.</summary>
    Task LoadLevel(LevelDescriptor descriptor, SceneLoader.Name name);
}
