namespace Mirvane.Foundation;

public enum InitializationState
{
    Waiting,
    InProgress,
    Success,
    Failed,
}

/// <summary>Runs initializers one after the other, once. Each has an equal share of the progress.</summary>
public sealed class InitializationPipeline(params IEnumerable<IInitializer> initializers) : IInitializer
{
    readonly List<IInitializer> _initializers = [.. initializers];

    public InitializationState State { get; private set; }

    public void AddInitializer(IInitializer initializer) => _initializers.Add(initializer);

    /// <summary>A second call is no error: it ends at once.</summary>
    public async Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
    {
        if (State != InitializationState.Waiting)
        {
            Log.Info($"[InitializationPipeline] already {Describe(State)}");
            return;
        }
        State = InitializationState.InProgress;
        try
        {
            progress?.Report(0);
            for (int i = 0; i < _initializers.Count; i++)
            {
                await _initializers[i].InitializeAsync(ct, progress == null ? null : new Share(progress, i, _initializers.Count));
                ct.ThrowIfCancellationRequested();
            }
            progress?.Report(1);
            State = InitializationState.Success;
        }
        catch
        {
            State = InitializationState.Failed;
            throw;
        }
    }

    static string Describe(InitializationState state) =>
        state switch
        {
            InitializationState.InProgress => "in progress",
            InitializationState.Success => "ininitialized",
            _ => "failed initialization",
        };

    /// <summary>One initializer's part of the whole progress.</summary>
    sealed class Share(IProgress<float> whole, int index, int count) : IProgress<float>
    {
        public void Report(float value) => whole.ReportLerped((float)index / count, (index + 1f) / count, value);
    }
}
