namespace Code.Modes.Stages;

/// <summary>The stage that is played.</summary>
public interface IGamePartStage
{
    /// <summary>Raised when the next one has begun.</summary>
    event Action? OnStateUpgrade;

    /// <summary>Raised when nothing is left to find in it.</summary>
    event Action? OnStateCompleted;

    StageData CurrentStage { get; }
}

/// <summary>Leads from stage to stage.</summary>
public interface IGamePartStageAdvance : IGamePartStage
{
    StageData[] Stages { get; }

    /// <summary>The index of the present one.</summary>
    int CurrentIter { get; }

    void Upgrade();

    /// <summary>Looks whether the stage is done.</summary>
    void ItemPicked(IPickableItem? item);
}
