namespace Roamly.Engine;

/// <summary>
/// One running game: owns the modules of the engine and runs the frame. Everything happens on the thread that made it; a test can
/// have an app of its own on each thread.
/// </summary>
public sealed class App : IDisposable
{
    /// <summary>Seconds without any input after which nobody seems to be there.</summary>
    const double Patience = 60;

    [ThreadStatic]
    static App? _current;

    readonly SynchronizationContext? _before = SynchronizationContext.Current;
    double _lastInput;

    /// <param name="dataFolder">
    /// Where everything is kept that outlives the run; it need not exist yet. Without one, saved values are forgotten at the end.
    /// </param>
    public App(string? dataFolder = null)
    {
        if (_current != null)
            throw new InvalidOperationException("An app runs on this thread already.");
        _current = this;
        Store = new(dataFolder == null ? null : Path.Combine(dataFolder, "saved.json"));
        Clock = new();
        Queue = new(Clock);
        Routines = new(Clock);
        Motion = new(Clock);
        World = new();
        DataFolder = dataFolder ?? Path.Combine(Path.GetTempPath(), $"roamly-{Guid.NewGuid():N}");
        Content = new(Queue, World.Scenes, Path.Combine(DataFolder, "bundles"));
        Content.AddLoader("Sound", static bag => new AudioClip(bag.Key, bag.Bytes));
        Content.AddLoader<Texture>("Image", bag => Renderer!.Bring(PictureTexture.Decode(bag)));
        Content.AddLoader("Image", static bag => new Sprite(bag.Load<Texture>(bag.Key)));
        Screen = new();
        Input = new(RawInput);
        Renderer = new(this);
        Interface = new(this);
        Picking = new(this);
        Screen.Resized += World.Changed;
        World.Scenes.Unloaded += _ => Renderer.Tidy();
        SynchronizationContext.SetSynchronizationContext(Queue);
    }

    /// <summary>The app of this thread.</summary>
    public static App Current => _current ?? throw new InvalidOperationException("No app runs on this thread.");

    /// <summary>Raised when the window gains or loses the keyboard.</summary>
    public event Action<bool>? FocusChanged;

    public Store Store { get; }
    public Clock Clock { get; }
    public FrameQueue Queue { get; }
    public Routines Routines { get; }
    public Motion Motion { get; }
    public World World { get; }
    public ContentSystem Content { get; }
    public Screen Screen { get; }
    public RawInput RawInput { get; } = new();
    public Input Input { get; }
    public Renderer Renderer { get; }
    public InterfaceEvents Interface { get; }
    public Picking Picking { get; }
    public Computer Computer { get; } = new();
    public Composition Composition { get; } = new();

    /// <summary>Where sounds are heard; nowhere, if none is set.</summary>
    public AudioDevice? Audio { get; set; }

    /// <summary>The folder of everything that outlives the run.</summary>
    public string DataFolder { get; }

    public bool HasFocus { get; private set; } = true;

    /// <summary>
    /// Whether nobody plays now: another program is in front, or no key, finger or mouse has moved for a minute.
    /// </summary>
    public bool IsResting => !HasFocus || Clock.RealNow - _lastInput > Patience;

    /// <summary>Whether the last frame has changed nothing that can be seen.</summary>
    internal bool IsStill { get; private set; }

    /// <summary>Whether the game has asked to end.</summary>
    public bool IsEnding { get; private set; }

    /// <summary>One frame, in the order on which the whole game relies.</summary>
    /// <param name="seconds">Real time since the last one.</param>
    /// <param name="surface">Where to draw if anything has changed.</param>
    public void Frame(double seconds, ISurface? surface = null)
    {
        if (RawInput.Events.Count > 0)
            _lastInput = Clock.RealNow;
        Clock.Advance(seconds, IsResting);
        Queue.Run(Moment.FixedStep);
        Input.Update();
        Interface.Update();
        Picking.Update();
        RawInput.Clear();
        // What a click has made has its size before its first frame.
        Renderer.Arrange();
        World.StartNewcomers();
        World.Update();
        Queue.Run(Moment.Update);
        Routines.Update();
        Motion.Update();
        World.LateUpdate();
        Queue.Run(Moment.EndOfFrame);
        Renderer.Arrange();
        IsStill = !World.IsChanged;
        if (surface != null && World.IsChanged)
            Renderer.Draw(surface);
        World.Sweep();
        Renderer.Upload();
        Store.Update();
    }

    public void SetFocus(bool focused)
    {
        if (HasFocus == focused)
            return;
        HasFocus = focused;
        FocusChanged?.Invoke(focused);
        // The system may end a program that nobody looks at.
        if (!focused)
            Store.Save();
    }

    /// <summary>
    /// Gives back the memory of all that has gone, and lets the graphics card get ready for what comes. For when nobody sees that
    /// it takes longer than a frame.
    /// </summary>
    public async Task Tidy()
    {
        Renderer.WarmUp();
        // Whoever has work to end in this frame still knows the scene that has gone.
        await Step.NextFrame();
        Renderer.LetGoOfScene();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        // The graphics library gives back what it held for objects that have gone a moment after them.
        await Task.Run(static () =>
        {
            GC.WaitForPendingFinalizers();
            FreedMemory.Return();
        });
    }

    /// <summary>Ends the program after this frame.</summary>
    public void End() => IsEnding = true;

    /// <summary>Ends everything that lives, scene by scene, the persistent objects last.</summary>
    public void Dispose()
    {
        if (_current != this)
            return;
        World.Scenes.UnloadAll();
        foreach (var root in World.Scenes.Persistent.Roots.Reverse().ToArray())
            World.DestroyNow(root);
        Store.Save();
        Audio?.Dispose();
        Renderer.Dispose();
        Content.Dispose();
        SynchronizationContext.SetSynchronizationContext(_before);
        _current = null;
    }
}
