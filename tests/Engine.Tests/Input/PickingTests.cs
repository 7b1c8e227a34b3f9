using System.Numerics;

namespace Roamly.Engine.Tests;

public sealed class PickingTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly BoxCollider?[] _found = new BoxCollider?[5];

    Picking Picking => _host.App.Picking;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_collider_follows_its_object_turned_stretched_and_mirrored()
    {
        var parent = new SceneObject("parent").Transform;
        var thing = Thing("thing", new(1, 0, 0), new(2, 1, 1), parent);
        thing.Centre = new(1, 0, 0);
        Assert.True(IsHit(2.9f, .4f));
        Assert.False(IsHit(.9f, 0));

        parent.LocalScale = new(-1, 1, 1);
        Assert.True(IsHit(-2.9f, .4f));
        Assert.False(IsHit(2.9f, .4f));

        parent.LocalScale = Vector3.One;
        thing.Transform.LocalAngle = 45;
        // Inside the square around the turned box, but beside the box itself.
        Assert.True(IsHit(1.7f, .7f));
        Assert.False(IsHit(1.1f, 1.2f));

        thing.Transform.LocalAngle = 90;
        thing.Size = new(2, 3, 1);
        Assert.True(IsHit(-.4f, 1));
        Assert.False(IsHit(-.6f, 1));
    }

    [Fact]
    public void What_is_switched_off_is_not_found_by_the_very_next_query()
    {
        var thing = Thing("thing", Vector3.Zero, Vector3.One);
        var parent = new SceneObject("parent");
        thing.Transform.SetParent(parent.Transform);
        Assert.True(IsHit(0, 0));
        thing.Enabled = false;
        Assert.False(IsHit(0, 0));
        thing.Enabled = true;
        Assert.True(IsHit(0, 0));
        parent.IsActive = false;
        Assert.False(IsHit(0, 0));
    }

    [Fact]
    public void A_cast_finds_the_nearest_ones_in_order_within_its_length_and_layers()
    {
        for (int i = 0; i < 8; i++)
            Thing($"{(i + 5) % 8}", new(0, 0, (i + 5) % 8), new(1, 1, .5f));
        int count = Picking.Cast(new(0, 0, -10), 100, _found);
        Assert.Equal("0 1 2 3 4", string.Join(" ", _found.Take(count).Select(static hit => hit!.Object.Name)));
        Assert.Equal(3, Picking.Cast(new(0, 0, -10), 12, _found));
        Assert.Null(Picking.Cast(new(0, 2, -10), 100));

        _found[0]!.Object.Layer = Layers.UI;
        Assert.Equal("1", Picking.Cast(new(0, 0, -10), 100, ~Layers.Mask("UI"))!.Object.Name);
    }

    [Fact]
    public void A_crowd_is_searched_quickly_and_without_garbage()
    {
        for (int i = 0; i < 400; i++)
            Thing("one", new(i % 20, i / 20, 0), new(.9f, .9f, 1)).Transform.LocalAngle = i;
        void Search()
        {
            for (int i = 0; i < 1000; i++)
                Picking.Overlap(new(i % 20, 7, 0), new(0, 0, 100), _found);
        }
        Search();
        long before = GC.GetAllocatedBytesForCurrentThread();
        Search();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void An_object_hears_its_press_and_only_a_release_over_itself()
    {
        new SceneObject("camera").Add<Camera>().Transform.Position = new(0, 0, -10);
        var target = Thing("thing", Vector3.Zero, Vector3.One).Object.Add<Target>();
        Vector2 on = new(540, 960),
            beside = new(900, 960);
        _host.Tap(on);
        Assert.Equal("press release ", target.Heard);
        _host.Drag(on, beside);
        _host.Drag(beside, on);
        Assert.Equal("press release press ", target.Heard);

        // A second finger does not take part while the first one is down.
        _host.Press(beside, 1);
        _host.Run();
        _host.Tap(on, 2);
        Assert.Equal("press release press ", target.Heard);
    }

    bool IsHit(float x, float y) => Picking.Overlap(new(x, y, 0), new(0, 0, 100), _found) == 1;

    static BoxCollider Thing(string name, Vector3 position, Vector3 size, Transform? parent = null)
    {
        var thing = new SceneObject(name, parent);
        thing.Transform.LocalPosition = position;
        return thing.Add<BoxCollider>(collider => collider.Size = size);
    }

    sealed class Target : Component, IPressTarget
    {
        public string Heard { get; private set; } = "";

        public void OnPointerPressed() => Heard += "press ";

        public void OnPointerReleased() => Heard += "release ";
    }
}
