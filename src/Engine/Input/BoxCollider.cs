using System.Numerics;

namespace Roamly.Engine;

/// <summary>The part of an object that can be hit: a box that follows it, also when it is turned or mirrored.</summary>
public sealed class BoxCollider : Component
{
    Vector3 _centre;
    Vector3 _size = Vector3.One;
    HitShape _shape;
    int _version = -1;

    /// <summary>Where its middle is, seen from the object.</summary>
    public Vector3 Centre
    {
        get => _centre;
        set
        {
            _centre = value;
            _version = -1;
        }
    }

    public Vector3 Size
    {
        get => _size;
        set
        {
            _size = value;
            _version = -1;
        }
    }

    /// <summary>Its place in the world, worked out again only when something has moved.</summary>
    internal ref readonly HitShape Shape
    {
        get
        {
            var place = Transform;
            if (_version != place.Version)
            {
                _shape = new(place.ToWorld, _centre, _size / 2);
                _version = place.Version;
            }
            return ref _shape;
        }
    }

    protected internal override void OnEnabled() => App.Current.Picking.Add(this);

    protected internal override void OnDisabled() => App.Current.Picking.Remove(this);
}
