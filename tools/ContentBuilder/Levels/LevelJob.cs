using System.Text;
using Roamly.Engine;
using Roamly.Game.Content.Files;
using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>Hides the things of a level in its picture, and takes its photo for the home screen.</summary>
/// <param name="other">The level of the same picture whose hiding places are taken, if there is one.</param>
public sealed class LevelJob(LevelRecipe recipe, PictureJob picture, LevelJob? other = null) : Job(recipe.ID)
{
    /// <summary>The hole in the frame of a photo card.</summary>
    public const int PhotoWidth = 668,
        PhotoHeight = 648;

    string Key => $"levels/{recipe.ID}";

    public override int Weight => 100;

    public override string Recipe => recipe.IsGrey ? "grey" : "";

    public override IReadOnlyList<string> Inputs =>
        [
            recipe.File,
            "src/Illustration/Hiding",
            "src/Illustration/Ink",
            "src/Illustration/Items",
            "src/Game/Content/Files",
            "tools/ContentBuilder/Levels",
            "tools/ContentBuilder/Pictures",
        ];

    public override IReadOnlyList<Job> After => other == null ? [picture] : [picture, other];

    /// <summary>The photo can be seen without the picture.</summary>
    public override IReadOnlyList<string> NeedsOf(string bundle) => bundle == Name ? [picture.Name] : [];

    Search ReadSearch() =>
        new(recipe.Kinds, recipe.Each, recipe.Difficulty)
        {
            Part = SKRectI.Create(recipe.Part.X, recipe.Part.Y, recipe.Part.Width, recipe.Part.Height),
            IsGrey = recipe.IsGrey,
            Pins = [.. recipe.Pinned.Select(chosen => chosen.Pin)],
            Forbidden = [.. recipe.Forbidden.Select(chosen => chosen.Pin)],
            Taken = other?.ReadFile().Items.Select(item => item.Place).ToHashSet() ?? [],
        };

    public override IEnumerable<Pack> Make()
    {
        using var image = picture.ReadImage();
        var search = ReadSearch();
        var (level, sprites) = Hide(picture.ReadPlan(image), search);
        LevelRules.Check(level, picture.ReadFile(), search.Aim, recipe.File);
        yield return new(
            recipe.ID,
            [
                new(Key, "Level", DataFile.Write(level)),
                new(level.Atlas, "Image", sprites),
                .. CollectionFiles.Make(level.Collection, recipe.Kinds, recipe.Picture.Theme),
            ]
        );
        yield return new($"{recipe.ID}_preview", [new($"previews/{recipe.ID}", "Image", Photo(image))]);
    }

    LevelFile ReadFile() => DataFile.Read<LevelFile>(Read(Key));

    /// <summary>Puts the items on their spots; all other dry spots stay free for what the game wants to put there.</summary>
    (LevelFile Level, byte[] Sprites) Hide(HidingPlan plan, Search search)
    {
        var part = recipe.Part;
        var items = Deal(plan, search);
        var atlas = new LevelAtlas(recipe.Picture.Theme);
        var hidden = items.Select(item => atlas.Item(item, IdOf(item, items))).ToArray();
        var (sprites, places) = atlas.Make();
        var level = new LevelFile(
            recipe.ID,
            PictureJob.KeyOf(recipe.Picture),
            part,
            new(part.X + part.Width / 2 - 50, part.Y + part.Height / 2 - 50, 100, 100),
            $"{Key}/sprites",
            $"{Key}/collection",
            [.. hidden.Select(make => make(places))],
            [.. plan.FreeBeside(items).Where(spot => spot.IsIn(search.Part)).Select(spot => spot.Id)],
            [
                .. plan.HarderSpots(items, search.Part)
                    .Select((spot, item) => (spot, item))
                    .Where(pair => pair.spot != null)
                    .Select(pair => new HarderPlace(pair.item, pair.spot!.Id)),
            ]
        );
        return (level, sprites);
    }

    IReadOnlyList<HiddenItem> Deal(HidingPlan plan, Search search)
    {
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
        return ImageFiles.Photo(photo);
    }
}
