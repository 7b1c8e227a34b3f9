using System.Text;
using Roamly.Engine;
using Roamly.Game.Content.Files;
using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>Draws a level: its picture, what is hidden in it, the free places, and its photo for the home screen.</summary>
public sealed class LevelJob(LevelRecipe recipe) : Job(recipe.ID)
{
    /// <summary>The hole in the frame of a photo card.</summary>
    public const int PhotoWidth = 668,
        PhotoHeight = 648;

    string Key => $"levels/{recipe.ID}";

    public override int Weight => 100;

    public override IReadOnlyList<string> Inputs =>
        [
            recipe.File,
            PictureRecipe.File,
            "src/Illustration",
            "!src/Illustration/Interface/",
            "src/Game/Content/Files",
            "tools/ContentBuilder/Levels",
            "tools/ContentBuilder/Pictures",
            // Places know nothing of each other, so a change in one need not draw the others anew.
            .. Atlas
                .Places.Where(place => place != recipe.Picture.Place)
                .Select(place => $"!src/Illustration/Places/{place.GetType().Name}."),
        ];

    public override IEnumerable<Pack> Make()
    {
        var scene = new Picture(recipe.Picture.Place, recipe.Picture.Moment);
        byte[] picture,
            photo;
        using (var drawn = scene.Draw())
        {
            picture = ImageFiles.Whole(drawn);
            photo = Photo(drawn);
        }
        var (level, sprites) = Hide(scene, picture);
        LevelRules.Check(level, recipe.File);
        yield return new(
            recipe.ID,
            [
                new(Key, "Level", DataFile.Write(level)),
                new(level.Picture, "Image", picture),
                new(level.Atlas, "Image", sprites),
                .. CollectionFiles.Make(level.Collection, recipe.Kinds, scene.Theme),
            ]
        );
        yield return new($"{recipe.ID}_preview", [new($"previews/{recipe.ID}", "Image", photo)]);
    }

    /// <summary>Puts the items on their spots; all other dry spots stay free for what the game wants to put there.</summary>
    (LevelFile Level, byte[] Sprites) Hide(Picture scene, byte[] picture)
    {
        // Covers are cut from the picture as the player gets it, so that they lie on it without a trace.
        using var stored = SKBitmap.Decode(picture);
        var plan = HidingPlan.For(scene, stored);
        var part = recipe.Part;
        var area = SKRectI.Create(part.X, part.Y, part.Width, part.Height);
        var items = Deal(plan, area);
        var atlas = new LevelAtlas(scene.Theme);
        var hidden = items.Select(item => atlas.Item(item, IdOf(item, items))).ToArray();
        var points = plan.FreeBeside(items).Where(spot => spot.IsIn(area)).Select(atlas.Point).ToArray();
        var (sprites, places) = atlas.Make();
        var level = new LevelFile(
            recipe.ID,
            $"{Key}/picture",
            part,
            new(part.X + part.Width / 2 - 50, part.Y + part.Height / 2 - 50, 100, 100),
            $"{Key}/sprites",
            $"{Key}/collection",
            [.. hidden.Select(make => make(places))],
            [.. points.Select(make => make(places))]
        );
        return (level, sprites);
    }

    IReadOnlyList<HiddenItem> Deal(HidingPlan plan, SKRectI area)
    {
        var search = new Search(recipe.Kinds, recipe.Each, recipe.Difficulty)
        {
            Part = area,
            Pins = [.. recipe.Pinned.Select(chosen => chosen.Pin)],
            Forbidden = [.. recipe.Forbidden.Select(chosen => chosen.Pin)],
        };
        try
        {
            return plan.Deal(search);
        }
        catch (HidingException wrong) when (recipe.Pinned.FirstOrDefault(chosen => chosen.Pin == wrong.Pin) is { } chosen)
        {
            throw chosen.Refused(recipe.File, wrong.Message);
        }
        catch (HidingException wrong)
        {
            throw new ContentError(recipe.File, 1, wrong.Message);
        }
    }

    /// <summary>Made of the level, the kind and its number, so that a level that is drawn anew keeps what was found.</summary>
    string IdOf(HiddenItem item, IReadOnlyList<HiddenItem> items)
    {
        int number = items.TakeWhile(other => other != item).Count(other => other.Kind == item.Kind);
        string hash = Bundle.HashOf(Encoding.UTF8.GetBytes($"{recipe.ID} {item.Kind.Name} {number}"));
        return $"{recipe.ID}_{Guid.ParseExact(hash, "N")}";
    }

    byte[] Photo(SKBitmap drawn)
    {
        float height = recipe.Photo.Width * PhotoHeight / PhotoWidth;
        var part = SKRect.Create(recipe.Photo.Left, recipe.Photo.Top, recipe.Photo.Width, height);
        using var photo = new SKBitmap(new SKImageInfo(PhotoWidth, PhotoHeight, SKColorType.Bgra8888, SKAlphaType.Opaque));
        using var canvas = new SKCanvas(photo);
        using var image = SKImage.FromBitmap(drawn);
        canvas.DrawImage(
            image,
            part,
            SKRect.Create(PhotoWidth, PhotoHeight),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
        );
        canvas.Flush();
        return ImageFiles.Whole(photo, quality: 90);
    }
}
