namespace Code.Airplane;

/// <summary>Starts levels from the home screen.</summary>
public interface ILevelLoader
{
    /// <summary>Starts the level at a place of the journey, in its mode.</summary>
    void MainLevelLoad(int iter, Action? beforeLoad, Action? cancel);

    /// <summary>Starts any level.</summary>
    /// <param name="beforeLoad">Called when everything is there and the scene is about to change.</param>
    /// <param name="cancel">Called instead when the player does not want to wait for the download.</param>
    void Play(LevelRequest request, Action? beforeLoad = null, Action? cancel = null);
}
