using Roamly.Game.Content.Files;
using Roamly.Illustration;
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

    /// <param name="isEmpty">Whether the picture stands without its items, as in later rounds.</param>
    public LevelProof(BuiltContent content, string id, bool isEmpty = false)
    {
        Level = content.Data<LevelFile>($"levels/{id}");
        Places = content.Data<PictureFile>(Level.Picture);
        _shapes = content.Shapes(Places.Shapes);
        Picture = content.Image(Places.Image);
        using var atlas = content.Image(Level.Atlas);
        using var canvas = new SKCanvas(Picture);
        LevelItem[] items = isEmpty ? [] : [.. Level.Items];
        foreach (var item in items)
            if (item.Shadow is { } shadow)
                Put(canvas, atlas, shadow, Places.Places[item.Place], _shapes);
        foreach (var item in items.OrderBy(item => Places.Places[item.Place].Order))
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

    /// <summary>
    /// Every thing that has a place of its own in later rounds, from near, collection by collection, since a round hides things of one only.
    /// The picture is mirrored then, and they are not.
    /// </summary>
    public SKBitmap Later(BuiltContent content)
    {
        var left = Level.Later.Kept.ToList();
        var sheets = new List<SKBitmap>();
        foreach (
            var file in content
                .KeysOf("Collection")
                .Where(key => key.StartsWith("collections/"))
                .Select(content.Data<CollectionFile>)
                .OrderByDescending(file => Level.Later.Kept.Count(thing => Find(file, thing) != null))
        )
        {
            var things = left.FindAll(thing => Find(file, thing) != null);
            if (things.Count == 0)
                continue;
            left.RemoveAll(things.Contains);
            using var picture = Picture.Copy();
            using var sprites = content.Image(file.GameAtlas);
            using (var canvas = new SKCanvas(picture))
                foreach (var thing in things)
                    PutInLight(
                        canvas,
                        sprites,
                        Find(file, thing)!,
                        Places.Places[thing.Place],
                        _shapes,
                        Level.Later.Fit(thing.Nudge)
                    );
            var cells = things.ConvertAll(thing => (Places.Places[thing.Place].Foot, $"{thing.Kind} {{0}}"));
            sheets.Add(Near(picture, default, 5, cells, isMirrored: true));
        }
        return Stack(sheets);

        static CollectionItem? Find(CollectionFile file, KeptPlace thing) =>
            file.Items.FirstOrDefault(item => item.Kind == thing.Kind);
    }

    /// <summary>All of them in one, below each other.</summary>
    internal static SKBitmap Stack(IReadOnlyList<SKBitmap> sheets)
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

    /// <summary>Puts something from a collection onto a free place.</summary>
    /// <param name="nudge">How it stands there in a later round. The picture will be mirrored then.</param>
    internal static void PutInLight(
        SKCanvas canvas,
        SKBitmap sprites,
        CollectionItem item,
        HidingPlace place,
        SKBitmap shapes,
        Nudge? nudge = null
    )
    {
        using var light = SKColorFilter.CreateBlendMode(SKColor.Parse(place.Light), SKBlendMode.Modulate);
        using var paint = new SKPaint { ColorFilter = light };
        bool isHeld = nudge?.IsHeld == true;
        var look = place.Seat.IsHeld || isHeld ? item.Held ?? item.Game : item.Game;
        var (size, rise) = place.Seat.Fit(look.Area.Width, look.Pivot.Y, nudge?.Size ?? 1);
        if (nudge != null)
        {
            place = place with
            {
                Foot = new(place.Foot.X - nudge.Right, place.Foot.Y + nudge.Down),
                Cover = nudge.IsInFront ? null : place.Cover,
            };
        }
        if (place.HasFloor && !isHeld && item.Shadow is { } shadow)
            Put(canvas, sprites, shadow, place, shapes, paint, size);
        Put(canvas, sprites, look, place, shapes, paint, size, rise, -(nudge?.Turn ?? 0), nudge is { IsFlipped: false });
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
    SKBitmap Sheet(int columns, IReadOnlyList<(int Place, string Words)> places, bool isMirrored = false) =>
        Near(Picture, default, columns, [.. places.Select(place => (Places.Places[place.Place].Foot, place.Words))], isMirrored);

    /// <summary>Places of a picture from near.</summary>
    /// <param name="corner">Where it begins in the whole picture, by which the points count.</param>
    internal static SKBitmap Near(
        SKBitmap picture,
        PixelPoint corner,
        int columns,
        IReadOnlyList<(PixelPoint Foot, string Words)> places,
        bool isMirrored = false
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
            canvas.Save();
            if (isMirrored)
                canvas.Scale(-1, 1, left + Close / 2, 0);
            canvas.DrawImage(image, part, SKRect.Create(left + 1, top + 1, Close - 2, Close - 2), SKSamplingOptions.Default);
            canvas.Restore();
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
        float rise = 0,
        float turn = 0,
        bool isMirrored = false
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
        float around = isMirrored || turn != 0 ? room.Width + room.Height : 0;
        canvas.SaveLayer(SKRect.Inflate(room, around, around), null);
        canvas.Save();
        canvas.RotateDegrees(turn, place.Foot.X, place.Foot.Y);
        if (isMirrored)
            canvas.Scale(-1, 1, place.Foot.X, 0);
        canvas.DrawBitmap(atlas, SKRect.Create(area.X, area.Y, area.Width, area.Height), room, Smooth, paint);
        canvas.Restore();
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
