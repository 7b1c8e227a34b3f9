using Roamly.Game.Content.Files;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>A level as the player sees it, put together from its finished files exactly as the game does it.</summary>
public sealed class LevelProof : IDisposable
{
    const int Close = 300;

    readonly SKBitmap _shapes;

    public LevelFile Level { get; }

    public PictureFile Places { get; }

    /// <summary>The picture with all items under their covers.</summary>
    public SKBitmap Picture { get; }

    public LevelProof(BuiltContent content, string id)
    {
        Level = content.Data<LevelFile>($"levels/{id}");
        Places = content.Data<PictureFile>(Level.Picture);
        _shapes = content.Shapes(Places.Shapes);
        Picture = content.Image(Places.Image);
        using var atlas = content.Image(Level.Atlas);
        using var canvas = new SKCanvas(Picture);
        foreach (var item in Level.Items.OrderBy(item => Places.Places[item.Place].Order))
            Put(canvas, atlas, item.Sprite, Places.Places[item.Place]);
        if (Places.Sprites is { } key)
            using (var sprites = content.Image(key))
                foreach (var part in Places.Moving)
                    Put(canvas, sprites, part.Sprite, part.Start.X, part.Start.Y, null);
    }

    /// <summary>The same with something from a collection on every free place.</summary>
    public void FillPoints(BuiltContent content)
    {
        var collection = content.Data<CollectionFile>(Level.Collection);
        using var sprites = content.Image(collection.GameAtlas);
        using var canvas = new SKCanvas(Picture);
        int next = 0;
        foreach (var place in Level.Points.Select(point => Places.Places[point]).OrderBy(place => place.Order))
        {
            using var light = SKColorFilter.CreateBlendMode(SKColor.Parse(place.Light), SKBlendMode.Modulate);
            using var paint = new SKPaint { ColorFilter = light };
            Put(canvas, sprites, collection.Items[next++ % collection.Items.Count].Game, place, paint);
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
            var foot = Places.Places[item.Place].Foot;
            var part = SKRect.Create(foot.X - Close / 2, foot.Y - Close / 2 - 30, Close, Close);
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
        _shapes.Dispose();
        Picture.Dispose();
    }

    /// <summary>What the cover hides is left out of the sprite: so it looks as if the piece of the picture lay on it.</summary>
    void Put(SKCanvas canvas, SKBitmap atlas, SpritePart sprite, HidingPlace place, SKPaint? paint = null)
    {
        var (area, pivot) = sprite;
        using var hide = new SKPaint { BlendMode = SKBlendMode.DstOut };
        canvas.SaveLayer();
        Put(canvas, atlas, area, place.Foot.X - pivot.X, place.Foot.Y - pivot.Y, paint);
        if (place.Cover is { } cover)
            Put(canvas, _shapes, cover.Area, cover.Corner.X, cover.Corner.Y, hide);
        canvas.Restore();
    }

    static void Put(SKCanvas canvas, SKBitmap atlas, PixelRect area, int x, int y, SKPaint? paint)
    {
        var from = SKRect.Create(area.X, area.Y, area.Width, area.Height);
        canvas.DrawBitmap(atlas, from, SKRect.Create(x, y, area.Width, area.Height), default(SKSamplingOptions), paint);
    }
}
