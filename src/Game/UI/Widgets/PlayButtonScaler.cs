using Code.Data;

namespace Code.UI.Element;

/// <summary>Lets the button breathe that the screen is about.</summary>
public sealed class PlayButtonScaler : Component
{
    protected override void OnUpdate()
    {
        if (!Idle.IsTurn)
            return;
        float breath = (1 + Idle.Swing(2 * UIAnimationData.MainPlayButton.Duration)) / 2;
        Transform.LocalScale = new(float.Lerp(1, UIAnimationData.MainPlayButton.MaxScale, breath));
    }
}
