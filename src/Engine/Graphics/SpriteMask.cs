using System.Numerics;

namespace Roamly.Engine;

/// <summary>
/// A window through which masked sprites are seen: they show only inside its rectangle, or that of another mask in whose range
/// they stand.
/// </summary>
public sealed class SpriteMask : Component
{
    /// <summary>Its size in units, around the object.</summary>
    public Vector2 Size
    {
        get;
        set
        {
            field = value;
            World.Changed();
        }
    }

    /// <summary>The furthest place, by layer and order, of sprites that obey it.</summary>
    public (SortingLayer Layer, int Order) Back { get; set; } = (SortingLayer.Default, int.MinValue);

    /// <summary>The foremost place of sprites that obey it.</summary>
    public (SortingLayer Layer, int Order) Front { get; set; } = (SortingLayer.OverUI, int.MaxValue);

    protected internal override void OnEnabled() => App.Current.Renderer.Add(this);

    protected internal override void OnDisabled() => App.Current.Renderer.Remove(this);

    internal bool Covers(Visual visual)
    {
        var place = (visual.SortingLayer, visual.SortingOrder);
        return place.CompareTo(Back) >= 0 && place.CompareTo(Front) <= 0;
    }
}
