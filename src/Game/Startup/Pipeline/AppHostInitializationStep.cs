using Mirvane.Foundation;

namespace Code.Bootstrap;

/// <summary>Starts the publisher's services, on whose configuration every later installer relies.</summary>
public sealed class AppHostInitializationStep : IBootstrapStep
{
    public bool CreateSubcontainer => false;

    public Task RunAsync(Container container, CancellationToken ct, IProgress<float>? progress) => AppHost.InitializeAsync(ct, progress);
}
