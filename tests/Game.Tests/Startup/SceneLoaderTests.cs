using Code.Airplane;
using Roamly.Engine;
using Art = Roamly.Illustration.Interface;
using Path = System.IO.Path;

namespace Code.Tests;

public sealed class SceneLoaderTests : IDisposable
{
    readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("roamly-scenes");
    readonly HeadlessHost _host = new();
    readonly Container _run = new();
    readonly List<string> _calls = [];
    readonly LoaderCurtainAnimator _curtain;
    readonly SceneLoader _loader;

    /// <summary>What goes wrong, and in which scene.</summary>
    readonly Dictionary<string, string> _faults = [];

    public SceneLoaderTests()
    {
        File.WriteAllBytes(Path.Combine(_folder.FullName, Catalog.File), Catalog.Write([], []));
        var content = _host.App.Content;
        content.Shipped = _folder.FullName;
        foreach (string name in new[] { "Airplane", "Game", "Tutorial" })
            content.Add(
                new Template(
                    name,
                    root => root.Add<SceneContext>().Installers = [new SceneInstaller(name), new LateInitializeInstaller()]
                )
            );
        var sorry = new Template(
            WindowTemplates.SceneLoadFailed.GetKey().Key,
            root => root.Add<TemplateContext>().Installers = [new DialogInstaller(root.Add<Dialog>())]
        );
        content.Add(sorry);
        var service = new AddressablesService();
        var started = service.InitializeAsync(default, null);
        _host.RunUntil(() => started.IsCompleted);

        _curtain = CurtainTemplate.Template.Create().Get<LoaderCurtainAnimator>()!;
        _host.App.World.Scenes.Keep(_curtain.Object);
        _run.BindInstance(_calls);
        _run.BindInstance(_faults);
        _run.BindInstance(_curtain);
        _run.BindInstance<IAddressablesService>(service);
        var levels = new CoreConfig([new() { UID = "quay", ID = "quay" }], new LevelMode(null), GameModes.Shipped);
        levels.SetProgression([]);
        _run.BindInstance(levels);
        _run.Bind<ContextParentsSetuper>().AsSingle();
        _run.Resolve<ContextParentsSetuper>().AddParentContainerForScenes(_run);
        var ground = new SceneObject("windows").Transform;
        var library = new WindowsLibrary(new WindowsLibrary.Entry(Window.SomethingWrongDialog, sorry));
        _run.BindInstance<IGlobalWindowFactory>(new WindowFactory(ground, ground, _run, library, service));
        _run.BindInterfacesAndSelf<SceneLoader>().AsSingle();
        _loader = _run.Resolve<SceneLoader>();
        _loader.OnInitialLoad += name => _calls.Add($"to {name}");
        _loader.OnLoad += name => _calls.Add($"at {name}");
    }

    public void Dispose()
    {
        _host.Dispose();
        _folder.Delete(recursive: true);
    }

    [Fact]
    public void A_silent_load_ends_when_the_scene_is_ready()
    {
        var progress = new Reports();
        Assert.Null(_loader.Active);
        var load = _loader.SilenceLoad(Quay(SceneLoader.Name.Tutorial), progress);
        Assert.Equal(["to Tutorial", "at Tutorial"], _calls);
        Assert.False(load.IsCompleted);
        _host.RunUntil(() => load.IsCompletedSuccessfully, 60);
        Assert.Equal("Tutorial prepared", _calls[^1]);
        Assert.Equal((0, 1), (progress.All[0], progress.All[^1]));
        Assert.DoesNotContain(1, progress.All[..^1]);
        Assert.Equal(SceneLoader.Name.Tutorial, _loader.Active);
        Assert.Equal("quay", Played);
    }

    [Fact]
    public void The_curtain_closes_first_and_the_old_scene_goes_behind_it()
    {
        Silently(_loader.SilenceLoadMenu(null));
        _calls.Clear();
        var old = _host.App.World.Scenes.Active;
        var load = _loader.Load(Quay(SceneLoader.Name.Game));
        _host.Run(10);
        Assert.Equal(["to Game"], _calls);
        Assert.True(old.IsLoaded);
        _host.RunUntil(() => load.IsCompletedSuccessfully, 60);
        Assert.False(old.IsLoaded);
        Assert.Equal(LoaderCurtainAnimator.AnimatorState.Idle, _curtain.State);
        Assert.Equal(["to Game", "Airplane leaves", "at Game"], _calls);
        Assert.Equal("Game", Assert.Single(_host.App.World.Scenes.Loaded).Name);
    }

    [Fact]
    public void While_the_curtain_closes_only_the_last_request_counts()
    {
        Silently(_loader.SilenceLoadMenu(null));
        _calls.Clear();
        _loader.LoadMenu();
        _host.Run(10);
        _loader.LoadMenu();
        var load = _loader.Load(Quay(SceneLoader.Name.Game));
        _host.RunUntil(() => load.IsCompletedSuccessfully, 60);
        _host.Run(60);
        Assert.Equal(["to Meta", "to Meta", "to Game", "Airplane leaves", "at Game", "Game prepared"], _calls);
    }

