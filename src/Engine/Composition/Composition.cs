namespace Roamly.Engine;

/// <summary>What the containers of an app have in common.</summary>
public sealed class Composition
{
    /// <summary>The context of the whole run, once there is one.</summary>
    public ProjectContext? Project { get; internal set; }

    /// <summary>Under which containers those of new scenes are built. What is added to the list later counts as well.</summary>
    public IReadOnlyList<Container>? SceneParents { get; set; }

    /// <summary>
    /// Called with the container of each new scene, after its installers and before anything in it is initialized.
    /// </summary>
    public event Action<Container>? SceneInstalled;

    internal IEnumerable<Container> ParentsOfScenes => SceneParents ?? (Project == null ? [] : [Project.Container]);

    internal void TellSceneInstalled(Container container) => SceneInstalled?.Invoke(container);
}
