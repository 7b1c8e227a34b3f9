using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>Everything that can be seen, and the order in which it is drawn.</summary>
public sealed class Renderer(App app) : IDisposable
{
    readonly List<Visual> _visuals = [];
    readonly List<Camera> _cameras = [];
    readonly List<Canvas> _canvases = [];
    bool _unsorted;

    /// <summary>The first camera that draws, or none.</summary>
    public Camera? MainCamera => _cameras.Count > 0 ? _cameras[0] : null;

    /// <summary>Images of drawings, kept in the size in which they show.</summary>
    public Prints Prints { get; } = new();

    /// <summary>Says that something stands in another layer or at another place in it.</summary>
    public void OrderChanged()
    {
        _unsorted = true;
        app.World.Changed();
    }

    public void Dispose() => Prints.Dispose();

    internal void Add(Visual visual)
    {
        _visuals.Add(visual);
        OrderChanged();
    }

    internal void Remove(Visual visual) => _visuals.Remove(visual);

    internal void Add(Camera camera)
    {
        _cameras.Add(camera);
        _cameras.Sort(static (a, b) => a.Depth.CompareTo(b.Depth));
    }

    internal void Remove(Camera camera) => _cameras.Remove(camera);

    internal void Add(Canvas canvas)
    {
        _canvases.Add(canvas);
        OrderChanged();
    }

    internal void Remove(Canvas canvas) => _canvases.Remove(canvas);

    /// <summary>Gives every canvas its size and lays out what is in it.</summary>
    internal void Arrange()
    {
        foreach (var canvas in _canvases)
            canvas.Arrange();
    }

    internal void Draw(ISurface surface)
    {
        app.World.IsChanged = false;
        Sort();
        var canvas = surface.Begin();
        canvas.ResetMatrix();
        canvas.Clear(new SKColor(0xff2a1f3d));
        var screen = app.Screen;
        canvas.Save();
        canvas.ClipRect(SKRect.Create(screen.Pixels.Min.X, screen.Pixels.Min.Y, screen.Pixels.Width, screen.Pixels.Height));
        var painter = new Painter(canvas, surface.Gpu);
        foreach (var camera in _cameras)
            Draw(painter, camera);
        painter.View = ScreenToPixels(screen);
        foreach (var overlay in _canvases)
            if (overlay.Mode == CanvasMode.Overlay)
                overlay.DrawTree(painter);
        canvas.Restore();
        surface.Present();
    }

    static Matrix4x4 ScreenToPixels(Screen screen) =>
        Matrix4x4.CreateTranslation(0, -Screen.Height, 0)
        * Matrix4x4.CreateScale(screen.PixelsPerUnit, -screen.PixelsPerUnit, 1)
        * Matrix4x4.CreateTranslation(screen.Pixels.Min.X, screen.Pixels.Min.Y, 0);

    void Draw(Painter painter, Camera camera)
    {
        painter.View = camera.ToPixels(app.Screen);
        if (camera.Background.Alpha > 0)
            painter.Canvas.DrawColor(camera.Background.Bytes);
        var view = camera.View;
        foreach (var visual in _visuals)
        {
            if ((camera.LayerMask & 1 << visual.Object.Layer) == 0)
                continue;
            var bounds = visual.Bounds;
            if (Box.Between(new(bounds.Min.X, bounds.Min.Y), new(bounds.Max.X, bounds.Max.Y)).Touches(view))
                visual.Draw(painter);
        }
    }

    void Sort()
    {
        if (!_unsorted)
            return;
        _unsorted = false;
        // Stable: what stands at the same place keeps the order in which it came.
        var sorted = _visuals.OrderBy(static visual => visual.SortingLayer).ThenBy(static visual => visual.SortingOrder).ToArray();
        _visuals.Clear();
        _visuals.AddRange(sorted);
        var canvases = _canvases.OrderBy(static canvas => canvas.SortingOrder).ToArray();
        _canvases.Clear();
        _canvases.AddRange(canvases);
    }
}
