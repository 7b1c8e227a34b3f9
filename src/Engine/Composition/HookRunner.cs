namespace Roamly.Engine;

/// <summary>Called once, in binding order, when a container starts.</summary>
public interface IInitializable
{
    void Initialize();
}

/// <summary>Called in every frame, after the components' updates.</summary>
public interface ITickable
{
    void Tick();
}

/// <summary>Called in every frame, when everything else has moved.</summary>
public interface ILateTickable
{
    void LateTick();
}

/// <summary>
/// Runs the hooks of what is bound in one container: <see cref="IInitializable"/>, <see cref="ITickable"/>,
/// <see cref="ILateTickable"/> and <see cref="IDisposable"/>. Bound in another container itself, it runs them with that one's.
/// </summary>
public sealed class HookRunner(Container container) : IInitializable, ITickable, ILateTickable, IDisposable
{
    readonly List<ITickable> _ticks = [];
    readonly List<ILateTickable> _lateTicks = [];
    readonly List<IDisposable> _disposables = [];
    List<IInitializable>? _initializables;

    /// <summary>Makes everything that has a hook, in binding order.</summary>
    public void Prepare()
    {
        if (_initializables != null)
            return;
        _initializables = [];
        var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
        foreach (var binding in container.Bindings.ToArray())
        {
            if (binding.Contracts.FirstOrDefault(IsHook) is not { } hook || binding.Get(hook) is var one && !seen.Add(one))
                continue;
            Take(binding, one, _initializables);
            Take(binding, one, _ticks);
            Take(binding, one, _lateTicks);
            Take(binding, one, _disposables);
        }
    }

    public void Initialize()
    {
        Prepare();
        Each(_initializables!, static one => one.Initialize());
    }

    public void Tick() => Each(_ticks, static one => one.Tick());

    public void LateTick() => Each(_lateTicks, static one => one.LateTick());

    /// <summary>Ends everything, the last bound first. What was never made needs no end.</summary>
    public void Dispose()
    {
        if (_initializables == null)
            foreach (var binding in container.Bindings)
                if (binding.Instance is { } made)
                    Take(binding, made, _disposables);
        _disposables.Reverse();
        Each(_disposables, static one => one.Dispose());
        _disposables.Clear();
        _ticks.Clear();
        _lateTicks.Clear();
    }

    static bool IsHook(Type contract) =>
        contract == typeof(IInitializable)
        || contract == typeof(ITickable)
        || contract == typeof(ILateTickable)
        || contract == typeof(IDisposable);

    static void Take<T>(Binding binding, object one, List<T> hooks)
    {
        if (binding.Contracts.Contains(typeof(T)) && one is T hook)
            hooks.Add(hook);
    }

    /// <summary>An error in one hook is reported and hurts no other.</summary>
    static void Each<T>(List<T> all, Action<T> hook)
    {
        for (int i = 0; i < all.Count; i++)
            try
            {
                hook(all[i]);
            }
            catch (Exception error)
            {
                Log.Unhandled(error);
            }
    }
}
