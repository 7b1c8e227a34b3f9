namespace Code.Core.PvP;

/// <summary>Holds the player back until the race begins.</summary>
public sealed class PvPGame(IPickObserverUser picks, IPvPGameStart start) : IInitializable, ILatePlay, IDisposable
{
    bool _isActive,
        _isHeld;

    public void Initialize() => start.GameStart += Begin;

    public void LatePlay()
    {
        if (_isActive)
            return;
        _isHeld = true;
        picks.Stop();
    }

    public void Dispose() => start.GameStart -= Begin;

    /// <summary>It may come before anybody was held back.</summary>
    void Begin()
    {
        _isActive = true;
        if (_isHeld)
            picks.Play();
        _isHeld = false;
    }
}
