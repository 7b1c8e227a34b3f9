using Mirvane.Foundation;

namespace Code.Bootstrap;

/// <summary>Brings up the framework: configuration, texts and statistics are there from then on.</summary>
public sealed class AppHostInitializationStep : IBootstrapStep
{
    public bool CreateSubcontainer => false;

    public Task RunAsync(Container container, CancellationToken ct, IProgress<float>? progress) =>
        AppHost.InitializeAsync(ct, progress);
}
