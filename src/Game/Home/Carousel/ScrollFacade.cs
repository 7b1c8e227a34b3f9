namespace Code.Airplane;

/// <summary>The arrows beside the photo.</summary>
public sealed class ScrollFacade : Component
{
    public Button PreviousButton = null!;

    public Button NextButton = null!;

    /// <summary>Fades the arrow back.</summary>
    public CanvasGroup PreviousButtonGroup = null!;
}
