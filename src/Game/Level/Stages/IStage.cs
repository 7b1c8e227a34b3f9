namespace Code.Core.GamePart;

/// <summary>Where the player is in a level that is played in stages.</summary>
public interface IStage
{
    /// <summary>Raised when a stage ends, before <see cref="CurrentStage"/> grows.</summary>
    event Action OnStageComplete;

    /// <summary>How many stages are done.</summary>
    int CurrentStage { get; }

    int TotalStage { get; }
}
