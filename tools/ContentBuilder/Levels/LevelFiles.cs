using Roamly.Engine;
using Roamly.Game.Content.Files;
using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>Hides the things of a level in its picture, and makes the files that the game needs beside that.</summary>
static class LevelFiles
{
    public static string KeyOf(LevelRecipe recipe) => $"levels/{recipe.ID}";

    public static string CollectionOf(LevelRecipe recipe) =>
        recipe.Collection is { } shared ? CollectionJob.KeyOf(shared) : $"{KeyOf(recipe)}/collection";

    /// <param name="taken">Numbers of hiding places that stay empty.</param>
    public static IReadOnlyList<BundleFile> Make(
        LevelRecipe recipe,
        HidingPlan plan,
        PictureFile picture,
        IReadOnlySet<int>? taken = null
    )
    {
        var search = new Search(recipe.Kinds, recipe.Each, recipe.Difficulty)
        {
            Part = SKRectI.Create(recipe.Part.X, recipe.Part.Y, recipe.Part.Width, recipe.Part.Height),
            IsGrey = recipe.IsGrey,
            Pins = [.. recipe.Pinned.Select(chosen => chosen.Pin)],
            Forbidden = [.. recipe.Forbidden.Select(chosen => chosen.Pin)],
            Taken = taken ?? new HashSet<int>(),
        };
        var (level, sprites) = Hide(recipe, plan, search);
        LevelRules.Check(level, picture, search.Aim, recipe);
        return
        [
            new(KeyOf(recipe), "Level", DataFile.Write(level)),
            new(level.Atlas, "Image", sprites),
            .. recipe.Collection != null ? []
            : recipe.IsFixed ? CollectionFiles.MakeBar(level.Collection, recipe.Kinds)
            : CollectionFiles.Make(level.Collection, recipe.Kinds, recipe.Picture.Theme),
        ];
    }

    /// <summary>
    /// Puts the items on their spots; in the journey, other dry spots stay free for what the game wants to put there.
    /// </summary>
    static (LevelFile Level, byte[] Sprites) Hide(LevelRecipe recipe, HidingPlan plan, Search search)
    {
        var part = recipe.Part;
        var items = Deal(recipe, plan, search);
        var atlas = new LevelAtlas(recipe.Picture.Theme);
        var hidden = items.Select(item => atlas.Item(item, IdOf(recipe, item, items))).ToArray();
        var (sprites, places) = atlas.Make(recipe.IsFixed ? ImageFiles.Small : ImageFiles.Exact);
        var level = new LevelFile(
            recipe.ID,
            PictureJob.KeyOf(recipe.Picture),
            part,
            new(part.X + part.Width / 2 - 50, part.Y + part.Height / 2 - 50, 100, 100),
            $"{KeyOf(recipe)}/sprites",
            CollectionOf(recipe),
            [.. hidden.Select(make => make(places))],
            recipe.IsFixed ? [] : [.. plan.FreeBeside(items).Where(spot => spot.IsIn(search.Part)).Select(spot => spot.Id)],
            recipe.IsFixed
                ? []
                :
                [
                    .. plan.HarderSpots(items, search.Part)
                        .Select((spot, item) => (spot, item))
                        .Where(pair => pair.spot != null)
                        .Select(pair => new HarderPlace(pair.item, pair.spot!.Id)),
                ]
        )
        {
            Found = recipe.Found,
        };
        return (level, sprites);
    }

    static IReadOnlyList<HiddenItem> Deal(LevelRecipe recipe, HidingPlan plan, Search search)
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
            throw new ContentError(recipe.File, recipe.Line, wrong.Message);
        }
    }

    static string IdOf(LevelRecipe recipe, HiddenItem item, IReadOnlyList<HiddenItem> items) =>
        LevelItem.IdOf(
            recipe.ID,
            item.Kind.Name,
            items.TakeWhile(other => other != item).Count(other => other.Kind == item.Kind)
        );
}
