namespace Code.UI;

/// <summary>
/// One part of a level's interface: it hangs its views into it and binds what drives them. What is built later lies in front;
/// what is bound first begins first.
/// </summary>
public abstract class HudPart : InstallerBase
{
    /// <param name="root">All of the interface, as large as the screen.</param>
    /// <param name="bar">What sinks with the items when they are folded away.</param>
    public abstract void Build(GameUI hud, SceneObject root, SceneObject bar);
}
