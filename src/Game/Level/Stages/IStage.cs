namespace Code.Core.GamePart;

/// <summary>Where the player is in a level that is played in stages.</summary>
public interface IStage
{
    event Action OnStageComplete;

    int CurrentStage { get; }
    int TotalStage { get; }
}
