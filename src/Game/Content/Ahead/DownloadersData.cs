using static Code.Services.RemoteLoaderService.CacheImportance;

namespace Code.Installer.Data;

/// <summary>What holds for downloads where the configuration is silent.</summary>
public sealed class DownloadersData : SettingsData
{
    public IStorageLimits StorageLimits { get; init; } =
        new StorageLimits
        {
            MainLimitMB = 100,
            BackgroundLimitMB = 500,
            CacheCleaningTargetMB = 1000,
        };

    /// <summary>For every mode: the next two levels are fetched, and the one before may be looked at again.</summary>
    public BaseContentInfoProvider.Settings ContentSettings { get; init; } =
        new()
        {
            ProgressionSettings = new(
                new(0, Critical, ContentDownloadPriority.High),
                new(1, High, ContentDownloadPriority.Medium),
                new(2, Medium, ContentDownloadPriority.Low),
                new(-1, Low, ContentDownloadPriority.None)
            ),
        };

    public override void InstallBindings()
    {
        Bind(StorageLimits);
        Bind(ContentSettings);
    }
}
