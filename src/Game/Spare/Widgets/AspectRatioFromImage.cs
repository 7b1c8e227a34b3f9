namespace Code.Utility.UI;

/// <summary>Keeps a rectangle in the shape of the picture that an image shows.</summary>
public sealed class AspectRatioFromImage : Component
{
    public AspectFitter? Fitter { get; set; }

    public Image? Image { get; set; }

    /// <summary>To be called when the image has got another picture.</summary>
    public void UpdateAspect()
    {
        if (Fitter != null && Image?.Sprite is { Size: var size })
            Fitter.Aspect = size.X / size.Y;
    }

    protected override void OnEnabled() => UpdateAspect();
}
