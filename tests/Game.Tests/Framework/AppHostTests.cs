using Roamly.Engine;

namespace Code.Tests;

public sealed class AppHostTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Services_are_chosen_before_the_host_is_configured_and_used_after()
    {
        Assert.Equal(AppHostState.NotConfigured, AppHost.State);
        Assert.Throws<InvalidOperationException>(() => AppHost.RemoteConfig);
        var bus = new EventBus();
        AppHost.EventBus = bus;

        AppHost.Configure();
        AppHost.Configure();

        Assert.Same(bus, AppHost.EventBus);
        Assert.Throws<InvalidOperationException>(() => AppHost.EventBus = new EventBus());
    }

    [Fact]
    public void What_all_else_relies_on_cannot_be_missing()
    {
        AppHost.Logging = null!;
        AppHost.Analytics = null!;
        AppHost.EventBus = null!;
        Assert.Equal(
            "Cannot initialize AppHost without EventBus",
            Assert.Throws<InvalidOperationException>(AppHost.Configure).Message
        );
        AppHost.EventBus = new EventBus();
        Assert.Equal(
            "Cannot initialize AppHost without Logging",
            Assert.Throws<InvalidOperationException>(AppHost.Configure).Message
        );

        var log = new ListLogging();
        AppHost.Logging = log;
        AppHostSettings.Instance.DebugLoggingMask = LoggingModules.AppHost;
        AppHost.Configure();
        Assert.Equal(["[Foundation.AppHost] Analytics handler not set"], log.Lines);
    }

    [Fact]
    public void Initializing_configures_first_and_a_failed_start_can_be_repeated()
    {
        AppHost.Initializer = new InitializationPipeline(new Failing());
        Assert.Throws<NotSupportedException>(() => AppHost.InitializeAsync().GetAwaiter().GetResult());
        Assert.Equal(AppHostState.Configured, AppHost.State);

        AppHost.InitializeAsync().Wait();
        Assert.Equal(AppHostState.Initialized, AppHost.State);
    }

    [Fact]
    public void Every_start_of_the_game_has_a_host_of_its_own()
    {
        AppHost.Configure();
        _host.Dispose();

        using var next = new HeadlessHost();
        Assert.Equal(AppHostState.NotConfigured, AppHost.State);
    }

    sealed class Failing : IInitializer
    {
        public Task InitializeAsync(CancellationToken ct, IProgress<float>? progress) => throw new NotSupportedException();
    }
}

sealed class ListLogging : ILogging
{
    public List<string> Lines { get; } = [];

    public void Log(string text) => Lines.Add(text);
}
