namespace Code.Data;

/// <summary>Numbers that several parts of the game have in common.</summary>
public static class Constant
{
    /// <summary>How far a pointer may travel from where it was pressed, in units of the screen, and still tap.</summary>
    public const float ClickTolerance = 25;
}