    [Fact]
    public void Whoever_was_overtaken_while_the_curtain_was_drawn_leaves_it_alone()
    {
        Silently(_loader.SilenceLoadMenu(null));
        var slow = new Queue<IReadOnlyList<Art.BackdropLayer>>([Art.Backdrop.At(Roamly.Illustration.DayTime.Noon, new(1000))]);
        foreach (var scenery in _curtain.Object.GetAllBelow<Scenery>())
            scenery.Layers = _ => slow.TryDequeue(out var layers) ? layers : [];
        Task overtaken = _loader.LoadMenu(),
            load = _loader.LoadMenu();
        _host.RunUntil(() => load.IsCompletedSuccessfully, 60);
        _curtain.PlayHide();
        _host.RunUntil(() => overtaken.IsCompletedSuccessfully, 100_000);
        _host.Run(60);
        Assert.Equal(LoaderCurtainAnimator.AnimatorState.Wait, _curtain.State);
    }

    [Theory]
    [InlineData("installer")]
    [InlineData("content")]
    public void A_scene_that_fails_leads_home_where_the_player_can_try_again(string fault)
    {
        _faults["Game"] = fault;
        var load = _loader.Load(Quay(SceneLoader.Name.Game));
        _host.RunUntil(() => _loader.Active == SceneLoader.Name.Meta, 300);
        _host.RunUntil(() => load.IsCompletedSuccessfully, 60);
        Assert.Equal("Airplane", Assert.Single(_host.App.World.Scenes.Loaded).Name);

        _host.RunUntil(() => Questions.Count > 0, 60);
        _faults.Clear();
        Questions.Single().Accept!();
        _host.RunUntil(() => _loader.Active == SceneLoader.Name.Game, 300);
        Assert.Equal("quay", Played);
    }

    [Fact]
    public void A_scene_that_fails_when_another_one_is_wanted_already_troubles_nobody()
    {
        _faults["Game"] = "content";
        var load = _loader.Load(Quay(SceneLoader.Name.Game));
        _host.RunUntil(() => load.IsCompletedSuccessfully, 60);
        // The curtain is drawn anew for this window, and the scene behind it fails meanwhile.
        _host.App.Screen.Resize(1920, 1080);
        load = _loader.Load(Quay(SceneLoader.Name.Tutorial));
        Assert.False(load.IsCompleted);
        _host.RunUntil(() => load.IsCompleted);
        _host.Run(60);
        Assert.Equal("Tutorial", Assert.Single(_host.App.World.Scenes.Loaded).Name);
        Assert.Empty(Questions);
    }

    [Theory]
    [InlineData("installer")]
    [InlineData("content")]
    public void Without_a_home_to_go_to_the_player_is_asked_one_question(string fault)
    {
        Silently(_loader.SilenceLoadMenu(null));
        _faults["Game"] = _faults["Airplane"] = fault;
        _loader.Load(Quay(SceneLoader.Name.Game));
        _host.RunUntil(() => Questions.Count > 0, 600);
        _host.RunUntil(() => _curtain.State == LoaderCurtainAnimator.AnimatorState.Wait, 300);
        _host.Run(60);
        var question = Questions.Single();
        _faults.Clear();
        _calls.Clear();
        question.Accept!();
        _host.RunUntil(() => _calls.Contains("Airplane prepared"), 300);
        _host.Run(60);
        Assert.Single(Questions);
    }

    [Fact]
    public void A_silent_load_passes_on_what_went_wrong_or_that_the_game_ends()
    {
        _faults["Game"] = "content";
        var load = _loader.SilenceLoad(Quay(SceneLoader.Name.Game), null);
        _host.RunUntil(() => load.IsFaulted, 60);
        Assert.Contains("no paint", load.Exception!.InnerException!.Message);

        load = _loader.SilenceLoad(Quay(SceneLoader.Name.Tutorial), null);
        _loader.Dispose();
        _host.Run(3);
        Assert.True(load.IsCanceled);
    }

    List<Dialog> Questions => [.. _host.App.World.Scenes.FindAll<Dialog>()];

    PlaceRequest Quay(SceneLoader.Name scene) => _run.Resolve<CoreConfig>().At(0, new(scene, "test"));

    /// <summary>What the scene itself knows.</summary>
    string Played => _host.App.World.Scenes.FindAll<SceneContext>().Single().Container.Resolve<LevelRequest>().Level.GetUID();

    void Silently(Task load) => _host.RunUntil(() => load.IsCompletedSuccessfully, 60);

    sealed class Reports : IProgress<float>
    {
        public List<float> All { get; } = [];

        public void Report(float value) => All.Add(value);
    }

    sealed class SceneInstaller(string name) : InstallerBase
    {
        [Inject]
        readonly Dictionary<string, string> _faults = null!;

        public override void InstallBindings()
        {
            string fault = _faults.GetValueOrDefault(name, "");
            if (fault == "installer")
                throw new InvalidOperationException("no walls");
            Container.BindInterfaces<Content>().AsSingle().WithArguments(name, fault);
        }
    }

    sealed class Content(List<string> calls, string name, string fault) : IAsyncInitializable, IDisposable
    {
        public async Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
        {
            await Step.NextFrame(ct);
            if (fault == "content")
                throw new InvalidOperationException("no paint");
            calls.Add($"{name} prepared");
        }

        public void Dispose() => calls.Add($"{name} leaves");
    }

    sealed class DialogInstaller(Dialog dialog) : InstallerBase
    {
        public override void InstallBindings() => Container.BindInstance<IDialog>(dialog);
    }

    sealed class Dialog : Component, IDialog
    {
        public Action? Accept { get; private set; }

        public void SetAcceptCallback(Action? onAccept) => Accept = onAccept;

        public void SetDenyCallback(Action? onClose) { }
    }
}
