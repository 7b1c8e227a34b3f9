namespace Code.Airplane;

/// <summary>The button below the photo, and the two that lead back to the place to which the player has come.</summary>
public sealed class PlayHomePhotoFacade : Component
{
    /// <summary>The post-win animation has come to its end.</summary>
    public event Action? AnimationComplete;

    public Button Button { get; set; } = null!;

    /// <summary>Looks switched off, and tells when pressed why.</summary>
    public Button LockedButton { get; set; } = null!;

    /// <summary>Shown when the current place lies to the left.</summary>
    public SceneObject BackButton { get; set; } = null!;

    /// <summary>Shown when it lies to the right.</summary>
    public SceneObject ForwardButton { get; set; } = null!;

    /// <summary>Plays the post-win animation.</summary>
    public ClipPlayer Animation { get; set; } = null!;

    /// <param name="way">Less than 0 when the current place lies to the left of the one that is shown.</param>
    public void Show(bool isReached, int way)
    {
        Button.Object.IsActive = isReached;
        LockedButton.Object.IsActive = !isReached;
        BackButton.IsActive = way < 0;
        ForwardButton.IsActive = way > 0;
    }

    public void OnAnimationComplete() => AnimationComplete?.Invoke();
}
