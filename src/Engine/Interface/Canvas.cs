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
public sealed class Canvas : Visual
{
    public CanvasMode Mode
    {
        get;
        set
        {
            field = value;
            Object?.World.Changed();
        }
    }

    /// <summary>The camera in front of which it hangs in the mode <see cref="CanvasMode.Camera"/>; no other camera sees it.</summary>
    public Camera? Camera
    {
        get;
        set
        {
            field = value;
            Object?.World.Changed();
        }
    }

    /// <summary>How far in front of its camera it hangs.</summary>
    public float PlaneDistance { get; set; } = 10;

    public override Bounds Bounds => Bounds.Of(Rect.Area, Transform.ToWorld);

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        Arrange();
    }

    internal void Arrange()
    {
        if (Mode == CanvasMode.Overlay)
            Fill(new(Vector2.Zero, App.Current.Screen.Size), 0);
        else if (Mode == CanvasMode.Camera && Camera.Exists())
            Fill(Camera.View, Camera.Transform.Position.Z + PlaneDistance);
        TellSizes(Rect);
    }

    internal override bool IsSeenBy(Camera camera) =>
        Mode switch
        {
            CanvasMode.Overlay => false,
            CanvasMode.Camera => camera == Camera,
            _ => base.IsSeenBy(camera),
        };

    internal override void Draw(Painter painter) => Draw(painter, Rect);

    /// <summary>Covers a part of the world with the whole canvas, whose height never changes.</summary>
    void Fill(Box view, float depth)
    {
        float scale = view.Height / Screen.Height;
        Rect.LocalScale = new(scale, scale, 1);
        Rect.Size = view.Size / scale;
        Rect.Position = new(view.Min + view.Size * Rect.Pivot, depth);
    }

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
