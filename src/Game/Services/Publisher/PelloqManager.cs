namespace Mirvane.PelloqSDK;

/// <summary>
/// Stands in for the publisher's services. What they would do on servers happens here, inside the program: the configuration and
/// the texts ship with the game, ads are clips of its own, and statistics are lines of the log.
/// </summary>
public sealed class PelloqManager
{
    static readonly PerApp<PelloqManager> Running = new(() => new());

    PelloqManager() { }

    public static PelloqManager Instance => Running.Value;

    /// <summary>There is nothing to wait for. Tests make it wait.</summary>
    public bool IsInitialized { get; set; } = true;

    /// <summary>From 0 to 1.</summary>
    public float InitializationProgress { get; set; } = 1;

    public PelloqConfig Config { get; } = new();
    public PelloqTexts Texts { get; } = new();
    public PelloqAds Ads { get; } = new();
    public PelloqTracking Tracking { get; } = new();
    public PelloqPages Pages => field ??= new(Texts);

    /// <summary>Told once the first scene is there.</summary>
    public void ApplicationLoaded() => Tracking.Track("application_loaded");

    /// <summary>Raised when the player is to be asked for a rating.</summary>
    public event Action? ReviewRequested;

    public void RequestReview()
    {
        Tracking.Track("review_requested");
        ReviewRequested?.Invoke();
    }
}
