namespace Mirvane.Foundation;

/// <summary>A piece of start-up work that takes its time.</summary>
public interface IInitializer
{
    /// <param name="progress">Hears values from 0 to 1.</param>
    Task InitializeAsync(CancellationToken ct, IProgress<float>? progress);
}
