using Roamly.Game.Content.Files;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>A level as the player sees it, put together from its finished files exactly as the game does it.</summary>
public sealed class LevelProof : IDisposable
{
    const int Close = 300;

    readonly SKBitmap _atlas;

    public LevelFile Level { get; }

    /// <summary>The picture with all items under their covers.</summary>
    public SKBitmap Picture { get; }

    public LevelProof(BuiltContent content, string id)
    {
        Level = content.Data<LevelFile>($"levels/{id}");
        _atlas = content.Image(Level.Atlas);
        Picture = content.Image(Level.Picture);
        using var canvas = new SKCanvas(Picture);
        foreach (var item in Level.Items.OrderBy(item => item.Order))
        {
            var (area, pivot) = item.Sprite;
            Put(canvas, _atlas, area, item.Foot.X - pivot.X, item.Foot.Y - pivot.Y);
            Cover(canvas, item.Cover);
        }
    }

    /// <summary>The same with something from a collection on every free place.</summary>
    public void FillPoints(BuiltContent content)
    {
        var collection = content.Data<CollectionFile>(Level.Collection);
        using var sprites = content.Image(collection.GameAtlas);
        using var canvas = new SKCanvas(Picture);
        int next = 0;
        foreach (var point in Level.Points.OrderBy(point => point.Order))
        {
            var (area, pivot) = collection.Items[next++ % collection.Items.Count].Game;
            using var light = SKColorFilter.CreateBlendMode(SKColor.Parse(point.Light), SKBlendMode.Modulate);
            using var paint = new SKPaint { ColorFilter = light };
            Put(canvas, sprites, area, point.Foot.X - pivot.X, point.Foot.Y - pivot.Y, paint);
            Cover(canvas, point.Cover);
        }
    }

    /// <summary>Every item with what is around it, from the easiest to the hardest, and what the eye must look for.</summary>
    public SKBitmap Items()
    {
        var items = Level.Items.OrderBy(item => item.Difficulty).ToArray();
        const int columns = 10;
        var sheet = new SKBitmap(columns * Close, (items.Length + columns - 1) / columns * Close);
        using var canvas = new SKCanvas(sheet);
        using var font = new SKFont(SKTypeface.Default, 18);
        using var paint = new SKPaint { IsAntialias = true };
        using var back = new SKPaint { Color = SKColors.White.WithAlpha(190) };
        for (int i = 0; i < items.Length; i++)
        {
            var item = items[i];
            float left = i % columns * Close,
                top = i / columns * Close;
            var part = SKRect.Create(item.Foot.X - Close / 2, item.Foot.Y - Close / 2 - 30, Close, Close);
            part.Offset(
                Math.Clamp(part.Left, 0, Picture.Width - Close) - part.Left,
                Math.Clamp(part.Top, 0, Picture.Height - Close) - part.Top
            );
            using var image = SKImage.FromPixels(Picture.PeekPixels());
            canvas.DrawImage(image, part, SKRect.Create(left + 1, top + 1, Close - 2, Close - 2), SKSamplingOptions.Default);
            canvas.DrawRect(left + 1, top + 1, Close - 2, 24, back);
            string words = FormattableString.Invariant($"{item.Kind}  hard {item.Difficulty:.00}  seen {item.Visible:.00}");
            canvas.DrawText(words, left + 8, top + 19, SKTextAlign.Left, font, paint);
        }
        return sheet;
    }

    public void Dispose()
    {
        _atlas.Dispose();
        Picture.Dispose();
    }

    void Cover(SKCanvas canvas, CoverPart? cover)
    {
        if (cover is { } part)
            Put(canvas, _atlas, part.Area, part.Corner.X, part.Corner.Y);
    }

    static void Put(SKCanvas canvas, SKBitmap atlas, PixelRect area, int x, int y, SKPaint? paint = null)
    {
        var from = SKRect.Create(area.X, area.Y, area.Width, area.Height);
        canvas.DrawBitmap(atlas, from, SKRect.Create(x, y, area.Width, area.Height), default(SKSamplingOptions), paint);
    }
}
