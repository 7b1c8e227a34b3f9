namespace Code.Core.PvP;

/// <inheritdoc cref="IPlayerTracker"/>
public sealed class PlayerTracker(IPickObserver picks) : IPlayerTracker, IInitializable, IDisposable
{
    int _playerScore;

    public event Action<int>? UpdateScore;

    public void Initialize() => picks.Pick += OnPick;

    public void Dispose() => picks.Pick -= OnPick;

    public int GetScore() => _playerScore;

    void OnPick(IPickableItem item) => UpdateScore?.Invoke(++_playerScore);
}
