namespace Code.UI;

/// <summary>Writes the name of the level, in the player's language.</summary>
public sealed class LevelTitle(Label label, IGameConfig config, ILocalization texts) : IInitializable
{
    public void Initialize() => texts.Write(label, config.GetName);
}
