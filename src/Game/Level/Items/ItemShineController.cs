namespace Code.Core;

/// <summary>Lets a stripe of light run over an item.</summary>
public sealed class ItemShineController : Component
{
    /// <summary>Where the stripe rests, out of sight.</summary>
    public const float MinOffset = -.5f;

    static readonly int Property = Effect.Named("_Lenght");

    readonly PropertyBlock _propertyBlock = new();

    public SpriteRenderer Renderer = null!;

    /// <summary>Where the stripe is, as a share of the way across the item.</summary>
    public float Length
    {
        get;
        set
        {
            field = value;
            Renderer.GetProperties(_propertyBlock);
            _propertyBlock[Property] = value;
            Renderer.SetProperties(_propertyBlock);
        }
    } = MinOffset;

    public void ResetEffect() => Length = MinOffset;
}
