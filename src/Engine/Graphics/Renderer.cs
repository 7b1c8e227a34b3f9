using System.Collections.Concurrent;
using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>Everything that can be seen, and the order in which it is drawn.</summary>
public sealed class Renderer(App app) : IDisposable
{
    /// <summary>What lies around the canvas in a window of an unusual shape.</summary>
    static readonly SKColor Surroundings = new(0xff2a1f3d);

    /// <summary>Frames after which something that has stopped counts as standing still.</summary>
    const int Moment = 8;

    static readonly Comparison<Visual> FromBackToFront = (a, b) =>
    {
        int order = a.SortingLayer.CompareTo(b.SortingLayer);
        if (order == 0)
            order = a.SortingOrder.CompareTo(b.SortingOrder);
        if (order == 0)
            order = b.SortedDepth.CompareTo(a.SortedDepth);
        return order != 0 ? order : a.Arrival.CompareTo(b.Arrival);
    };

    static readonly Action<Component, Painter> DrawVisual = (visual, painter) => ((Visual)visual).Draw(painter);

    /// <summary>
    /// Milliseconds for which the graphics library keeps what it has made for itself: large copies for one frosted window.
    /// </summary>
    const int Idle = 1000;

    readonly List<Visual> _visuals = [];
    readonly List<Camera> _cameras = [];
    readonly List<Canvas> _canvases = [];
    readonly List<Frost> _frosts = [];
    readonly List<(Camera Camera, RenderTexture Target, int Layers)> _requests = [];
    readonly ConcurrentQueue<PictureTexture> _fresh = new();
    readonly Painter _painter = new(app);
    readonly Masking _masking = new();
    readonly Tracks _tracks = new();
    PictureTexture? _uploading;
    GRContext? _gpu,
        _warm;
    Canvas? _skipsTo;
    int _arrivals,
        _settles,
        _requested;

    bool _unsorted,
        _hasDrawn,
        _isUntidy;

    /// <summary>The first camera that draws, or none.</summary>
    public Camera? MainCamera => _cameras.Count > 0 ? _cameras[0] : null;

    /// <summary>Whether a graphics card draws.</summary>
    public bool HasCard => _gpu != null;

    /// <summary>Images of drawings, kept in the size in which they show.</summary>
    public Prints Prints { get; } = new(app);

    /// <summary>Whether other threads draw something that the next picture will show.</summary>
    public bool IsBusy => Prints.IsBusy || _painter.CloseUps.IsBusy || _frosts.Exists(static frost => frost.IsBusy);

    /// <summary>What hid everything behind it in the last picture. While it does, the rest need not be drawn.</summary>
    internal Frost? Cover { get; set; }

    /// <summary>Says that something stands in another layer or at another place in it.</summary>
    public void OrderChanged()
    {
        _unsorted = true;
        app.World.Changed();
    }

    /// <summary>
    /// Brings a picture to the graphics card little by little, before it is shown: all at once it would hold up a frame. Any
    /// thread may ask.
    /// </summary>
    public PictureTexture Bring(PictureTexture texture)
    {
        _fresh.Enqueue(texture);
        return texture;
    }

    public void Dispose()
    {
        Prints.Dispose();
        _painter.Dispose();
        _tracks.Dispose();
    }

    /// <summary>
    /// A scene has gone, or what covered one: with the next picture all goes that only it has shown. The graphics library would keep
    /// textures for others of the same size, which never come.
    /// </summary>
    public void Tidy() => _isUntidy = true;

    /// <summary>Lets go of a scene that has gone, and of the drawings of which its pictures were made.</summary>
    internal void LetGoOfScene()
    {
        _painter.CloseUps.LetGo(patience: 0);
        _tracks.LetGo();
    }

    /// <summary>
    /// Draws once, out of sight, in each way that a card has to learn first: that takes it up to a fifth of a second, which
    /// nobody must notice in the middle of a movement.
    /// </summary>
    internal void WarmUp()
    {
        if (_gpu == null || _gpu == _warm)
            return;
        _warm = _gpu;
        const int size = 64;
        var info = new SKImageInfo(size, size);
        using var surface = SKSurface.Create(_gpu, false, info);
        using var picture = new PictureTexture(
            "sample",
            () =>
            {
                using var blank = SKSurface.Create(info);
                return blank.Snapshot();
            }
        );
        _painter.Begin(surface.Canvas, _gpu);
        _painter.EnterPixels();
        Material[] samples =
        [
            new(),
            new() { [Effect.Grayscale] = .5f },
            new() { [Effect.Grayscale] = .5f, [Effect.Tolerance] = .5f },
            new() { [Effect.SwapBlend] = 1 },
            new() { [Effect.Shine] = .5f },
        ];
        foreach (var sample in samples)
            _painter.Draw(new Sprite(picture), new(0, -size, size, size), Colour.White.Fade(.9f), sample);
        Shade.WarmUp(_painter.Finish(), info.Rect);
        Frost.WarmUp(_gpu);
        _gpu.Flush();
    }

