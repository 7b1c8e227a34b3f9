using Roamly.Engine;

namespace Code.Tests;

public sealed class GameTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly List<string> _calls = [];
    readonly LoaderCurtainAnimator _curtain;
    readonly HookRunner _scene;
    readonly Game _game;

    public GameTests()
    {
        _curtain = Curtain();
        var container = new Container();
        container.BindInstance(_calls);
        container.BindInstance(_curtain);
        container.BindInterfaces<Part>().AsCached().WithArguments("never");
        var own = container.CreateChild();
        own.BindInterfaces<Part>().AsCached().WithArguments("camera");
        own.BindInterfaces<Part>().AsCached().WithArguments("items");
        own.BindInterfacesAndSelf<Game>().AsSingle();
        own.Install(new CurtainEventsInstaller());
        _scene = new(own);
        _scene.Initialize();
        _game = own.Resolve<Game>();
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_level_opens_the_curtain_and_leads_its_parts_through_the_phases()
    {
        _curtain.PlayShow();
        _host.RunUntil(() => _curtain.State == LoaderCurtainAnimator.AnimatorState.Idle);
        Assert.Equal(["camera hides", "items hides"], _calls);

        _calls.Clear();
        _game.CompleteLoadScene();
        Run(4);
        Assert.Empty(_calls);
        Run(1);
        Assert.Equal(LoaderCurtainAnimator.AnimatorState.Hide, _curtain.State);
        Assert.Equal(["camera plays", "items plays", "camera late", "items late", "camera post", "items post"], _calls);
        _calls.Clear();
        Run(1);
        Assert.Equal(["camera refreshes", "items refreshes"], _calls);

        _host.RunUntil(() => _curtain.State == LoaderCurtainAnimator.AnimatorState.Wait);
        Assert.DoesNotContain("camera begins", _calls);
        _host.Run();
        Assert.Equal(["camera begins", "items begins"], _calls[^2..]);

        _calls.Clear();
        _scene.Dispose();
        Run(2);
        Assert.Equal(["camera stops", "items stops"], _calls);
    }

    [Fact]
    public void A_scene_that_is_left_at_once_plays_nothing()
    {
        _game.CompleteLoadScene();
        Run(2);
        _scene.Dispose();
        Run(10);
        Assert.Equal(["camera stops", "items stops"], _calls);
    }

    void Run(int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            _scene.Tick();
            _host.Run();
        }
    }

    internal static LoaderCurtainAnimator Curtain()
    {
        var thing = new SceneObject("curtain");
        var curtain = thing.Add<LoaderCurtainAnimator>();
        curtain.Animator = thing.Add<StateMachine>(machine =>
        {
            machine.Add("wait").On("show", "show");
            machine.Add("show", new Clip().Call(.1f, () => { })).Then("idle");
            machine.Add("idle").On("hide", "hide").Ignore("show");
            machine.Add("hide", new Clip().Call(.1f, () => { })).Then("wait");
        });
        return curtain;
    }

    sealed class Part(List<string> calls, string name)
        : ILifecycle,
            ILatePlay,
            IPostPlay,
            IRefresh,
            IStartGame,
            IBeforeCurtainShown
    {
        public void Play() => calls.Add($"{name} plays");

        public void LatePlay() => calls.Add($"{name} late");

        public void PostPlay() => calls.Add($"{name} post");

        public void Refresh() => calls.Add($"{name} refreshes");

        public void StartGame() => calls.Add($"{name} begins");

        public void BeforeCurtainShown() => calls.Add($"{name} hides");

        public void Stop() => calls.Add($"{name} stops");
    }
}
