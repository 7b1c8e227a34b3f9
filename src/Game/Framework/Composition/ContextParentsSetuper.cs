namespace Code.Utility;

/// <summary>Lets scenes see the services that the start-up steps have made.</summary>
public sealed class ContextParentsSetuper
{
    readonly List<Container> _scenesContainers = [];

    public void AddParentContainerForScenes(Container container) => _scenesContainers.Add(container);

    /// <summary>Puts the next scenes under the containers that were added.</summary>
    public void PrepareSceneContext() => App.Current.Composition.SceneParents = _scenesContainers;
}
