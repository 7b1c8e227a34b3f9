namespace Roamly.Engine;

/// <summary>Runs the hooks of a container for as long as its object lives, from its first frame on.</summary>
public class Kernel : Component
{
    HookRunner? _hooks;
    bool _isStarted;

    /// <summary>The container whose hooks it runs.</summary>
    public Container Container
    {
        get => field ?? throw new InvalidOperationException($"The context on '{Object.Name}' has not been built yet.");
        private protected set
        {
            field = value;
            _hooks = new(value);
        }
    }

    internal bool IsBuilt => _hooks != null;

    protected internal override void OnFirstFrame() => Start();

    protected internal override void OnUpdate() => _hooks?.Tick();

    protected internal override void OnLateUpdate() => _hooks?.LateTick();

    protected internal override void OnDestroyed() => _hooks?.Dispose();

    /// <summary>Initializes everything now, if that has not happened yet.</summary>
    internal void Start()
    {
        if (_isStarted || _hooks == null)
            return;
        _isStarted = true;
        // On a hidden object it would never have been created, and nobody would end what starts here.
        World.Create(this);
        _hooks.Initialize();
    }

    /// <summary>Makes everything that has a hook, so that a mistake in the composition shows at once.</summary>
    private protected void Prepare() => _hooks!.Prepare();

    void Construct(Container container)
    {
        // A context has built its own container and prepares it when its tree is filled.
        if (IsBuilt)
            return;
        Container = container;
        Prepare();
    }
}
