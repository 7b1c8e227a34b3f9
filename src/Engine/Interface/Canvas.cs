using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>Where a canvas lies: over the whole screen, in front of a camera, or in the world.</summary>
public enum CanvasMode
{
    Overlay,
    Camera,
    World,
}

/// <summary>
/// The root of a part of the interface. Its children are drawn in the order of the tree, later ones in front. A canvas inside
/// another one only lifts what hangs on it to a place of its own among all that is drawn.
/// </summary>
public sealed class Canvas : Visual
{
    static readonly Action<Component, Painter> DrawGraphic = (graphic, painter) => ((Graphic)graphic).Draw(painter);

    int _arranged = -1;

    public CanvasMode Mode
    {
        get;
        set
        {
            field = value;
            Object?.World.Changed();
        }
    }

    /// <summary>
    /// The camera in front of which it hangs in the mode <see cref="CanvasMode.Camera"/>; no other camera sees it.
    /// </summary>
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

    /// <summary>The outermost canvas around this one, or itself.</summary>
    public Canvas Root => Transform.Parent?.Object.GetAbove<Canvas>()?.Root ?? this;

    bool IsNested => Root != this;

    public override Bounds Bounds => Bounds.Of(Rect.Area, Transform.ToWorld);

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        Arrange();
    }

    /// <summary>Takes its size from the screen or its camera, and lays out what hangs on it if anything has changed.</summary>
    internal void Arrange()
    {
        if (IsNested)
            return;
        if (Mode == CanvasMode.Overlay)
            Fill(new(Vector2.Zero, App.Current.Screen.Size), 0);
        else if (Mode == CanvasMode.Camera && Camera.Exists())
            Fill(Camera.View, Camera.Transform.Position.Z + PlaneDistance);
        if (_arranged == World.Changes)
            return;
        Layout.Arrange(Rect);
        _arranged = World.Changes;
        App.Current.Interface.IsStale = true;
    }

    internal override bool IsSeenBy(Camera camera, int layers) =>
        Root.Mode switch
        {
            CanvasMode.Overlay => false,
            CanvasMode.Camera => camera == Root.Camera,
            _ => base.IsSeenBy(camera, layers),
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

    static void Draw(Painter painter, Transform place)
    {
        painter.PushAlpha(place.Object.Get<CanvasGroup>()?.Alpha ?? 1);
        if (painter.Alpha > 0)
        {
            // What lies on a panel shows together with it.
            bool isComing = false;
            var components = place.Object.Components;
            for (int i = 0; i < components.Count && !painter.IsDone; i++)
                if (components[i] is Graphic { IsLive: true } graphic)
                {
                    painter.Enter(place);
                    painter.Try(graphic, DrawGraphic);
                    painter.Track(graphic, graphic.Reach, graphic.Drawn, snaps: graphic is ArtGraphic);
                    isComing |= graphic is ArtGraphic { IsComing: true };
                }
            if (!isComing)
                DrawChildren(painter, place);
        }
        painter.PopAlpha();
    }

    static void DrawChildren(Painter painter, Transform place)
    {
        if (place.Object.Get<RectMask>() is not { IsLive: true } mask)
        {
            DrawAll(painter, place);
            return;
        }
        var area = Painter.Upright(mask.Area);
        if (mask.SoftTop > 0)
        {
            var strip = area with { Bottom = area.Top + mask.SoftTop };
            area.Top = strip.Bottom;
            Clip(strip);
            painter.Canvas.SaveLayer(strip, null);
            DrawAll(painter, place);
            painter.Enter(place);
            mask.Soften(painter.Canvas, strip);
            painter.Canvas.Restore();
            painter.Canvas.Restore();
        }
        Clip(area);
        DrawAll(painter, place);
        painter.Canvas.Restore();

        void Clip(SKRect part)
        {
            painter.Enter(place);
            painter.Track(mask, mask.Area);
            painter.Canvas.Save();
            painter.Canvas.ClipRect(part);
        }
    }

    static void DrawAll(Painter painter, Transform place)
    {
        for (int i = 0; i < place.Children.Count && !painter.IsDone; i++)
            if (place.Children[i].Object is { IsActiveInScene: true } child && child.Get<Canvas>() is not { IsLive: true })
                Draw(painter, child.Transform);
    }
}
