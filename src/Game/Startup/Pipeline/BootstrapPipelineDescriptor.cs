namespace Code.Bootstrap;

/// <summary>The steps of the start-up, in order.</summary>
public sealed class BootstrapPipelineDescriptor
{
    readonly List<Type> _steps = [];

    public IReadOnlyList<Type> Steps => _steps;

    public BootstrapPipelineDescriptor AddStep<TStep>()
        where TStep : IBootstrapStep
    {
        _steps.Add(typeof(TStep));
        return this;
    }

    /// <summary>A step that installs services and waits until they are ready.</summary>
    public BootstrapPipelineDescriptor AddInstallerStep<TInstaller>()
        where TInstaller : InstallerBase => AddStep<InstallerBootstrapStep<TInstaller>>();
}
