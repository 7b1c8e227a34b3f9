namespace Code.Bootstrap;

/// <summary>How far the start-up has come.</summary>
public interface IBootstrapPipeline
{
    event Action<float> OnProgressUpdated;

    /// <summary>Raised when a step has failed that could not help itself: there will be no first scene.</summary>
    event Action OnFailed;

    /// <summary>From 0 to 1.</summary>
    float Progress { get; }
}
