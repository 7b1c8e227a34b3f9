namespace Code.Core;

/// <summary>Takes the colours from a thing, or gives them back.</summary>
public sealed class DailyItemGrayscaleController : Component
{
    static readonly int GrayscaleProperty = Effect.Named("_Grayscale"),
        ToleranceProperty = Effect.Named("_Tolerance");

    readonly PropertyBlock _propertyBlock = new();

    public SpriteRenderer Renderer = null!;

    /// <summary>How much strong colours resist.</summary>
    public float Tolerance;

    public float Grayscale
    {
        get;
        set
        {
            field = value;
            // Others have values of their own in the same block.
            Renderer.GetProperties(_propertyBlock);
            _propertyBlock[GrayscaleProperty] = value;
            _propertyBlock[ToleranceProperty] = Tolerance;
            Renderer.SetProperties(_propertyBlock);
        }
    }
}
