namespace Code;

/// <summary>Something in the picture that stirs when it is tapped.</summary>
public sealed class AnimationOnClick : Component
{
    public ClickObserver ClickObserver = null!;
    public ClipPlayer Animation = null!;

    protected override void OnEnabled() => ClickObserver.Click += StartAnimation;

    protected override void OnDisabled() => ClickObserver.Click -= StartAnimation;

    void StartAnimation(bool overUI)
    {
        if (!overUI && !Animation.IsPlaying)
            Animation.Play();
    }
}
