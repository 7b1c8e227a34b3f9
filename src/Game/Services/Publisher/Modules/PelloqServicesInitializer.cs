namespace Mirvane.Modules.PelloqSDK;

/// <summary>Lets the framework use the publisher's services, and waits until they are there.</summary>
public sealed class PelloqServicesInitializer : IInitializer
{
    /// <summary>Whether the publisher's texts take part; their language is left alone otherwise.</summary>
    public bool IsLocalizationEnabled { get; set; } = true;

    public async Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
    {
        progress?.Report(0);
        Register<IRemoteConfigService>(new PelloqRemoteConfigService());
        Register<IAnalyticsService>(new PelloqAnalyticsService());
        if (IsLocalizationEnabled)
            Register<ILocalizationService>(new PelloqLocalizationService());
        var manager = PelloqManager.Instance;
        while (!manager.IsInitialized)
        {
            ct.ThrowIfCancellationRequested();
            progress?.ReportClamped(manager.InitializationProgress);
            await Step.NextFrame();
        }
        progress?.Report(1);
    }

    static void Register<TService>(TService service)
        where TService : class => AppHost.ServiceContainer.CreateServiceDescriptor(service).BindTo<TService>().Add();
}
