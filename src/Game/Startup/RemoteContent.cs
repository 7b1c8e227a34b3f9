using Code.Data;
using Mirvane.Foundation;

namespace Code.Bootstrap;

/// <summary>Where new places come from.</summary>
public static class RemoteContent
{
    /// <summary>Absent or empty if nothing is to be fetched.</summary>
    public static string? CdnUrl =>
        AppHost.RemoteConfig.TryGetValue($"{Path.RemoteConfig.Keys.ContentData}/Url", out string? address) ? address : null;
}