    internal void Add(Visual visual)
    {
        if (visual.Arrival == 0)
            visual.Arrival = ++_arrivals;
        _visuals.Add(visual);
        if (visual is Canvas canvas)
            _canvases.Add(canvas);
        OrderChanged();
    }

    internal void Remove(Visual visual)
    {
        _visuals.Remove(visual);
        if (visual is Canvas canvas)
            _canvases.Remove(canvas);
    }

    internal void Add(Frost frost) => _frosts.Add(frost);

    internal void Remove(Frost frost) => _frosts.Remove(frost);

    internal void Add(SpriteMask mask) => _masking.Masks.Add(mask);

    internal void Remove(SpriteMask mask) => _masking.Masks.Remove(mask);

    internal void Add(Camera camera)
    {
        _cameras.Add(camera);
        SortCameras();
    }

    internal void Remove(Camera camera)
    {
        _cameras.Remove(camera);
        app.World.Changed();
    }

    internal void SortCameras()
    {
        _cameras.Sort(static (a, b) => a.Depth.CompareTo(b.Depth));
        app.World.Changed();
    }

    /// <summary>
    /// Lets a camera draw into a texture. If the frame is not drawn, nothing has changed and the texture is still right.
    /// </summary>
    internal void Request(Camera camera, RenderTexture target)
    {
        if (_requested != app.Clock.Frame)
            _requests.Clear();
        _requested = app.Clock.Frame;
        _requests.Add((camera, target, camera.LayerMask));
    }

    /// <summary>
    /// Fills the list with all canvases that can be seen, each with the camera that draws it, the foremost first.
    /// </summary>
    internal void ListCanvases(List<(Canvas, Camera?)> seen)
    {
        Sort();
        seen.Clear();
        for (int i = _visuals.Count - 1; i >= 0; i--)
            if (_visuals[i] is Canvas { Root.Mode: CanvasMode.Overlay } overlay)
                seen.Add((overlay, null));
        for (int c = _cameras.Count - 1; c >= 0; c--)
        for (int i = _visuals.Count - 1; i >= 0; i--)
            if (_visuals[i] is Canvas canvas && canvas.IsSeenBy(_cameras[c], _cameras[c].LayerMask))
                seen.Add((canvas, _cameras[c]));
    }

    /// <summary>
    /// Asks for one more picture when nothing has moved for a moment: then everything is drawn as sharp as it can be.
    /// </summary>
    internal void Settle() => _settles = app.Clock.Frame + Moment;

    /// <summary>Gives every canvas its size and lays out what is in it.</summary>
    internal void Arrange()
    {
        if (_settles == app.Clock.Frame)
            app.World.Changed();
        for (int i = 0; i < _canvases.Count; i++)
            _canvases[i].Arrange();
    }

    internal void Draw(ISurface surface)
    {
        // What other cameras draw shows in more than one place.
        bool isAnew = app.World.IsAnew || _requests.Count > 0 || _cameras.Exists(static one => one.Target != null);
        app.World.IsChanged = app.World.IsAnew = false;
        Prints.NextFrame();
        Sort();
        var canvas = surface.Begin();
        (_gpu, _hasDrawn) = (surface.Gpu, true);
        _painter.CloseUps.Begin(_gpu);
        DrawTextures(_gpu);
        for (int i = 0; i < _frosts.Count; i++)
            _frosts[i].Look(this, _gpu);
        canvas.ResetMatrix();
        var pixels = app.Screen.Pixels;
        // Without a card each filling of the whole window costs as much as a tenth of a picture.
        if (
            _gpu != null
            || !_cameras.Exists(static camera => camera is { Target: null, Background.Alpha: 1 })
            || pixels.Min != Vector2.Zero
        )
            canvas.Clear(Surroundings);
        canvas.Save();
        canvas.ClipRect(SKRect.Create(pixels.Min.X, pixels.Min.Y, pixels.Width, pixels.Height));
        _painter.Begin(canvas, _gpu);
        _tracks.Begin();
        _painter.Tracks = _gpu == null ? _tracks : null;
        _skipsTo = Cover is { HidesAll: true } ? Cover.Canvas : null;
        Cover = null;
        DrawScreen(pixels);
        // The canvas of the cover has gone, or its camera.
        if (_skipsTo != null)
        {
            _skipsTo = null;
            DrawScreen(pixels);
        }
        _painter.Finish().Restore();
        _painter.Tracks = null;
        surface.Present(isAnew ? null : _tracks.FindMoved());
        _painter.SwitchOffFailed();
        _painter.CloseUps.End();
        if (_isUntidy)
            LetGo();
    }

