namespace Code.Bootstrap;

/// <summary>
/// Starts the game: the initializers of the project's container first, then one step after the other. Each step's container
/// stands below that of the step before, so that it sees everything that was made by then.
/// </summary>
public sealed class BootstrapPipeline(
    [Own] IReadOnlyList<IAsyncInitializable> asyncInitializables,
    [Own] IReadOnlyList<ILateInitializable> lateInitializables,
    Container container,
    BootstrapPipelineDescriptor descriptor
) : IBootstrapPipeline, IInitializable, IDisposable
{
    readonly CancellationTokenSource _cts = new();

    public event Action<float>? OnProgressUpdated;
    public event Action? OnFailed;

    public float Progress
    {
        get;
        private set
        {
            // Reports arrive a frame late, when the next step may have begun: the bar never goes back.
            if (value < field || Approximately.Equal(field, value))
                return;
            field = value;
            OnProgressUpdated?.Invoke(value);
        }
    }

    public void Initialize() => StartAsync(_cts.Token).Forget();

    public void Dispose() => _cts.CancelAndDispose();

    async Task StartAsync(CancellationToken ct)
    {
        try
        {
            await RunAsync(ct);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            OnFailed?.Invoke();
            throw;
        }
    }

    async Task RunAsync(CancellationToken ct)
    {
        // Each initializer and each step weighs the same.
        int count = asyncInitializables.Count + descriptor.Steps.Count;
        float weight = count == 0 ? 0 : asyncInitializables.Count / (float)count;
        await asyncInitializables.InitializeAllAsync(ct, mean => Progress = weight * mean);
        ct.ThrowIfCancellationRequested();
        foreach (var one in lateInitializables)
            one.LateInitialize();
        Progress = weight;
        await RunStepsAsync(weight, ct);
        Progress = 1;
    }

    async Task RunStepsAsync(float start, CancellationToken ct)
    {
        var steps = descriptor.Steps;
        var (current, place) = (container, App.Current.Composition.Project!.Transform);
        for (int i = 0; i < steps.Count; i++)
        {
            float from = float.Lerp(start, 1, i / (float)steps.Count),
                to = float.Lerp(start, 1, (i + 1) / (float)steps.Count);
            Progress = from;
            var step = (IBootstrapStep)current.Create(steps[i]);
            try
            {
                if (step.CreateSubcontainer)
                    (current, place) = Open(current, place, steps[i]);
                await step.RunAsync(
                    current,
                    ct,
                    new Progress<float>(value => Progress = float.Lerp(from, to, Math.Clamp(value, 0, 1)))
                );
                ct.ThrowIfCancellationRequested();
            }
            finally
            {
                (step as IDisposable)?.Dispose();
            }
        }
    }

    /// <summary>Makes a step's own container, and the object that runs its hooks for the rest of the run.</summary>
    static (Container, Transform) Open(Container parent, Transform place, Type step)
    {
        string name = (step.IsGenericType ? step.GenericTypeArguments[0] : step).Name.ToSnakeCase();
        var home = new SceneObject($"{name}_context", place);
        var own = parent.CreateChild();
        own.Bind<Kernel>().FromComponentOn(home).AsSingle().Eager();
        return (own, home.Transform);
    }
}
