namespace Code.UI;

/// <summary>
/// One part of a level's interface: it hangs its views into it and binds what drives them. A mode lists the parts that it wants:
/// what stands later in the list lies in front, and begins later.
/// </summary>
public abstract class HudPart : InstallerBase
{
    public abstract void Build(GameUI hud);
}
