namespace Code.Utility;

/// <summary>Reports with each start which build of the game it is.</summary>
public sealed class BuildVersionTracker : IInitializable
{
    public void Initialize() =>
        PelloqManager.Instance.Tracking.Track("Build Version", $"{Computer.Version}.{Computer.VersionCode}");
}
