/*
 * Lists, measures and clears the bundles in the engine's cache folder, translating between
 * hexadecimal version names and UInt128. Listing waits for the cache to become ready, while
 * clearing throws if it is not. Dispose ends the waits that are still running.
 */
using System.Globalization;
using System.IO;

namespace Code.Services.Addressables;

public sealed class AddressablesCache(IStorageInfo storageInfo) : IAddressablesCache, IDisposable
{
    readonly CancellationTokenSource _lifetimeCts = new();

    static string Path => Cache.Folder;
    static BundleCache Cache => App.Current.Content.Cache;

    static BundleCache Ready => Cache.IsReady ? Cache : throw new InvalidOperationException("Cache is not ready.");

    public async Task<IReadOnlyDictionary<string, IReadOnlyList<UInt128>>> GetCachedBundlesAsync(CancellationToken ct)
    {
        // Either the caller's token or Dispose can end the wait for readiness.
        using var linked = CancellationTokenSource.CreateLinkedTokenSource(_lifetimeCts.Token, ct);
        while (!Cache.IsReady)
            await Step.NextFrame(linked.Token);
        var bundles = new Dictionary<string, IReadOnlyList<UInt128>>();
        if (Directory.Exists(Path))
            foreach (string folder in Directory.EnumerateDirectories(Path))
            {
                string name = System.IO.Path.GetFileName(folder);
                // Versions that are not hexadecimal numbers become null in Parse, and OfType drops
                // them; the bundle stays listed even if none are left.
                bundles[name] = [.. Cache.Versions(name).Select(Parse).OfType<UInt128>()];
            }
        return bundles;
    }

    public void Clear() => Ready.Clear();

    public void Clear(string bundle) => Ready.Clear(bundle);

    public void Clear(string bundle, UInt128 version) => Ready.Clear(bundle, Digits(version));

    public void ClearOtherVersions(string bundle, params IReadOnlyList<UInt128> versions) =>
        Ready.ClearOthers(bundle, [.. versions.Select(Digits)]);

    public ByteSize GetAvailableSpace() => storageInfo.GetAvailableSpaceFor(Path);

    /// <summary>
    /// StorageInfo.GetSize throws for a missing path, so a cache folder that is not there counts as
    /// empty here.
    /// </summary>
    public ByteSize GetSize() => Directory.Exists(Path) || File.Exists(Path) ? storageInfo.GetSize(Path) : ByteSize.Zero;

    public void Dispose()
    {
        _lifetimeCts.Cancel();
        _lifetimeCts.Dispose();
    }

    /// <summary>
    /// Padded to 32 digits, so leading zeros are kept: 255 becomes thirty zeros and ff.
    /// </summary>
    static string Digits(UInt128 version) => version.ToString("x32", CultureInfo.InvariantCulture);

    static UInt128? Parse(string digits) =>
        UInt128.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var version) ? version : null;
}
