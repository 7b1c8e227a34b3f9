namespace Code.Bootstrap;

/// <summary>Makes the root of the windows that survive scenes, and the factory that opens them.</summary>
public sealed class GlobalUIInitializationStep(Container parentContainer, GlobalUIInitializationStep.Settings settings)
    : IBootstrapStep
{
    public bool CreateSubcontainer => true;

    public Task RunAsync(Container container, CancellationToken ct, IProgress<float>? progress)
    {
        progress?.Report(0);
        var root = settings.RootPrefab.Create();
        App.Current.World.Scenes.Keep(root);
        parentContainer.InjectTree(root);
        var safeArea = settings.SafeAreaPrefab.Create(root.Transform);
        parentContainer.InjectTree(safeArea);
        // Scenes have factories of their own: this one is only found by its own name.
        container
            .BindInterfaces<WindowFactory>()
            .Except<IWindowFactory>()
            .AsSingle()
            .WithArguments(root.Transform, safeArea.Transform);
        container.ResolveRoots();
        progress?.Report(1);
        return Task.CompletedTask;
    }

    public sealed class Settings
    {
        public required Template RootPrefab,
            SafeAreaPrefab;
    }
}
