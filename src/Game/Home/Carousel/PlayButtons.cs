namespace Code.Airplane;

/// <summary>The button below a carousel that starts the place in front.</summary>
public abstract class PlayButtons : Component, IPlayFacade
{
    public event Action? AnimationComplete;

    public Button Button = null!;

    /// <summary>Looks switched off, and tells when pressed why.</summary>
    public Button LockedButton = null!;

    /// <summary>Brings back all that is hidden after a win.</summary>
    public ClipPlayer Animation = null!;

    public ClipPlayer GetAnimation() => Animation;

    public Button GetButton() => Button;

    public void OnAnimationComplete() => AnimationComplete?.Invoke();

    /// <param name="buttons">What is hidden while the player only watches.</param>
    public void Build(SceneObject buttons, Place place)
    {
        Button = buttons.Button(Art.Button.Main, place, "ui_play", 88, Art.Icons.Play, 92);
        Button.Object.Add<PlayButtonScaler>();
        LockedButton = buttons.Button(Art.Button.Main, place, "ui_locked", 72, Art.Icons.Lock, 84);
        LockedButton.Object.Get<ButtonLook>()!.IsLocked = true;
        Animation = buttons.ComesBack(OnAnimationComplete);
    }
}
