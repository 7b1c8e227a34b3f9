namespace Code.Utility;

public static class CancellationExtensions
{
    /// <summary>Stops everything that was started with this source, then lets go of it.</summary>
    public static void CancelAndDispose(this CancellationTokenSource source)
    {
        source.Cancel();
        source.Dispose();
    }
}
