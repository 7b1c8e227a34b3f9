namespace Code.Bootstrap;

/// <summary>One step of the start-up. It is created when its turn comes and disposed, if it can be, when it has ended.</summary>
public interface IBootstrapStep
{
    /// <summary>Whether it works in a container of its own, below that of the step before. Later steps go on with it.</summary>
    bool CreateSubcontainer { get; }

    /// <param name="container">Its own one, or that of the step before.</param>
    /// <param name="progress">Gets the step's own progress, from 0 to 1.</param>
    Task RunAsync(Container container, CancellationToken ct, IProgress<float>? progress);
}
