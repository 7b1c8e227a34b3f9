/*
 * Waits frame by frame until the whole seconds gone by reach the delay, reporting progress and
 * checking for cancellation in each frame.
 */
namespace Mirvane.Foundation;

/// <summary>Holds up the start for some seconds, counted whole.</summary>
public sealed class DelayInitializer(float delay = 1) : IInitializer
{
    public async Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
    {
        progress?.Report(0);
        double start = Time.RealNow;
        // Math.Floor makes a delay of 1.5 end only at 2 seconds; with 0 the loop is skipped.
        for (double seconds = 0; seconds < delay; seconds = Math.Floor(Time.RealNow - start))
        {
            ct.ThrowIfCancellationRequested();
            progress?.ReportClamped((float)seconds / delay);
            await Step.NextFrame();
        }
        progress?.Report(1);
    }
}
