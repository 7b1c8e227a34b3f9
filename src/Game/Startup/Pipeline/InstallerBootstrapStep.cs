namespace Code.Bootstrap;

/// <summary>Installs services for the rest of the run and leads them through their start.</summary>
public sealed class InstallerBootstrapStep<TInstaller> : IBootstrapStep
    where TInstaller : InstallerBase
{
    public bool CreateSubcontainer => true;

    public async Task RunAsync(Container container, CancellationToken ct, IProgress<float>? progress)
    {
        progress?.Report(0);
        container.Install<TInstaller>();
        container.ResolveRoots();
        // In the next frame the container's kernel starts, so that everything is initialized when this goes on.
        await Step.NextFrame(ct);
        await container.ResolveOwn<IAsyncInitializable>().InitializeAllAsync(ct, mean => progress?.Report(mean));
        ct.ThrowIfCancellationRequested();
        foreach (var one in container.ResolveOwn<ILateInitializable>())
            one.LateInitialize();
        progress?.Report(1);
    }
}
