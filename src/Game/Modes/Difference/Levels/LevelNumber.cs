namespace Code.Difference;

/// <summary>Writes "Level 3" in the player's language. After a win the old number stays where it stands.</summary>
public sealed class LevelNumber(Label label, IDifferenceProgress progress, ILocalization texts) : IInitializable
{
    readonly int _number = progress.GetIter() + 1;

    public void Initialize() => texts.Write(label, "ui_level_number", _number);
}
