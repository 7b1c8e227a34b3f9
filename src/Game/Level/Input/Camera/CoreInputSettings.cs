namespace Code.Core.Input;

/// <summary>How the hands of the player are understood in a level.</summary>
public sealed class CoreInputSettings
{
    /// <summary>Centimetres that a pointer may travel and still tap; beyond them it drags.</summary>
    public float Deadzone = .15f;

    /// <summary>Factor of everything that zooms; at 1 a pinched picture stays under the fingers.</summary>
    public float ZoomSensitivity = 1;
}
