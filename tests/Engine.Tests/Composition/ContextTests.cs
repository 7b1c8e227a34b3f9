namespace Roamly.Engine.Tests;

public sealed class ContextTests : IDisposable
{
    static readonly Template Scene = new(
        "scene/kitchen",
        root =>
        {
            root.Add<SceneContext>().Installers = [new Staff("cook"), new Staff("waiter")];
            new SceneObject("door", root.Transform).Add<Door>();
        }
    );

    static readonly Template Window = new(
        "window/note",
        root =>
        {
            root.Add<TemplateContext>().Installers = [new Staff("note")];
            new SceneObject("text", root.Transform).Add<Door>();
        }
    );

    readonly HeadlessHost _host = new();
    readonly List<string> _calls = [];

    public void Dispose() => _host.Dispose();

    Container Project
    {
        get
        {
            var project = new Container();
            project.BindInstance(_calls);
            _host.App.Composition.SceneParents = [project];
            return project;
        }
    }

    [Fact]
    public void A_scene_is_composed_filled_and_started_in_this_order()
    {
        _ = Project;
        _host.App.Composition.SceneInstalled += container => _calls.Add($"installed {container.ResolveAll<Worker>().Count}");
        _host.App.World.Scenes.Create("kitchen");
        Scene.Create();
        Assert.Equal(["installed 2", "door filled", "door created"], _calls);

        _calls.Clear();
        _host.Run();
        Assert.Equal(
            ["cook starts", "waiter starts", "cook ticks", "waiter ticks", "cook ends a frame", "waiter ends a frame"],
            _calls
        );

        _calls.Clear();
        _host.App.World.Scenes.UnloadAll();
        Assert.Equal(["door gone", "waiter leaves", "cook leaves"], _calls);
    }

    [Fact]
    public void A_window_starts_inside_the_call_that_fills_it_and_ends_with_its_object()
    {
        var container = Project.CreateChild();
        var window = Window.Create();
        var context = window.Get<TemplateContext>()!;
        context.Installing += own => own.BindInstance("for you");
        Assert.Empty(_calls);

        container.InjectTree(window);
        Assert.Equal(["door filled", "note starts"], _calls);
        Assert.Equal("for you", context.Container.Resolve<string>());
        _host.Run();

        _calls.Clear();
        context.Container.UnbindAll();
        window.Destroy();
        _host.Run();
        Assert.Equal(["note ticks", "note ends a frame", "door gone", "note leaves"], _calls);
    }

    [Fact]
    public void A_hidden_window_starts_and_ends_as_well()
    {
        var closet = new SceneObject("closet") { IsActive = false };
        Project.InjectTree(Window.Create(closet.Transform));
        closet.Destroy();
        _host.Run();
        Assert.Equal(["door filled", "note starts", "door gone", "note leaves"], _calls);
    }

    [Fact]
    public void A_mistake_shows_when_the_scene_is_built()
    {
        _ = Project;
        var broken = new SceneObject("scene").Add<SceneContext>(context => context.Installers = [new Careless()]);
        Assert.Contains("asked for by ContextTests.Guest, bound by ContextTests.Careless", broken.Error!.Message);
    }

    [Fact]
    public void A_kernel_runs_a_container_that_was_made_by_hand()
    {
        var container = Project.CreateChild();
        container.Bind<Kernel>().FromComponentOn(new SceneObject("step")).AsSingle().Eager();
        container.BindInterfaces<Worker>().AsCached().WithArguments("first");
        var inner = container.CreateChild();
        inner.BindInterfaces<Worker>().AsCached().WithArguments("inner");
        container.RunHooksOf(inner);
        container.BindInterfaces<Worker>().AsCached().WithArguments("last");

        container.ResolveRoots();
        Assert.Empty(_calls);
        _host.Run();
        Assert.Equal(["first starts", "inner starts", "last starts"], _calls[..3]);
    }

    sealed class Staff(string name) : InstallerBase
    {
        [Inject]
        readonly List<string> _calls = null!;

        public override void InstallBindings()
        {
            Assert.NotNull(_calls);
            Container.BindInterfacesAndSelf<Worker>().AsCached().WithArguments(name);
        }
    }

    sealed class Careless : InstallerBase
    {
        public override void InstallBindings() => Container.BindInterfaces<Guest>().AsSingle();
    }

    sealed class Guest(Worker worker) : IInitializable
    {
        public void Initialize() => worker.Tick();
    }

    sealed class Worker(List<string> calls, string name) : IInitializable, ITickable, ILateTickable, IDisposable
    {
        public void Initialize() => calls.Add($"{name} starts");

        public void Tick() => calls.Add($"{name} ticks");

        public void LateTick() => calls.Add($"{name} ends a frame");

        public void Dispose() => calls.Add($"{name} leaves");
    }

    sealed class Door : Component
    {
        List<string>? _calls;

        void Construct(List<string> calls)
        {
            _calls = calls;
            _calls.Add("door filled");
        }

        protected override void OnCreated() => _calls?.Add("door created");

        protected override void OnDestroyed() => _calls?.Add("door gone");
    }
}
