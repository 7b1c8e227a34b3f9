using Roamly.Engine;

namespace Code.Tests;

public sealed class InitializerTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly List<string> _calls = [];
    readonly List<string> _errors = [];
    readonly Container _container = new();

    public InitializerTests()
    {
        Log.Written += Listen;
        _container.BindInstance(_calls);
        _container.BindInterfaces<Participant>().AsCached().WithArguments("above", 0);
    }

    public void Dispose()
    {
        Log.Written -= Listen;
        _host.Dispose();
    }

    [Fact]
    public void The_phases_follow_one_another_for_the_own_context_only()
    {
        var scene = Open(("slow", 3), ("quick", 0));
        Assert.Equal(["slow begins", "quick begins", "quick ready"], _calls);
        _host.Run(4);
        Assert.Equal(["slow ready", "slow late", "quick late", "slow loaded", "quick loaded", "complete"], _calls[3..]);
        scene.Dispose();
        scene.Dispose();
    }

    [Fact]
    public void Without_participants_it_completes_at_once()
    {
        Open();
        Assert.Equal(["complete"], _calls);
    }

    [Fact]
    public void A_context_that_ends_meanwhile_stops_quietly()
    {
        var scene = Open(("slow", 3));
        scene.Dispose();
        _host.Run(5);
        Assert.Equal(["slow begins", "failed: TaskCanceledException"], _calls);
        Assert.Empty(_errors);
    }

    [Fact]
    public void A_failure_is_announced_and_stops_the_rest()
    {
        Open(("broken", 1), ("quick", 0));
        _host.Run(3);
        Assert.Equal("failed: InvalidOperationException", _calls[^1]);
        Assert.DoesNotContain("quick late", _calls);
        Assert.Contains("no paint", Assert.Single(_errors));
    }

    Initializer Open(params (string Name, int Frames)[] participants)
    {
        _host.Run();
        var scene = _container.CreateChild();
        foreach (var (name, frames) in participants)
            scene.BindInterfaces<Participant>().AsCached().WithArguments(name, frames);
        scene.Install<LateInitializeInstaller>();
        var initializer = scene.Resolve<Initializer>();
        initializer.Complete += () => _calls.Add("complete");
        initializer.Failed += error => _calls.Add($"failed: {error.GetType().Name}");
        initializer.Initialize();
        return initializer;
    }

    void Listen(LogLevel level, string line)
    {
        // Other tests run at the same time and write as well.
        if (line.Contains("no paint"))
            _errors.Add(line);
    }

    sealed class Participant(List<string> calls, string name, int frames)
        : IAsyncInitializable,
            ILateInitializable,
            ISceneLoadCompleted
    {
        public async Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
        {
            calls.Add($"{name} begins");
            for (int i = 0; i < frames; i++)
                await Step.NextFrame(ct);
            if (name == "broken")
                throw new InvalidOperationException("no paint");
            calls.Add($"{name} ready");
        }

        public void LateInitialize() => calls.Add($"{name} late");

        public void CompleteLoadScene() => calls.Add($"{name} loaded");
    }
}
