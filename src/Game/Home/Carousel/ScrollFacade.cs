namespace Code.Airplane;

/// <summary>The arrows beside the photo.</summary>
public sealed class ScrollFacade : Component
{
    public Button PreviousButton { get; set; } = null!;

    public Button NextButton { get; set; } = null!;

    /// <summary>Fades the arrow back.</summary>
    public CanvasGroup PreviousButtonGroup { get; set; } = null!;
}
