namespace Code.Airplane;

/// <summary>The button below the card in front. It also tells how far the player has come there.</summary>
public sealed class PlayFacade : PlayButtons
{
    /// <summary>On places that are finished.</summary>
    public SceneObject Complete = null!;

    /// <summary>How much has been found, on those that are not.</summary>
    public SceneObject Stats = null!;

    public Label Counter = null!;

    public void SetActive(int found, int all)
    {
        Show(isLocked: false, isComplete: false);
        Counter.Text = $"{found} / {all}";
    }

    public void SetCompleted() => Show(isLocked: false, isComplete: true);

    public void SetLocked() => Show(isLocked: true, isComplete: false);

    void Show(bool isLocked, bool isComplete)
    {
        Button.Object.IsActive = !isLocked;
        LockedButton.Object.IsActive = isLocked;
        Complete.IsActive = isComplete;
        Stats.IsActive = !isLocked && !isComplete;
    }
}
