namespace Code.UI.Look;

/// <summary>A picture in its frame. Locked, it loses its colours and lies under a veil.</summary>
public sealed class PhotoLook : Component
{
    static readonly Material Grey = new() { [Effect.Grayscale] = .85f };

    public Image Picture { get; set; } = null!;

    public Image Frame { get; set; } = null!;

    public bool IsLocked
    {
        get;
        set
        {
            field = value;
            Frame.State = value ? ArtState.Disabled : ArtState.Normal;
            Picture.Material = value ? Grey : null;
        }
    }
}
