namespace Code.Bootstrap;

/// <summary>How far the start-up has come.</summary>
public interface IBootstrapPipeline
{
    event Action<float> OnProgressUpdated;

    /// <summary>From 0 to 1.</summary>
    float Progress { get; }
}
