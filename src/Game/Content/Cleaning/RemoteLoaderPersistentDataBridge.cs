using System.Globalization;

namespace Code.Services.RemoteLoaderService;

/// <inheritdoc cref="IPersistentData"/>
public sealed class RemoteLoaderPersistentDataBridge(IPrefs prefs) : IPersistentData
{
    const int Digits = 32;

    /// <summary>What cannot be read counts as absent: then the cache is tidied once more.</summary>
    public UInt128 GetCacheDeepCleanVersion() =>
        prefs.GetAddressablesCachedVersion() is { Length: Digits } text
        && UInt128.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var version)
            ? version
            : default;

    public void SetCacheDeepCleanVersion(UInt128 version) =>
        prefs.SetAddressablesCachedVersion(version.ToString($"x{Digits}", CultureInfo.InvariantCulture));
}
