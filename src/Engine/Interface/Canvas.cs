using System.Numerics;

namespace Roamly.Engine;

/// <summary>Where a canvas lies: over the whole screen, in front of a camera, or in the world.</summary>
public enum CanvasMode
{
    Overlay,
    Camera,
    World,
}

/// <summary>The root of a part of the interface. Its children are drawn in the order of the tree, later ones in front.</summary>
public sealed class Canvas : Component
{
    public CanvasMode Mode { get; set; }

    /// <summary>Canvases with a higher number lie in front.</summary>
    public int SortingOrder
    {
        get;
        set
        {
            field = value;
            App.Current.Renderer.OrderChanged();
        }
    }

    protected internal override void OnEnabled()
    {
        App.Current.Renderer.Add(this);
        Arrange();
    }

    protected internal override void OnDisabled() => App.Current.Renderer.Remove(this);

    internal void Arrange()
    {
        if (Mode == CanvasMode.Overlay)
        {
            var size = App.Current.Screen.Size;
            Rect.Size = size;
            Rect.LocalPosition = new Vector3(size * Rect.Pivot, 0);
        }
        TellSizes(Rect);
    }

    internal void DrawTree(Painter painter) => Draw(painter, Rect);

    static void TellSizes(RectTransform rect)
    {
        rect.TellSize();
        for (int i = 0; i < rect.Children.Count; i++)
            if (rect.Children[i] is RectTransform child && child.Object.IsActiveInScene)
                TellSizes(child);
    }

    static void Draw(Painter painter, Transform place)
    {
        if (!place.Object.IsActiveInScene)
            return;
        var group = place.Object.Get<CanvasGroup>();
        if (group != null)
            painter.PushAlpha(group.Alpha);
        if (painter.Alpha > 0)
        {
            foreach (var component in place.Object.Components)
                if (component is Graphic { IsLive: true } graphic)
                {
                    painter.Enter(place);
                    graphic.Draw(painter);
                }
            foreach (var child in place.Children)
                Draw(painter, child);
        }
        if (group != null)
            painter.PopAlpha();
    }
}
