using Roamly.Game.Content.Files;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>Both pictures of a level with differences, put together from its files as the game does it.</summary>
public sealed class DifferenceProof : IDisposable
{
    const int Close = 230,
        Caption = 34;

    public DifferenceFile Level { get; }

    public SKBitmap First { get; }
    public SKBitmap Second { get; }

    public DifferenceProof(BuiltContent content, string id)
    {
        Level = content.Data<DifferenceFile>($"differences/{id}");
        First = content.Image(Level.Image);
        Second = First.Copy();
        using var patches = content.Image(Level.Patches);
        using SKCanvas first = new(First),
            second = new(Second);
        foreach (var place in Level.Differences)
        {
            var (x, y, width, height) = place.Patch;
            (place.IsAbove ? first : second).DrawBitmap(
                patches,
                SKRect.Create(x, y, width, height),
                SKRect.Create(place.Corner.X, place.Corner.Y, width, height),
                default(SKSamplingOptions)
            );
        }
    }

    /// <summary>All levels on one sheet, a row for each: every difference in both pictures, and its sentence.</summary>
    public static SKBitmap Sheet(BuiltContent content, IReadOnlyList<string> levels)
    {
        const int row = 2 * Close + Caption;
        var sheet = new SKBitmap(levels.Count > 0 ? DifferenceRecipe.Count * Close : 1, Math.Max(1, levels.Count * row));
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(SKColors.White);
        for (int i = 0; i < levels.Count; i++)
        {
            using var level = new DifferenceProof(content, levels[i]);
            canvas.Save();
            canvas.Translate(0, i * row);
            level.DrawRow(canvas);
            canvas.Restore();
        }
        return sheet;
    }

    /// <summary>One above the other.</summary>
    public SKBitmap Pair()
    {
        var pair = new SKBitmap(First.Width, 2 * First.Height + Caption);
        using var canvas = new SKCanvas(pair);
        canvas.DrawBitmap(First, 0, 0, default(SKSamplingOptions));
        canvas.DrawBitmap(Second, 0, First.Height + Caption, default(SKSamplingOptions));
        return pair;
    }

    public void Dispose()
    {
        First.Dispose();
        Second.Dispose();
    }

    void DrawRow(SKCanvas canvas)
    {
        using var font = new SKFont(SKTypeface.Default, 11);
        using var paint = new SKPaint { IsAntialias = true };
        using SKImage first = SKImage.FromBitmap(First),
            second = SKImage.FromBitmap(Second);
        for (int i = 0; i < Level.Differences.Count; i++)
        {
            var place = Level.Differences[i];
            var box = place.Box;
            float size = Math.Max(box.Width, box.Height) * 1.25f;
            var part = SKRect.Create(box.X + box.Width / 2f - size / 2, box.Y + box.Height / 2f - size / 2, size, size);
            canvas.DrawImage(first, part, SKRect.Create(i * Close + 2, 2, Close - 4, Close - 3), Smooth);
            canvas.DrawImage(second, part, SKRect.Create(i * Close + 2, Close + 1, Close - 4, Close - 3), Smooth);
            canvas.DrawText(place.What, i * Close + 4, 2 * Close + 13, SKTextAlign.Left, font, paint);
            string numbers = FormattableString.Invariant($"hard {place.Difficulty:.00}  {(place.IsAbove ? "above" : "below")}");
            canvas.DrawText(numbers, i * Close + 4, 2 * Close + 27, SKTextAlign.Left, font, paint);
        }
    }

    static SKSamplingOptions Smooth => new(SKFilterMode.Linear, SKMipmapMode.Linear);
}
