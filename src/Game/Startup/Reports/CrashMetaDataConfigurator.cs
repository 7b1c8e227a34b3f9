namespace Code.Analytic;

/// <summary>
/// Writes what a developer has to know first about a log: whose it is, which is nobody's business, and which configuration held.
/// </summary>
public sealed class CrashMetaDataConfigurator : IInitializable
{
    public void Initialize()
    {
        try
        {
            var config = PelloqManager.Instance.Config;
            Log.Info("IDFA: ");
            Log.Info($"Config: {config.Version}{(config.Segment == 0 ? "" : $".{config.Segment}")}");
        }
        catch (Exception error)
        {
            PelloqManager.Instance.Tracking.Track(Path.Analytic.Crash.Event, Path.Analytic.Crash.CrashMetaConfiguration, error);
        }
    }
}
