namespace Code.Airplane;

/// <summary>In a list of cards each is its own button, so that none has to come back after a win.</summary>
public sealed class CardPlayFacade : Component, IPlayFacade
{
    public event Action? AnimationComplete;

    public ClipPlayer Animation = null!;

    public ClipPlayer GetAnimation() => Animation;

    public void OnAnimationComplete() => AnimationComplete?.Invoke();
}
