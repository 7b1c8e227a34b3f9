namespace Code.UI.StageComplete;

/// <summary>Knows whether a stage was paid when its last thing was found.</summary>
public interface IStageIncome
{
    /// <summary>
    /// Whether there are coins that the player has already but has not seen yet. Asking counts as showing them.
    /// </summary>
    bool TakePaid();
}
