namespace Code.Services.SceneLoadService;

/// <summary>Goes from one scene to the next.</summary>
public interface ISceneLoader
{
    /// <summary>Shows the home screen without the curtain, and ends when it is ready.</summary>
    Task SilenceLoadMenu(IProgress<float>? progress);

    /// <summary>The same with a level.</summary>
    Task SilenceLoad(LevelRequest request, IProgress<float>? progress);

    /// <summary>Shows the home screen, behind the curtain.</summary>
    Task LoadMenu();

    /// <summary>Starts a level, behind the curtain.</summary>
    Task Load(LevelRequest request);
}
