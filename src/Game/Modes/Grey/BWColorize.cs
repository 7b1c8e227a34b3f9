namespace Code.Core.BWMode;

/// <summary>Takes the colours of the picture, and of all that hides in it. The bar keeps them.</summary>
public sealed class BWColorize(ILevel level, PlaceRequest request) : ILateInitializable
{
    public void LateInitialize()
    {
        var print = GreyPrint.Of(request.Level);
        foreach (var picture in level.GetInstance().GetTransform().Object.GetAllBelow<SpriteRenderer>())
            picture.SharedMaterial = print;
    }
}
