using SkiaSharp;

namespace Code.UI.Look;

/// <summary>A drawing of ours as the engine wants it.</summary>
public sealed record Drawn(Art.Drawing Drawing) : IArtwork
{
    public Vector2 Size => new(Drawing.Size.Width, Drawing.Size.Height);

    public Print Print(float pixelsPerUnit, Vector2 size, ArtState state)
    {
        var (image, target, middle) = Drawing.Print(pixelsPerUnit, new SKSize(size.X, size.Y), (Art.State)state);
        return new(image, target, middle);
    }
}
