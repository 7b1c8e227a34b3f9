using Roamly.Game.Content.Files;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>Levels in parts of pictures, a row each: the part with everything in it, and every thing from near.</summary>
static class SmallLevelSheet
{
    const int Row = 300,
        View = 400;

    public static SKBitmap Draw(BuiltContent content, IReadOnlyList<string> levels) =>
        Stack([.. levels.AsParallel().AsOrdered().Select(id => Level(content, id))]);

    static SKBitmap Level(BuiltContent content, string id)
    {
        using var proof = new LevelProof(content, id);
        using var items = proof.Items();
        var row = new SKBitmap(View + items.Width, items.Height);
        using var canvas = new SKCanvas(row);
        using var picture = SKImage.FromBitmap(proof.Picture);
        var part = proof.Level.Part;
        canvas.DrawImage(
            picture,
            SKRect.Create(part.X, part.Y, part.Width, part.Height),
            SKRect.Create(View, Row),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
        );
        canvas.DrawBitmap(items, View, 0, default(SKSamplingOptions));
        using var font = new SKFont(SKTypeface.Default, 24);
        using var paint = new SKPaint { Color = SKColors.Magenta };
        canvas.DrawText(id, 8, 28, SKTextAlign.Left, font, paint);
        return row;
    }

    /// <summary>All of them in one, below each other.</summary>
    static SKBitmap Stack(IReadOnlyList<SKBitmap> sheets)
    {
        var whole = new SKBitmap(sheets.Max(sheet => sheet.Width), sheets.Sum(sheet => sheet.Height));
        using var canvas = new SKCanvas(whole);
        int top = 0;
        foreach (var sheet in sheets)
        {
            canvas.DrawBitmap(sheet, 0, top, default(SKSamplingOptions));
            top += sheet.Height;
            sheet.Dispose();
        }
        return whole;
    }
}
