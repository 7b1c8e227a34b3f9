namespace Roamly.Engine.Tests;

public sealed class LifeTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly List<string> _calls = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_template_sets_every_field_before_the_first_hook()
    {
        var template = new Template(
            "test/pair",
            root =>
            {
                root.Add<Witness>().Start(_calls, "parent");
                new SceneObject("child", root.Transform).Add<Witness>().Start(_calls, "child");
            }
        );
        var copy = template.Create();
        Assert.Equal(["parent created", "child created", "parent enabled", "child enabled"], _calls);
        _calls.Clear();

        _host.Run();
        copy.IsActive = false;
        copy.IsActive = false;
        copy.Destroy();
        copy.Destroy();
        Assert.False(copy.IsDestroyed);
        _host.Run();
        Assert.False(copy.Exists());
        Assert.Equal(
            [
                "parent first",
                "child first",
                "parent update",
                "child update",
                "parent late",
                "child late",
                "parent disabled",
                "child disabled",
                "child destroyed",
                "parent destroyed",
            ],
            _calls
        );
    }

    [Fact]
    public void An_object_that_was_never_active_gets_its_hooks_when_it_first_is()
    {
        var closet = new SceneObject("closet") { IsActive = false };
        var coat = new SceneObject("coat", closet.Transform);
        coat.Add<Witness>().Start(_calls, "coat");
        _host.Run(2);
        Assert.Empty(_calls);

        closet.IsActive = true;
        Assert.Equal(["coat created", "coat enabled"], _calls);
        coat.Get<Witness>()!.Enabled = false;
        _calls.Clear();
        _host.Run(2);
        Assert.Empty(_calls);
    }

    [Fact]
    public void One_broken_component_hurts_no_other()
    {
        var errors = new List<string>();
        void Note(LogLevel level, string line) => errors.Add(line);
        Log.Written += Note;
        new SceneObject("broken").Add<Broken>();
        new SceneObject("whole").Add<Witness>().Start(_calls, "whole");
        _host.Run();
        Log.Written -= Note;
        Assert.Contains("whole update", _calls);
        Assert.Contains(errors, line => line.Contains("broken on purpose"));
    }

    [Fact]
    public void Ten_thousand_objects_leave_nothing_behind()
    {
        WeakReference Fill()
        {
            var root = new SceneObject("root");
            for (int i = 0; i < 10_000; i++)
                new SceneObject("leaf", root.Transform).Add<Witness>().Start([], "leaf");
            _host.Run(2);
            root.Destroy();
            _host.Run(2);
            return new(root);
        }
        var root = Fill();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        Assert.False(root.IsAlive);
        Assert.Empty(_host.App.World.Scenes.Active.Roots);
    }

    [Fact]
    public void Those_that_stay_go_on_when_others_have_gone()
    {
        var first = new SceneObject("first");
        first.Add<Witness>().Start(_calls, "first");
        new SceneObject("second").Add<Witness>().Start(_calls, "second");
        _host.Run();
        first.Destroy();
        _host.Run();
        for (int frame = 0; frame < 2; frame++)
        {
            _calls.Clear();
            _host.Run();
            Assert.Contains("second update", _calls);
            Assert.DoesNotContain("first update", _calls);
        }
    }

    [Fact]
    public void Unloading_a_scene_spares_what_was_kept()
    {
        var scenes = _host.App.World.Scenes;
        Scene? gone = null;
        scenes.Unloaded += scene => gone = scene;
        var first = scenes.Create("first");
        var kept = new SceneObject("kept");
        var left = new SceneObject("left");
        scenes.Keep(kept);
        scenes.Create("second");
        Assert.Same(first, gone);
        Assert.True(kept.Exists());
        Assert.False(left.Exists());
        Assert.Same(scenes.Persistent, kept.Scene);
        Assert.Throws<DestroyedException>(() => left.Add<Witness>());
    }

    sealed class Witness : Component
    {
        List<string> _calls = [];
        string _name = "";

        public void Start(List<string> calls, string name) => (_calls, _name) = (calls, name);

        protected override void OnCreated() => _calls.Add($"{_name} created");

        protected override void OnEnabled() => _calls.Add($"{_name} enabled");

        protected override void OnDisabled() => _calls.Add($"{_name} disabled");

        protected override void OnFirstFrame() => _calls.Add($"{_name} first");

        protected override void OnUpdate() => _calls.Add($"{_name} update");

        protected override void OnLateUpdate() => _calls.Add($"{_name} late");

        protected override void OnDestroyed() => _calls.Add($"{_name} destroyed");
    }

    sealed class Broken : Component
    {
        protected override void OnUpdate() => throw new InvalidOperationException("broken on purpose");
    }
}
