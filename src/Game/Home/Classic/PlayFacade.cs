namespace Code.Airplane;

/// <summary>The button below the card in front. It also tells how far the player has come there.</summary>
public sealed class PlayFacade : Component, IPlayFacade
{
    public event Action? AnimationComplete;

    public Button Button = null!;

    /// <summary>Looks switched off, and tells when pressed why.</summary>
    public Button LockedButton = null!;

    /// <summary>On places that are finished.</summary>
    public SceneObject Complete = null!;

    /// <summary>How much has been found, on those that are not.</summary>
    public SceneObject Stats = null!;

    public Label Counter = null!;

    public ClipPlayer Animation = null!;

    public ClipPlayer GetAnimation() => Animation;

    public Button GetButton() => Button;

    public void OnAnimationComplete() => AnimationComplete?.Invoke();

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
