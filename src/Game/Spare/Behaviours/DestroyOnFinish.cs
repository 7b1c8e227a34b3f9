namespace Code.Logic;

/// <summary>Removes its object when the animation is over.</summary>
public sealed class DestroyOnFinish : Component
{
    public ClipPlayer Animation = null!;

    protected override void OnUpdate()
    {
        if (!Animation.IsPlaying)
            Object.Destroy();
    }
}
