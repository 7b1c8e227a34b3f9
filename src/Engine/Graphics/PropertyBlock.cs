namespace Roamly.Engine;

/// <summary>
/// Values of effects for one renderer alone, over those of its material. Read the renderer's block, change it and write it back:
/// so everybody keeps what the others have set.
/// </summary>
public sealed class PropertyBlock
{
    internal EffectValues Values = EffectValues.None;

    /// <summary>The value of an <see cref="Effect"/>; no number if the material decides.</summary>
    public float this[int effect]
    {
        get => Values[effect];
        set => Values[effect] = value;
    }
}
