using Roamly.Engine;

namespace Code.Tests;

public sealed class BootstrapPipelineTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly List<string> _calls = [];
    readonly List<float> _progress = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Steps_follow_one_another_each_in_a_container_below_the_last()
    {
        var project = Start(
            new BootstrapPipelineDescriptor().AddStep<Look>().AddInstallerStep<Shop>().AddStep<Look>().AddInstallerStep<Street>(),
            "gate"
        );
        Assert.Equal(["gate prepares"], _calls);
        _host.RunUntil(() => project.Resolve<IBootstrapPipeline>().Progress == 1, 60);
        Assert.Equal(
            [
                "gate prepares",
                "gate late",
                "look: gate",
                "look leaves",
                "shop starts",
                "shop prepares",
                "shop late",
                "look: shop, gate",
                "look leaves",
                "street starts",
                "street prepares",
                "street late",
            ],
            _calls
        );
        // One initializer and four steps weigh the same; the shop is half ready when its second initializer begins.
        Assert.Equal(
            [.2f, .4f, .6f, .8f, 1],
            _progress.Where(value => MathF.Abs(value * 5 - MathF.Round(value * 5)) < .001f).Distinct(),
            Close
        );
        Assert.Equal(_progress.Order(), _progress);

        _calls.Clear();
        _host.Dispose();
        Assert.Equal(["street leaves", "shop leaves", "gate leaves"], _calls);
    }

    [Fact]
    public void A_failing_step_is_disposed_and_ends_the_start()
    {
        var project = Start(new BootstrapPipelineDescriptor().AddStep<Broken>().AddStep<Look>(), null);
        _host.Run(5);
        Assert.Equal(["broken leaves"], _calls);
        Assert.Equal(0, project.Resolve<IBootstrapPipeline>().Progress);
    }

    [Fact]
    public void Leaving_the_game_cancels_the_step_that_runs()
    {
        Start(new BootstrapPipelineDescriptor().AddStep<Endless>().AddStep<Look>(), null);
        _host.Run(3);
        foreach (var root in _host.App.World.Scenes.Persistent.Roots)
            root.Destroy();
        _host.Run(10);
        Assert.Equal(["endless stopped"], _calls);
    }

    Container Start(BootstrapPipelineDescriptor steps, string? service)
    {
        _host.Run();
        var context = new SceneObject("project").Add<ProjectContext>(context =>
            context.Installers = [new Project(_calls, steps, service, _progress.Add)]
        );
        return context.Container;
    }

    static bool Close(float one, float other) => MathF.Abs(one - other) < .001f;

    sealed class Project(List<string> calls, BootstrapPipelineDescriptor steps, string? service, Action<float> report)
        : InstallerBase
    {
        public override void InstallBindings()
        {
            Container.BindInstance(calls);
            if (service != null)
                Container.BindInterfacesAndSelf<Service>().AsSingle().WithArguments(service);
            Container.BindInterfaces<BootstrapPipeline>().AsSingle().WithArguments(steps);
            Container.Resolve<IBootstrapPipeline>().OnProgressUpdated += report;
        }
    }

    sealed class Shop : InstallerBase
    {
        public override void InstallBindings() => Container.BindInterfacesAndSelf<Service>().AsSingle().WithArguments("shop");
    }

    sealed class Street : InstallerBase
    {
        public override void InstallBindings() => Container.BindInterfacesAndSelf<Service>().AsSingle().WithArguments("street");
    }

    sealed class Service(List<string> calls, string name) : IInitializable, IAsyncInitializable, ILateInitializable, IDisposable
    {
        public string Name => name;

        // The one of the project starts together with the pipeline itself.
        public void Initialize()
        {
            if (name != "gate")
                calls.Add($"{name} starts");
        }

        public async Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
        {
            calls.Add($"{name} prepares");
            progress?.Report(.5f);
            await Step.NextFrame(ct);
            progress?.Report(7);
        }

        public void LateInitialize() => calls.Add($"{name} late");

        public void Dispose() => calls.Add($"{name} leaves");
    }

    sealed class Look(List<string> calls, Container parent) : IBootstrapStep, IDisposable
    {
        public bool CreateSubcontainer => false;

        public async Task RunAsync(Container container, CancellationToken ct, IProgress<float>? progress)
        {
            Assert.Same(parent, container);
            calls.Add("look: " + string.Join(", ", container.ResolveAll<Service>().Select(service => service.Name)));
            await Step.NextFrame(ct);
        }

        public void Dispose() => calls.Add("look leaves");
    }

    sealed class Broken(List<string> calls) : IBootstrapStep, IDisposable
    {
        public bool CreateSubcontainer => true;

        public Task RunAsync(Container container, CancellationToken ct, IProgress<float>? progress) =>
            throw new InvalidOperationException("This step is broken.");

        public void Dispose() => calls.Add("broken leaves");
    }

    sealed class Endless(List<string> calls) : IBootstrapStep
    {
        public bool CreateSubcontainer => false;

        public async Task RunAsync(Container container, CancellationToken ct, IProgress<float>? progress)
        {
            try
            {
                await Step.Until(() => false, ct);
            }
            finally
            {
                calls.Add("endless stopped");
            }
        }
    }
}
