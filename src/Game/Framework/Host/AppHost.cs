namespace Mirvane.Foundation;

/// <summary>
/// Where the whole game finds the framework's services. Each has a slot that can be changed until the host is configured, and
/// used from then on.
/// </summary>
public sealed class AppHost
{
    static readonly PerApp<AppHost> Running = new(() => new());

    IEventBus? _eventBus = new EventBus();
    IServiceContainer? _serviceContainer = new ServiceContainer();
    IInitializer? _initializer = new InitializationPipeline(AppHostSettings.Instance.Initializers);
    IAnalytics? _analytics = new CommonAnalytics();
    IAdvertising? _advertising = new CommonAdvertising();
    IRemoteConfig? _remoteConfig = new CommonRemoteConfig();
    IIdentification? _identification = new CommonIdentification();
    ILogging? _logging = new EngineLogging();
    ILocalizationService? _localization = new CommonLocalization();
    AppHostState _state;

    AppHost() { }

    public static AppHostState State => Running.Value._state;

    public static IEventBus EventBus
    {
        get => Used._eventBus!;
        set => Open._eventBus = value;
    }

    public static IServiceContainer ServiceContainer
    {
        get => Used._serviceContainer!;
        set => Open._serviceContainer = value;
    }

    public static IInitializer Initializer
    {
        get => Used._initializer!;
        set => Open._initializer = value;
    }

    public static IAnalytics Analytics
    {
        get => Used._analytics!;
        set => Open._analytics = value;
    }

    public static IAdvertising Advertising
    {
        get => Used._advertising!;
        set => Open._advertising = value;
    }

    public static IRemoteConfig RemoteConfig
    {
        get => Used._remoteConfig!;
        set => Open._remoteConfig = value;
    }

    public static IIdentification Identification
    {
        get => Used._identification!;
        set => Open._identification = value;
    }

    public static ILogging Logging
    {
        get => Used._logging!;
        set => Open._logging = value;
    }

    public static ILocalizationService Localization
    {
        get => Used._localization!;
        set => Open._localization = value;
    }

    static AppHost Used =>
        State == AppHostState.NotConfigured
            ? throw new InvalidOperationException("Cannot use AppHost. AppHost is not configured")
            : Running.Value;

    static AppHost Open =>
        State == AppHostState.NotConfigured
            ? Running.Value
            : throw new InvalidOperationException("Cannot change AppHost. AppHost already configured");

    /// <summary>Checks that what everything else relies on is there, and closes the slots.</summary>
    public static void Configure()
    {
        if (State == AppHostState.NotConfigured)
            Running.Value.Check();
    }

    /// <summary>Runs the initializers, and configures the host first if nobody has.</summary>
    public static async Task InitializeAsync(CancellationToken ct = default, IProgress<float>? progress = null)
    {
        if (State == AppHostState.Initialized)
            return;
        Configure();
        await Initializer.InitializeAsync(ct, progress);
        Running.Value._state = AppHostState.Initialized;
    }

    void Check()
    {
        Require(_eventBus, "EventBus");
        Require(_serviceContainer, "ServiceContainer");
        Require(_initializer, "Initializator");
        Require(_logging, "Logging");
        Mention(_analytics, "[Foundation.AppHost] Analytics");
        Mention(_advertising, "[Foundation.AppHost] Advertising");
        Mention(_remoteConfig, "[Foundation.AppHost] RemoteConfig");
        Mention(_identification, "[Foundation.AppHost] Identification");
        Mention(_localization, "[Foundation AppHost] Localization");
        _state = AppHostState.Configured;
    }

    static void Require(object? service, string name)
    {
        if (service == null)
            throw new InvalidOperationException($"Cannot initialize AppHost without {name}");
    }

    void Mention(object? service, string name)
    {
        if (service == null)
            _logging!.Log(LoggingModules.AppHost, $"{name} handler not set");
    }
}
