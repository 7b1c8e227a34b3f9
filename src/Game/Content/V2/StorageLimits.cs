namespace Code.Services.RemoteLoaderService;

/// <summary>How much of the disk downloads leave to others.</summary>
public interface IStorageLimits
{
    /// <summary>What stays free after a download for which nobody waits.</summary>
    ByteSize GetBackgroundLimit();

    /// <summary>How much cleaning tries to make free.</summary>
    ByteSize GetCacheCleaningTarget();

    /// <summary>What stays free after a download that the player wants.</summary>
    ByteSize GetMainLimit();
}

/// <summary>A record of the configuration. Less than nothing counts as nothing.</summary>
public sealed class StorageLimits : IStorageLimits
{
    public int MainLimitMB { get; init; }
    public int BackgroundLimitMB { get; init; }
    public int CacheCleaningTargetMB { get; init; }

    public ByteSize GetBackgroundLimit() => Of(BackgroundLimitMB);

    public ByteSize GetCacheCleaningTarget() => Of(CacheCleaningTargetMB);

    public ByteSize GetMainLimit() => Of(MainLimitMB);

    static ByteSize Of(int megabytes) => ByteSize.FromMegaBytes((long)Math.Max(0, megabytes));
}
