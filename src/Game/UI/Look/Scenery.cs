using SkiaSharp;

namespace Code.UI.Look;

/// <summary>
/// What fills a window of any width: backdrop, town, awning, counter. It is laid out anew when the window gets another shape, and
/// its layers drift, float and rock.
/// </summary>
public sealed class Scenery : Component
{
    const float FloatTime = 6,
        RockTime = 3;

    /// <summary>
    /// It reaches a little further than the window, so that it need not be drawn anew for each unit of a wider one.
    /// </summary>
    const float Margin = 240,
        Widest = (Art.Vista.Widest - Art.Vista.Column) / 2;

    /// <summary>Degrees by which a boat rocks at once without a graphics card: its mast moves by half a pixel.</summary>
    const float RockStep = .4f;

    readonly List<(Art.BackdropLayer Layer, RectTransform Rect, Vector2 Home)> _moving = [];
    Art.Vista? _vista;

    /// <summary>What a window shows, from back to front.</summary>
    public Func<Art.Vista, IEnumerable<Art.BackdropLayer>> Layers = static _ => [];

    /// <summary>What light falls on a layer.</summary>
    public Func<Art.BackdropLayer, Colour> Light { get; set; } = static _ => Colour.White;

    /// <summary>Shows other layers, such as those of another time of the day.</summary>
    public void Refresh() => Lay(Vista);

    /// <summary>Draws everything on other threads, so that it can show at once: a town takes longer than a frame.</summary>
    public Task Prepare() => Prepare(Vista);

    /// <summary>The same for a drawing that is only about to reach across the window.</summary>
    public static Task Prepare(Art.Drawing drawing, Func<Art.Vista, SKRect> place)
    {
        var box = place(Vista);
        return App.Current.Renderer.Prints.Prepare(new Drawn(drawing), new(box.Width, box.Height));
    }

    protected override void OnEnabled()
    {
        App.Current.Screen.Resized += Fit;
        if (_vista != Vista)
            Lay(Vista);
    }

    protected override void OnDisabled() => App.Current.Screen.Resized -= Fit;

    protected override void OnUpdate()
    {
        if (!Idle.IsTurn)
            return;
        float now = (float)Idle.Now;
        foreach (var (layer, rect, home) in _moving)
        {
            float width = layer.Box.Width,
                phase = home.X * .7f;
            rect.AnchoredPosition =
                home
                + new Vector2(
                    layer.Drift == 0 ? 0 : (layer.Drift * now % width + width) % width,
                    layer.Float * Idle.Swing(FloatTime, phase)
                );
            rect.LocalAngle = Rocked(layer.Rock * Idle.Swing(RockTime, phase));
        }
    }

    static float Rocked(float angle) => App.Current.Renderer.HasCard ? angle : MathF.Round(angle / RockStep) * RockStep;

    static Art.Vista Vista
    {
        get
        {
            var seen = Art.Vista.For(App.Current.Screen.Width, Screen.Height);
            return seen.Wide ? new(Math.Min(MathF.Ceiling(seen.Side / Margin) * Margin, Widest)) : seen;
        }
    }

    /// <summary>Until it is drawn for a wider window, it is stretched a little: nobody sees its edges.</summary>
    void Fit()
    {
        if (_vista == Vista)
            return;
        Transform.LocalScale = new(MathF.Max(1, Vista.Width / _vista!.Value.Width));
        FitAsync(Vista).Forget();
    }

    /// <summary>What is there stays until the new one is ready.</summary>
    async Task FitAsync(Art.Vista vista)
    {
        await Prepare(vista);
        if (this.Exists() && vista == Vista && vista != _vista)
            Lay(vista);
    }

    Task Prepare(Art.Vista vista) =>
        Step.All([
            .. Layers(vista)
                .Select(static layer => (layer.Drawing, Size: new Vector2(layer.Box.Width, layer.Box.Height)))
                .Distinct()
                .Select(static layer => App.Current.Renderer.Prints.Prepare(new Drawn(layer.Drawing), layer.Size)),
        ]);

    void Lay(Art.Vista vista)
    {
        _vista = vista;
        Transform.LocalScale = new(1);
        _moving.Clear();
        foreach (var child in Transform.Children)
            child.Object.Destroy();
        foreach (var layer in Layers(vista))
            Add(layer, vista);
    }

    void Add(Art.BackdropLayer layer, Art.Vista vista)
    {
        var whole = Object.Group(layer.Drawing.GetType().Name, layer.Box);
        // What drifts comes in from the left while it leaves on the right.
        float first = layer.Drift == 0 ? layer.Box.Left : layer.Box.Left - layer.Box.Width * Copies(layer.Box.Left - vista.Left);
        for (float x = first; x == first || layer.Drift != 0 && x < vista.Right; x += layer.Box.Width)
        {
            var image = whole.Image(layer.Drawing, SKRect.Create(x, layer.Box.Top, layer.Box.Width, layer.Box.Height));
            (image.TakesHits, image.Colour) = (false, Light(layer));
        }
        if (layer.Drift != 0 || layer.Float != 0 || layer.Rock != 0)
            _moving.Add((layer, whole.Rect, whole.Rect.AnchoredPosition));

        int Copies(float room) => 1 + (int)MathF.Ceiling(room / layer.Box.Width);
    }
}
