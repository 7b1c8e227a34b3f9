namespace Code.Tutorial;

/// <summary>Knows whether the player has been shown how to play.</summary>
public interface ITutorialStateTracker
{
    /// <summary>Raised when that is done.</summary>
    event Action CompleteTutorial;

    bool IsCompleted();
}

public interface ITutorialStateEditor : ITutorialStateTracker
{
    void MarkAsComplete();
}
