namespace Roamly.Engine;

/// <summary>Something in the world that cameras draw.</summary>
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

    /// <summary>Its place in the layer; higher is further in front.</summary>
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

    /// <summary>Draws it; the painter already knows the camera.</summary>
    internal abstract void Draw(Painter painter);

    protected internal override void OnEnabled() => App.Current.Renderer.Add(this);

    protected internal override void OnDisabled() => App.Current.Renderer.Remove(this);
}
