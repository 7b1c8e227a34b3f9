using System.Numerics;

namespace Roamly.Engine.Tests;

public sealed class TransformTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_child_follows_its_parent_and_can_change_it_without_moving()
    {
        var parent = new SceneObject("parent").Transform;
        var child = new SceneObject("child", parent).Transform;
        parent.Position = new(10, 0, 0);
        parent.LocalAngle = 90;
        parent.LocalScale = new(2, 2, 1);
        child.LocalPosition = new(1, 0, 0);
        Near(new(10, 2, 0), child.Position);

        child.SetParent(null, keepWorld: true);
        Near(new(10, 2, 0), child.Position);
        Assert.Equal(90, child.LocalAngle, .01f);
        child.SetParent(parent, keepWorld: true);
        Near(new(1, 0, 0), child.LocalPosition);
        Assert.Throws<InvalidOperationException>(() => parent.SetParent(child));
    }

    [Fact]
    public void A_rectangle_keeps_its_distance_from_its_anchors()
    {
        var outer = new SceneObject("outer", rectangle: true).Rect;
        outer.Size = new(400, 200);
        var inner = new SceneObject("inner", outer).Rect.Stretch(left: 10, bottom: 20, right: 30, top: 40);
        Assert.Equal(new(360, 140), inner.Size);
        Near(new(-10, -10, 0), inner.LocalPosition);

        outer.Size = new(600, 200);
        Assert.Equal(560, inner.Width);
        inner.OffsetMax = new(-130, -40);
        Assert.Equal(460, inner.Width);
        Assert.Equal(new(10, 20), inner.OffsetMin);

        var corner = new SceneObject("corner", outer).Rect;
        (corner.AnchorMin, corner.AnchorMax, corner.Pivot) = (Vector2.One, Vector2.One, Vector2.One);
        corner.Size = new(50, 50);
        corner.AnchoredPosition = new(-5, -5);
        Near(new(295, 95, 0), corner.LocalPosition);
        corner.Position = new(0, 0, 0);
        Assert.Equal(new(-300, -100), corner.AnchoredPosition);
    }

    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < .001f, $"expected {expected}, got {actual}");
}
