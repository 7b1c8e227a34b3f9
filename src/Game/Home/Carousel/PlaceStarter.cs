namespace Code.Airplane;

/// <summary>
/// Starts a place of the journey, or says why it is locked. Where there are several ways to play a finished place, it asks for
/// one.
/// </summary>
/// <param name="usual">How a place is played that the order wants in no certain mode, if the layout decides that.</param>
public sealed class PlaceStarter(
    IWindowFactory windows,
    ICompleteReader reader,
    ILevelLoader loader,
    ILevelMode levelMode,
    CoreConfig order,
    AdditionalModes modes,
    GameMode? usual
)
{
    bool _isStarting;

    /// <summary>One tap starts one level. Who gives up its download can start it again.</summary>
    public void Open(int iter, bool isLocked)
    {
        if (isLocked)
            windows.CreateWindow(Window.ProgressLockPopup, false);
        else if (reader.IsCompleted(iter) && modes.AreOpen)
            windows.CreateWindow(Window.ModeChoose, includeSafeArea: true, iter);
        else if (!_isStarting)
        {
            _isStarting = true;
            if (usual != null && levelMode.Get(order.GetLevel(iter).ID) == Mode.Default)
                loader.Play(order.At(iter, usual), null, () => _isStarting = false);
            else
                loader.MainLevelLoad(iter, null, () => _isStarting = false);
        }
    }
}
