using System.Text.Json.Serialization;

namespace Roamly.Illustration;

/// <summary>What an item stands on: the cells around its foot on which its shadow falls, and their colour.</summary>
sealed record Floor(Silhouette Cells, SKColor Colour)
{
    /// <summary>So much of the room for a shadow has to be free, or none looks right.</summary>
    const float Least = .8f;

    public static readonly Floor None = new(Silhouette.Empty, SKColors.Empty);

    /// <summary>Is there room for the short shadow of anything?</summary>
    [JsonIgnore]
    public bool IsWide => Cells.Share(-2, -1, 8, 2) >= Least;

    /// <summary>Takes away all that was drawn where there is no such ground. The canvas counts from the foot.</summary>
    public void Clip(SKCanvas canvas, SKPoint foot)
    {
        using var mask = Cells.Draw();
        using var image = SKImage.FromBitmap(mask);
        // Cells are those of the picture, so that the foot is seldom at the corner of one.
        var corner = Silhouette.CornerOf(foot) - foot;
        // Between the cells the edge is drawn straight, and hard like that of the shadow.
        using var hard = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 4, -1.5f]);
        using var paint = new SKPaint { BlendMode = SKBlendMode.DstIn, ColorFilter = hard };
        canvas.DrawImage(
            image,
            SKRect.Create(corner.X, corner.Y, mask.Width * Silhouette.Cell, mask.Height * Silhouette.Cell),
            new SKSamplingOptions(SKFilterMode.Linear),
            paint
        );
    }
}
