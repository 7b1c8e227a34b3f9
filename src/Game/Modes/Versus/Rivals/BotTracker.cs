namespace Code.Core.PvP;

/// <summary>
/// Counts what the rival has found: one thing each time its countdown wakes it. Without a connection nobody hears of it; when it
/// comes back, everybody hears of all at once.
/// </summary>
public sealed class BotTracker(IPvPConnection connection, IBotTimer timer)
    : IBotTracker,
        IBotTrackerEditor,
        IInitializable,
        IDisposable
{
    int _score;

    public event Action<int>? UpdateScore;

    public void Initialize()
    {
        timer.WakeUp += OnWakeUp;
        connection.ConnectionRecovered += Tell;
    }

    public void Dispose()
    {
        timer.WakeUp -= OnWakeUp;
        connection.ConnectionRecovered -= Tell;
    }

    public int GetScore() => _score;

    public void IncreaseScore(int amount)
    {
        _score += amount;
        connection.UpdateConnection();
        if (connection.HasConnection)
            Tell();
    }

    void OnWakeUp() => IncreaseScore(1);

    void Tell() => UpdateScore?.Invoke(_score);
}
