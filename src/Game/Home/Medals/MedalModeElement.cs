namespace Code.Airplane;

/// <summary>Where the medal of one mode goes.</summary>
public sealed class MedalModeElement : Component
{
    const float Delay = 1,
        EnableDuration = .35f;

    Tween? _pop;

    /// <summary>The medal itself, in front of its empty place.</summary>
    public SceneObject Front = null!;

    public void SetActive(bool isWon) => Front.IsActive = isWon;

    /// <summary>Takes the medal away, and brings it with a pop.</summary>
    public void PlayEnableAnimation()
    {
        Front.IsActive = true;
        _pop?.Complete();
        Front.Transform.LocalScale = Vector3.Zero;
        _pop = new Sequence().Wait(Delay).Append(Front.Transform.ScaleTo(1, EnableDuration).With(Ease.Back)).Of(this);
    }
}
