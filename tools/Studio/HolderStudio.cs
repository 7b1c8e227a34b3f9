using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.Studio;

/// <summary>Shows from near what could be in the windows, baskets and hands of a place: a row for each holder, or more.</summary>
static class HolderStudio
{
    const int Close = 200,
        Columns = 12;

    public static void Draw(string name)
    {
        var picture = Atlas.Named(name).Picture();
        using var whole = picture.Draw();
        var rows = HidingPlan
            .For(picture, whole)
            .Spots.Where(spot => spot.Holder != Holder.None)
            .GroupBy(spot => spot.Holder)
            .OrderBy(group => group.Key)
            .SelectMany(group => group.Chunk(Columns))
            .ToArray();
        using var sheet = new SKBitmap(Columns * Close, Math.Max(1, rows.Length) * Close);
        using var canvas = new SKCanvas(sheet);
        for (int row = 0; row < rows.Length; row++)
        {
            Console.WriteLine($"  {rows[row][0].Holder}: {rows[row].Length}");
            foreach (var (column, spot) in rows[row].Index())
            {
                using var piece = Piece(whole, picture.Theme, spot);
                canvas.DrawBitmap(piece, column * Close, row * Close, default(SKSamplingOptions));
            }
        }
        canvas.Flush();
        Directory.CreateDirectory($"out/{name}");
        Files.Save(sheet, $"out/{name}/holders.png");
    }

    static SKBitmap Piece(SKBitmap whole, Theme theme, HidingSpot spot)
    {
        var kinds = Collections.Toys.Kinds;
        var kind = kinds[spot.Id * 7 % kinds.Count];
        var piece = new SKBitmap(Close, Close);
        using var canvas = new SKCanvas(piece);
        canvas.Translate(MathF.Round(Close / 2 - spot.Foot.X), MathF.Round(Close * .6f - spot.Foot.Y));
        canvas.DrawBitmap(whole, 0, 0, default(SKSamplingOptions));
        HidingProof.Draw(canvas, theme, kind, spot, MathF.Round(spot.MaxSize * kind.Scale), kind.Rests ? 0 : spot.Lean);
        canvas.Flush();
        return piece;
    }
}
