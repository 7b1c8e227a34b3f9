using Roamly.Engine;
using Art = Roamly.Illustration.Interface;
using Keys = Code.Data.Path.RemoteConfig.Keys;
using Tab = Code.Data.Path.UI.Tabs;

namespace Code.Airplane.Tests;

public sealed class NavigationTests : IDisposable
{
    static readonly NavigationTab[] Tabs =
    [
        Make(Tab.Home, Window.Settings, null),
        Make(Tab.Shop, Window.TouchBlocker, Keys.ShopNavOpen),
        Make(Tab.Challenges, Window.ProgressLockPopup, Keys.ChallengeNavOpen),
    ];

    readonly HomeStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void One_tab_is_open_at_a_time_and_remembered()
    {
        _stage.Progress.GetData(0)!.Complete = _stage.Progress.GetData(1)!.Complete = true;
        var navigator = Start();
        Assert.Equal("Settings", Shown);
        Tap(Tab.Challenges);
        Assert.Equal(("ProgressLockPopup", Tab.Challenges), (Shown, navigator.OpenedID));
        Assert.False(navigator.Open(Tab.Challenges));
        Assert.Equal(Tab.Challenges, _stage.Meta.GetTab());
    }

    [Fact]
    public void Locked_tabs_say_when_they_open()
    {
        _stage.Host.App.Store.Delete("collect_tutor");
        var navigator = Start();
        Tap(Tab.Shop);
        Assert.Equal("Opens after the first trip", _stage.Find<NavLockBarFacade>().Single().Description.Text);
        Tap(Tab.Challenges);
        Assert.Equal("Opens after place 2", _stage.Find<NavLockBarFacade>().Single().Description.Text);
        Assert.Equal(Tab.Home, navigator.OpenedID);
        _stage.Host.Run(200);
        Assert.Empty(_stage.Find<NavLockBarFacade>());
    }

    [Fact]
    public void Without_these_rules_two_tabs_wait_for_the_tutorial_behind_a_window()
    {
        _stage.Host.App.Store.Delete("collect_tutor");
        var navigator = Start(new() { is_lock_tabs = 0, meta_nav_bar_version = "flat_v1" });
        Tap(Tab.Shop);
        var windows = _stage.Find<Canvas>().Single().Transform.Children;
        Assert.Single(windows, static window => window.Object.Name == "ProgressLockPopup");
        Assert.Equal(Tab.Home, navigator.OpenedID);
        Assert.True(navigator.Open(Tab.Challenges));

        var targets = _stage.Find<Canvas>().Single().Object.GetAllBelow<NavigationTarget>();
        var home = targets.Single(static target => target.ID == Tab.Home);
        List<string> heard = [];
        home.OnOpened += _ => heard.Add("opened");
        home.OnClosed += _ => heard.Add("closed");
        navigator.SetFilter(static tab => tab == Tab.Home);
        Assert.Equal((false, true), (navigator.Open(Tab.Challenges), navigator.Open(Tab.Home)));
        Assert.Equal(["opened"], heard);
        navigator.SetActive(false);
        Assert.Empty(_stage.Find<NavigationBar>());
    }

    string Shown =>
        _stage.Find<Canvas>().Single().Transform.Find("Pages")!.Children.Single(page => page.Object.IsActive).Object.Name;

    Navigator Start(GameConfigRecord? rules = null)
    {
        PelloqManager.Instance.Config.Record = rules ?? new() { open_challenge_tab_from_level = 2 };
        new SceneObject("camera").Add<Camera>();
        var screen = new SceneObject("screen", rectangle: true);
        screen.Add<Canvas>(canvas => (canvas.Mode, canvas.Camera) = (CanvasMode.Camera, _stage.Host.App.Renderer.MainCamera));
        UI.Look.Sheet.AsScreen(screen);
        var pages = new SceneObject("Pages", screen.Transform);
        var scene = _stage.Services.CreateChild();
        scene.BindInstance(NavigationBar.Build(screen, Tabs, screen.Add<Daylight>()));
        scene.BindInterfaces<WindowFactory>().AsSingle().WithArguments(screen.Transform, screen.Transform);
        scene.BindInterfacesAndSelf<NavigationRouter>().AsSingle().WithArguments(Tabs, pages.Transform);
        scene.BindInterfacesAndSelf<Navigator>().AsSingle();
        scene.InjectTree(screen);
        new HookRunner(scene).Initialize();
        scene.Resolve<NavigationRouter>().InitializeAsync(default, null);
        var navigator = scene.Resolve<Navigator>();
        navigator.LateInitialize();
        _stage.Host.Run();
        return navigator;
    }

    void Tap(string tab) => _stage.Tap(_stage.Find<NavigationBar>().Single().GetButton(tab)!);

    static NavigationTab Make(string id, Window window, string? openFrom) =>
        new(id, window, Art.Icons.Star, Art.Panel.Tile(Art.Palette.Coral), "tab_home", openFrom) { Place = 0 };
}
