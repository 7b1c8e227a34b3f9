using System.Globalization;

namespace Code.Bootstrap;

/// <summary>What the configuration says of content that is newer than the program.</summary>
public static class RemoteContent
{
    /// <summary>Where it comes from. Absent or empty if nothing is to be fetched.</summary>
    public static string? CdnUrl => Read("Url");

    /// <summary>Whether there may be some for this version. Only a configuration that names the newest can say no.</summary>
    public static bool MayBeNewerThan(UInt128? version) =>
        !UInt128.TryParse(Read("Hash"), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var newest)
        || newest != version;

    static string? Read(string member) => AppHost.RemoteConfig.Get<string>($"{Path.RemoteConfig.Keys.ContentData}/{member}");
}
