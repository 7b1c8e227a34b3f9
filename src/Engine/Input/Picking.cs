using System.Numerics;

namespace Roamly.Engine;

/// <summary>Finds out which objects lie at a point of the world.</summary>
public sealed class Picking(App app)
{
    const int NoPointer = -1;

    /// <summary>Further away from the camera nothing takes a press.</summary>
    const float Sight = 1000;

    static readonly Action<Component> Pressed = static component => (component as IPressTarget)?.OnPointerPressed(),
        Released = static component => (component as IPressTarget)?.OnPointerReleased();

    readonly List<BoxCollider> _colliders = [];
    BoxCollider? _pressed;
    int _pressedBy = NoPointer;

    /// <summary>Fills <paramref name="found"/> with colliders that touch a box, and returns how many.</summary>
    /// <param name="extents">Half the size of the box.</param>
    public int Overlap(Vector3 centre, Vector3 extents, Span<BoxCollider?> found, int layers = Layers.All)
    {
        Vector2 middle = new(centre.X, centre.Y),
            half = new(extents.X, extents.Y);
        int count = 0;
        foreach (var collider in _colliders)
        {
            if (count == found.Length)
                break;
            if (IsHit(collider, middle, half, centre.Z - extents.Z, centre.Z + extents.Z, layers))
                found[count++] = collider;
        }
        return count;
    }

    /// <summary>The nearest collider on a straight way into the picture, or none.</summary>
    public BoxCollider? Cast(Vector3 from, float distance, int layers = Layers.All)
    {
        BoxCollider? nearest = null;
        return Cast(from, distance, new(ref nearest), layers) > 0 ? nearest : null;
    }

    /// <summary>The nearest colliders on a straight way into the picture, in their order. Returns how many.</summary>
    public int Cast(Vector3 from, float distance, Span<BoxCollider?> hits, int layers = Layers.All)
    {
        int count = 0;
        foreach (var collider in _colliders)
        {
            if (!IsHit(collider, new(from.X, from.Y), Vector2.Zero, from.Z, from.Z + distance, layers))
                continue;
            int at = count;
            while (at > 0 && hits[at - 1]!.Shape.Near > collider.Shape.Near)
                at--;
            if (at == hits.Length)
                continue;
            count = Math.Min(count + 1, hits.Length);
            hits[at..(count - 1)].CopyTo(hits[(at + 1)..]);
            hits[at] = collider;
        }
        return count;
    }

    internal void Add(BoxCollider collider) => _colliders.Add(collider);

    internal void Remove(BoxCollider collider) => _colliders.Remove(collider);

    /// <summary>Tells objects of presses and releases. One pointer at a time counts: the first one that goes down.</summary>
    internal void Update()
    {
        for (int i = 0; i < app.Input.PointerEvents.Count; i++)
        {
            var change = app.Input.PointerEvents[i];
            switch (change.Change)
            {
                case PointerChange.Pressed when _pressedBy == NoPointer:
                    _pressedBy = change.Pointer;
                    _pressed = At(change.Point);
                    Tell(_pressed, Pressed);
                    break;
                case PointerChange.Released when _pressedBy == change.Pointer:
                    _pressedBy = NoPointer;
                    if (At(change.Point) == _pressed)
                        Tell(_pressed, Released);
                    break;
                case PointerChange.Cancelled when _pressedBy == change.Pointer:
                    _pressedBy = NoPointer;
                    break;
            }
        }
    }

    static bool IsHit(BoxCollider collider, Vector2 centre, Vector2 half, float near, float far, int layers)
    {
        if ((layers & 1 << collider.Object.Layer) == 0)
            return false;
        ref readonly var shape = ref collider.Shape;
        return shape.Near <= far && shape.Far >= near && shape.Touches(centre, half);
    }

    static void Tell(BoxCollider? collider, Action<Component> hook)
    {
        if (!collider.Exists())
            return;
        for (int i = 0; i < collider.Object.Components.Count; i++)
            if (collider.Object.Components[i] is { IsLive: true } component)
                World.Guarded(component, hook);
    }

    /// <summary>What the main camera shows at a point of the screen.</summary>
    BoxCollider? At(Vector2 point) =>
        app.Renderer.MainCamera is { } camera ? Cast(camera.ScreenToWorld(new(point, 0)), Sight, camera.LayerMask) : null;
}
