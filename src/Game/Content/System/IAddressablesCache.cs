namespace Code.Services.Addressables;

/// <summary>The bundles that were delivered after the program.</summary>
public interface IAddressablesCache
{
    Task<IReadOnlyDictionary<string, IReadOnlyList<UInt128>>> GetCachedBundlesAsync(CancellationToken ct);

    void Clear();

    void Clear(string bundle);

    void Clear(string bundle, UInt128 version);

    void ClearOtherVersions(string bundle, params IReadOnlyList<UInt128> versions);

    /// <summary>What is free where the bundles lie.</summary>
    ByteSize GetAvailableSpace();

    /// <summary>What the bundles take.</summary>
    ByteSize GetSize();
}
