using Roamly.Engine;
using Path = System.IO.Path;

namespace Roamly.Game.Tests;

public sealed class WindowFactoryTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly WindowFactory _windows;
    readonly Container _scene = new();
    readonly AddressablesService _content = new();
    readonly List<string> _events = [];

    public WindowFactoryTests()
    {
        File.WriteAllBytes(Path.Combine(Folder.FullName, Catalog.File), Catalog.Write([], []));
        _host.App.Content.Shipped = Folder.FullName;
        Template note = new("windows/note", root => root.Add<Note>()),
            box =
                new(
                    "windows/box",
                    root =>
                    {
                        root.Add<TemplateContext>(context => context.Installers = [new BoxInstaller()]);
                        new SceneObject("lid", root.Transform).Add<Note>();
                    }
                );
        _host.App.Content.Add(note, box);
        var start = _content.InitializeAsync(CancellationToken.None, null);
        _host.RunUntil(() => start.IsCompleted);
        var root = new SceneObject("root").Transform;
        var library = new WindowsLibrary(new(Window.Settings, note), new(Window.Shop, box));
        _windows = new(root, new SceneObject("safe", root).Transform, _scene, library, _content);
        _scene.BindInstance("scene");
        _windows.OnWindowCreated += window => _events.Add($"+{window} {_windows.ActiveWindowsCount}");
        _windows.OnWindowClosed += window => _events.Add($"-{window} {_windows.ActiveWindowsCount}");
    }

    DirectoryInfo Folder { get; } = Directory.CreateTempSubdirectory("roamly-windows");

    public void Dispose()
    {
        _host.Dispose();
        Folder.Delete(recursive: true);
    }

    [Fact]
    public void A_window_is_filled_counted_and_closed_by_what_the_caller_holds()
    {
        var note = _windows.CreateWindow<Note>(Window.Settings, true, "hello");
        Assert.Equal("hello", note.Words);
        Assert.Same(_windows, note.Factory);
        Assert.Equal(Layers.UI, note.Object.Layer);
        Assert.Equal("safe", note.Transform.Parent!.Object.Name);
        var nameless = _windows.CreateWindow(new AddressablesWindowReference(new("windows/note")), false, "x");
        _windows.CloseWindow(note);
        _windows.CloseWindow(nameless);
        _host.Run();
        Assert.False(note.Exists());
        Assert.Equal(["+Settings 1", "+None 2", "-Settings 1", "-None 0"], _events);
        Assert.Throws<InvalidOperationException>(() => _windows.CloseWindow(note));
        Assert.Throws<KeyNotFoundException>(() => _windows.CreateWindow(Window.Win, false));
        Assert.ThrowsAny<Exception>(() => _windows.CreateWindow(Window.Settings, new Container(), false));
        Assert.Equal(0, _windows.ActiveWindowsCount);
    }

    [Fact]
    public void A_windows_own_container_sees_its_parameters_and_ends_with_it()
    {
        var box = _windows.CreateWindow<Box>(Window.Shop, false, "apples");
        Assert.Equal("apples", box.Words);
        Assert.True(box.IsOpen);
        Assert.Throws<InvalidOperationException>(() => _windows.CreateWindow<List<int>>(Window.Shop, false, "pears"));
        Assert.Equal(2, _windows.ActiveWindowsCount);
        _windows.CloseWindow(box);
        _host.Run();
        Assert.False(box.IsOpen);
        _windows.Dispose();
        _host.Run();
        Assert.Equal(0, _windows.ActiveWindowsCount);
    }

    [Fact]
    public void An_element_is_tracked_until_it_is_released()
    {
        var tracker = new ElementFactoryWithTracker(new ElementFactory(_scene, _content));
        int open = 0;
        tracker.OpenWindow += () => open++;
        tracker.CloseWindow += () => open--;
        var load = tracker.InstantiateAsync<Box>(_scene, new("windows/box"), _windows.GetRoot(), true, default, "plums");
        _host.RunUntil(() => load.IsCompleted);
        Assert.Equal(("plums", 1), (load.Result.Words, open));
        var element = _windows.GetRoot().Find("box")!.Object;
        tracker.ReleaseAsset(element);
        tracker.ReleaseAsset(element);
        _host.Run();
        Assert.Equal((false, 0), (element.Exists(), open));
    }

    sealed class Note : Component
    {
        public string Words = "";
        public IWindowFactory? Factory;

        void Construct(string words, IWindowFactory? factory) => (Words, Factory) = (words, factory);
    }

    sealed class Box(string words) : IInitializable, IDisposable
    {
        public string Words => words;
        public bool IsOpen;

        public void Initialize() => IsOpen = true;

        public void Dispose() => IsOpen = false;
    }

    sealed class BoxInstaller : InstallerBase
    {
        public override void InstallBindings() => Container.BindInterfacesAndSelf<Box>().AsSingle();
    }
}
