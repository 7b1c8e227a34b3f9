namespace Code.UI.Element;

/// <summary>Lets the button breathe that the screen is about.</summary>
public sealed class PlayButtonScaler : Component
{
    protected override void OnUpdate()
    {
        if (Idle.IsTurn)
            Transform.LocalScale = new(
                float.Lerp(1, UIAnimationData.MainPlayButton.MaxScale, Idle.Way(UIAnimationData.MainPlayButton.Duration))
            );
    }
}
