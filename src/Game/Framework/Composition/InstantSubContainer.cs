namespace Code.Utility;

/// <summary>
/// A container that is made and filled at once, behind some services that it shows outside. Read as a sentence:
/// <c>Container.FromInstantSubContainer().WithInstaller&lt;Downloads&gt;().WithKernel().Bind&lt;IDownloads&gt;()</c>.
/// </summary>
public sealed class InstantSubContainer(Container parent)
{
    public Container Container { get; } = parent.CreateChild();

    public InstantSubContainer WithInstaller<T>(params object?[] arguments)
        where T : InstallerBase
    {
        Container.Install<T>(arguments);
        return this;
    }

    /// <summary>For the few bindings that need no installer of their own.</summary>
    public InstantSubContainer With(Action<Container> install)
    {
        install(Container);
        return this;
    }

    /// <summary>Lets the parent run the hooks of what is inside, together with its own and at this place among them.</summary>
    public InstantSubContainer WithKernel()
    {
        parent.RunHooksOf(Container);
        return this;
    }

    /// <summary>Offers a service from inside to the parent.</summary>
    public Binding Bind<T>() => Bind(typeof(T));

    /// <summary>Offers services from inside to the parent, each as it is bound inside.</summary>
    public Binding Bind(params Type[] contracts) => parent.Bind(contracts).FromResolve(Container);
}
