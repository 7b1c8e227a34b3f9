namespace Code.Utility;

/// <summary>Lets scenes see the services that the start-up steps have made.</summary>
public sealed class ContextParentsSetuper
{
    readonly List<Container> _scenesContainers = [];

    public void AddParentContainerForScenes(Container container) => _scenesContainers.Add(container);

    /// <summary>Puts the next scenes under the containers that were added, and under one of their own if there is one.</summary>
    public void PrepareSceneContext(Container? own = null) =>
        App.Current.Composition.SceneParents = own == null ? _scenesContainers : [own, .. _scenesContainers];
}
