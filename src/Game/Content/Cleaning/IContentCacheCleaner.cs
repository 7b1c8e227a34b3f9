namespace Code.Services.RemoteLoaderService;

/// <summary>Takes away downloaded content that nobody needs.</summary>
public interface IContentCacheCleaner
{
    /// <summary>Takes away what matters least until so much of the disk is free.</summary>
    void CleanSpace(ByteSize targetSpace);

    /// <summary>Takes away what no catalog names any more, once after each change of the catalog.</summary>
    Task CleanNonReferencedBundlesIfNeededAsync(CancellationToken ct);
}

/// <summary>Remembers for which catalog the cache was tidied last.</summary>
public interface IPersistentData
{
    /// <summary>Zero if it never was.</summary>
    UInt128 GetCacheDeepCleanVersion();

    void SetCacheDeepCleanVersion(UInt128 version);
}
