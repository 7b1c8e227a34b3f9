using Roamly.Game.Content.Files;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>A level as the player sees it, put together from its finished files exactly as the game does it.</summary>
public sealed class LevelProof : IDisposable
{
    const int Close = 300;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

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
        foreach (var item in Level.Items)
            if (item.Shadow is { } shadow)
                Put(canvas, atlas, shadow, Places.Places[item.Place], _shapes);
        foreach (var item in Level.Items.OrderBy(item => Places.Places[item.Place].Order))
        {
            var place = Places.Places[item.Place];
            Put(canvas, atlas, item.Sprite, item.IsInFront ? place with { Cover = null } : place, _shapes);
        }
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
        var waiting = collection.Items.ToList();
        foreach (int point in Level.Later.Points.OrderBy(point => Places.Places[point].Order))
        {
            var unfit = Level.Later.Unfit.GetValueOrDefault(point, []);
            var item = waiting.Find(item => !unfit.Contains(item.Kind)) ?? waiting[0];
            PutInLight(canvas, sprites, item, Places.Places[point], _shapes);
            waiting.Remove(item);
            waiting.Add(item);
        }
    }

    /// <summary>Puts something from a collection onto a free place.</summary>
    internal static void PutInLight(SKCanvas canvas, SKBitmap sprites, CollectionItem item, HidingPlace place, SKBitmap shapes)
    {
        using var light = SKColorFilter.CreateBlendMode(SKColor.Parse(place.Light), SKBlendMode.Modulate);
        using var paint = new SKPaint { ColorFilter = light };
        var look = place.Seat.IsHeld ? item.Held ?? item.Game : item.Game;
        var (size, rise) = place.Seat.Fit(look.Area.Width, look.Pivot.Y);
        if (place.HasFloor && item.Shadow is { } shadow)
            Put(canvas, sprites, shadow, place, shapes, paint, size);
        Put(canvas, sprites, look, place, shapes, paint, size, rise);
    }

    /// <summary>
    /// Every item with what is around it, kind by kind, and the point by which a recipe can choose or refuse its place.
    /// </summary>
    public SKBitmap Items()
    {
        var kinds = Level.Items.GroupBy(item => item.Kind).ToArray();
        return Sheet(
            2 * kinds.Max(kind => kind.Count()),
            [
                .. kinds
                    .SelectMany(kind => kind.OrderBy(item => item.Difficulty))
                    .Select(item =>
                        (item.Place, FormattableString.Invariant($"{item.Kind} {{0}}  {item.Difficulty:.00}  {item.Visible:.00}"))
                    ),
            ]
        );
    }

    /// <summary>Every free place from near, the best first.</summary>
    public SKBitmap Points() => Sheet(10, [.. Level.Later.Points.Select(place => (place, "{0}"))]);

    /// <param name="places">Places with what to say of them, in which {0} becomes their point.</param>
    SKBitmap Sheet(int columns, IReadOnlyList<(int Place, string Words)> places) =>
        Near(Picture, default, columns, [.. places.Select(place => (Places.Places[place.Place].Foot, place.Words))]);

    /// <summary>Places of a picture from near.</summary>
    /// <param name="corner">Where it begins in the whole picture, by which the points count.</param>
    internal static SKBitmap Near(
        SKBitmap picture,
        PixelPoint corner,
        int columns,
        IReadOnlyList<(PixelPoint Foot, string Words)> places
    )
    {
        var sheet = new SKBitmap(columns * Close, (places.Count + columns - 1) / columns * Close);
        using var canvas = new SKCanvas(sheet);
        using var image = SKImage.FromPixels(picture.PeekPixels());
        foreach (var (i, (foot, words)) in places.Index())
        {
            float left = i % columns * Close,
                top = i / columns * Close;
            var part = SKRect.Create(foot.X - corner.X - Close / 2, foot.Y - corner.Y - Close / 2 - 30, Close, Close);
            part.Offset(
                Math.Clamp(part.Left, 0, picture.Width - Close) - part.Left,
                Math.Clamp(part.Top, 0, picture.Height - Close) - part.Top
            );
            canvas.DrawImage(image, part, SKRect.Create(left + 1, top + 1, Close - 2, Close - 2), SKSamplingOptions.Default);
            Tag(canvas, string.Format(words, $"{foot.X} {foot.Y}"), left + Close / 2, top + 12);
        }
        return sheet;
    }

    /// <summary>A picture without items, and all points at which a recipe could put one.</summary>
    public static SKBitmap HidingPlaces(BuiltContent content, string picture)
    {
        var file = content.Data<PictureFile>(picture);
        var sheet = content.Image(file.Image);
        using var canvas = new SKCanvas(sheet);
        foreach (var place in file.Places)
            Tag(canvas, $"{place.Foot.X} {place.Foot.Y}", place.Foot.X, place.Foot.Y + 14);
        return sheet;
    }

    static void Tag(SKCanvas canvas, string words, float middle, float y)
    {
        using var font = new SKFont(SKTypeface.Default, 16);
        using var ink = new SKPaint { IsAntialias = true };
        using var back = new SKPaint { Color = SKColors.White.WithAlpha(200) };
        float width = font.MeasureText(words) + 8;
        canvas.DrawRect(middle - width / 2, y - 11, width, 20, back);
        canvas.DrawText(words, middle, y + 5, SKTextAlign.Center, font, ink);
    }

    public void Dispose()
    {
        _shapes.Dispose();
        Picture.Dispose();
    }

    /// <summary>What the cover hides is left out of the sprite: so it looks as if the piece of the picture lay on it.</summary>
    internal static void Put(
        SKCanvas canvas,
        SKBitmap atlas,
        SpritePart sprite,
        HidingPlace place,
        SKBitmap shapes,
        SKPaint? paint = null,
        float size = 1,
        float rise = 0
    )
    {
        var (area, pivot) = sprite;
        var room = SKRect.Create(
            place.Foot.X - pivot.X * size,
            place.Foot.Y - pivot.Y * size - rise,
            area.Width * size,
            area.Height * size
        );
        using var hide = new SKPaint { BlendMode = SKBlendMode.DstOut };
        canvas.SaveLayer(room, null);
        canvas.DrawBitmap(atlas, SKRect.Create(area.X, area.Y, area.Width, area.Height), room, Smooth, paint);
        if (place.Cover is { } cover)
            Put(canvas, shapes, cover.Area, cover.Corner.X, cover.Corner.Y, hide);
        canvas.Restore();
    }

    static void Put(SKCanvas canvas, SKBitmap atlas, PixelRect area, int x, int y, SKPaint? paint)
    {
        var from = SKRect.Create(area.X, area.Y, area.Width, area.Height);
        canvas.DrawBitmap(atlas, from, SKRect.Create(x, y, area.Width, area.Height), default(SKSamplingOptions), paint);
    }
}
