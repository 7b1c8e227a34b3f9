namespace Code.Difference;

/// <summary>The part of the interface in which the level is played.</summary>
public sealed class DifferenceGameView : Component
{
    public DifferenceGameSideView Top = null!,
        Bottom = null!;

    /// <summary>The magnifier, with the number that is left or a plus.</summary>
    public HintLook Hint = null!;

    /// <summary>By their numbers: 0 is the first picture.</summary>
    public IReadOnlyList<DifferenceGameSideView> Views => [Top, Bottom];
}
