namespace Code.Airplane;

/// <summary>The button below the photo, and the two that lead back to the place to which the player has come.</summary>
public sealed class PlayHomePhotoFacade : PlayButtons
{
    /// <summary>Shown when the current place lies to the left.</summary>
    public SceneObject BackButton = null!;

    /// <summary>Shown when it lies to the right.</summary>
    public SceneObject ForwardButton = null!;

    /// <param name="way">Less than 0 when the current place lies to the left of the one that is shown.</param>
    public void Show(bool isReached, int way)
    {
        Button.Object.IsActive = isReached;
        LockedButton.Object.IsActive = !isReached;
        BackButton.IsActive = way < 0;
        ForwardButton.IsActive = way > 0;
    }
}
