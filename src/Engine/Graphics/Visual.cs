namespace Roamly.Engine;

/// <summary>Something in the world that cameras draw: a sprite, particles, a canvas.</summary>
public abstract class Visual : Component
{
    /// <summary>In which layer it stands, from back to front.</summary>
    public SortingLayer SortingLayer
    {
        get;
        set
        {
            field = value;
            App.Current.Renderer.OrderChanged();
        }
    }

    /// <summary>Its place in the layer; higher is further in front. Of equals the one with the smaller z is in front.</summary>
    public int SortingOrder
    {
        get;
        set
        {
            field = value;
            App.Current.Renderer.OrderChanged();
        }
    }

    /// <summary>The box around it in the world. Nothing is drawn of what lies outside a camera's view.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>The z by which it was sorted last.</summary>
    internal float SortedDepth { get; set; }

    /// <summary>Decides between equals, so that one that was switched off and on again comes back to its old place.</summary>
    internal int Arrival { get; set; }

    /// <summary>Draws it; the painter already knows the camera.</summary>
    internal abstract void Draw(Painter painter);

    /// <summary>Whether this camera has anything of it to draw when it looks at these layers.</summary>
    internal virtual bool IsSeenBy(Camera camera, int layers) =>
        (layers & 1 << Object.Layer) != 0 && Bounds.Flat.Touches(camera.View);

    protected internal override void OnEnabled() => App.Current.Renderer.Add(this);

    protected internal override void OnDisabled() => App.Current.Renderer.Remove(this);
}