    /// <summary>Lets go of all that the last picture did not show.</summary>
    void LetGo()
    {
        Prints.LetGo(patience: 0);
        _painter.CloseUps.LetGo(patience: 0);
        _gpu?.PurgeUnlockedResources(scratchResourcesOnly: true);
        Task.Run(FreedMemory.Return);
        _isUntidy = false;
    }

    /// <summary>Draws what lies behind a part of the interface, as large as the canvas.</summary>
    internal void DrawBehind(Frost viewer, SKCanvas canvas, SKSizeI size)
    {
        canvas.Clear(Surroundings);
        _painter.Begin(canvas, _gpu);
        (_painter.Viewer, _painter.IsDone) = (viewer, false);
        DrawScreen(new(0, 0, size.Width, size.Height));
        (_painter.Viewer, _painter.IsDone) = (null, false);
        _painter.Finish();
    }

    void DrawScreen(Box pixels)
    {
        _painter.Screen = SKRect.Create(pixels.Min.X, pixels.Min.Y, pixels.Width, pixels.Height);
        foreach (var camera in _cameras)
            if (camera.Target == null)
                Draw(camera, pixels, camera.LayerMask);
        _painter.View = ScreenToPixels(pixels);
        foreach (var visual in _visuals)
            if (visual is Canvas { Root.Mode: CanvasMode.Overlay } && !IsHidden(visual))
                _painter.Try(visual, DrawVisual);
    }

    bool IsHidden(Visual visual)
    {
        if (_painter.Viewer is { } viewer)
            return _painter.IsDone || !viewer.SeesInterface && visual is Canvas canvas && !IsAmongThings(canvas);
        if (visual == _skipsTo)
            _skipsTo = null;
        return _skipsTo != null;
    }

    /// <summary>Whether it is a part of the world, and not interface in front of it.</summary>
    static bool IsAmongThings(Canvas canvas) => canvas.Root is { Mode: CanvasMode.World, SortingLayer: SortingLayer.Default };

    static Matrix4x4 ScreenToPixels(Box pixels)
    {
        float scale = pixels.Height / Screen.Height;
        return Matrix4x4.CreateTranslation(0, -Screen.Height, 0)
            * Matrix4x4.CreateScale(scale, -scale, 1)
            * Matrix4x4.CreateTranslation(pixels.Min.X, pixels.Min.Y, 0);
    }

    /// <summary>
    /// Called once a frame: hands one tile of a new picture to the graphics card, and lets go of what it needs no more.
    /// </summary>
    internal void Upload()
    {
        if (app.Clock.Frame % Time.FrameRate == 0)
            _gpu?.PurgeUnusedResources(Idle);
        // Only looking at the first of the queue would make it keep the texture long after it has gone.
        while (_hasDrawn && (_uploading != null || _fresh.TryDequeue(out _uploading)))
        {
            if (_gpu != null && !_uploading.IsOn(_gpu))
            {
                _uploading.UploadNext(_gpu);
                break;
            }
            _uploading = null;
        }
    }

    void DrawTextures(GRContext? gpu)
    {
        foreach (var camera in _cameras)
            if (camera.Target != null)
                Request(camera, camera.Target);
        foreach (var (camera, target, layers) in _requests)
        {
            // Its scene may have gone since it was asked, and drawing would bring the freed pixels back.
            if (!camera.Exists())
                continue;
            var canvas = target.Begin(gpu);
            canvas.ResetMatrix();
            canvas.Clear();
            _painter.Begin(canvas, gpu);
            // It may have got another target since it was asked; the shape of its view comes from this one.
            var now = camera.Target;
            camera.Target = target;
            Draw(camera, new(Vector2.Zero, target.Size), layers);
            camera.Target = now;
            _painter.Finish();
        }
        _requests.Clear();
    }

    void Draw(Camera camera, Box pixels, int layers)
    {
        _painter.View = camera.ToPixels(pixels);
        camera.Finish?.Begin(_painter.Canvas);
        if (camera.Background.Alpha > 0)
            _painter.Canvas.DrawColor(camera.Background.Bytes);
        foreach (var visual in _visuals)
            if (visual.IsSeenBy(camera, layers) && !IsHidden(visual) && _masking.Allow(_painter, visual))
                _painter.Try(visual, DrawVisual);
        _masking.End(_painter);
        camera.Finish?.End(_painter.Canvas, SKRect.Create(pixels.Min.X, pixels.Min.Y, pixels.Width, pixels.Height));
    }

    void Sort()
    {
        foreach (var visual in _visuals)
        {
            float depth = visual.Transform.Position.Z;
            _unsorted |= depth != visual.SortedDepth;
            visual.SortedDepth = depth;
        }
        if (_unsorted)
            _visuals.Sort(FromBackToFront);
        _unsorted = false;
    }
}
