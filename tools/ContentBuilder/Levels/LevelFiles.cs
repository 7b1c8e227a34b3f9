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
        LaterRounds later,
        IReadOnlySet<int>? taken = null
    )
    {
        var search = new Search(recipe.Kinds, recipe.Each, recipe.Difficulty)
        {
            Part = SKRectI.Create(recipe.Part.X, recipe.Part.Y, recipe.Part.Width, recipe.Part.Height),
            IsGrey = recipe.IsGrey,
            Pins = [.. recipe.Pinned.Select(chosen => chosen.Pin)],
            Forbidden = [.. recipe.Forbidden.Select(chosen => chosen.Pin)],
            Refused = recipe.Picture.Refused,
            Taken = plan
                .Spots.Where(spot => recipe.Reserved.Any(pin => pin.IsAt(spot)))
                .Where(spot => !recipe.Pinned.Any(chosen => chosen.Pin.IsAt(spot)))
                .Select(spot => spot.Id)
                .Concat(taken ?? new HashSet<int>())
                .ToHashSet(),
        };
        var (level, sprites) = Hide(recipe, plan, search, later);
        LevelRules.Check(level, picture, search.Aim, recipe);
        return
        [
            new(KeyOf(recipe), "Level", DataFile.Write(level)),
            .. sprites,
            .. recipe.Collection != null ? []
            : recipe.IsFixed ? CollectionFiles.MakeBar(level.Collection, recipe.Kinds)
            : CollectionFiles.Make(level.Collection, recipe.Kinds, recipe.Picture.Theme),
        ];
    }

    /// <summary>Puts the items on their spots.</summary>
    static (LevelFile Level, IReadOnlyList<BundleFile> Sprites) Hide(
        LevelRecipe recipe,
        HidingPlan plan,
        Search search,
        LaterRounds later
    )
    {
        var part = recipe.Part;
        var items = Deal(recipe, plan, search);
        LevelRules.CheckReasons(items, search, recipe);
        LevelRules.CheckFree(items, recipe);
        LevelRules.ReportTricks(items, recipe);
        var atlas = new LevelAtlas(recipe.Picture.Theme);
        var hidden = items.Select(item => atlas.Item(item, IdOf(recipe, item, items))).ToArray();
        var harder = recipe.IsFixed ? [] : plan.HarderSpots(items, search.Part);
        string key = $"{KeyOf(recipe)}/sprites";
        var (sprites, places) = atlas.Make(key, recipe.IsFixed ? ImageFiles.Small : ImageFiles.Exact);
        var level = new LevelFile(
            recipe.ID,
            PictureJob.KeyOf(recipe.Picture),
            part,
            new(part.X + part.Width / 2 - 50, part.Y + part.Height / 2 - 50, 100, 100),
            key,
            CollectionOf(recipe),
            [.. hidden.Select(make => make(places))],
            LaterPlaces.Resize(later, items, plan),
            [
                .. harder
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
        catch (AggregateException wrong)
        {
            throw new AggregateException(
                from fault in wrong.InnerExceptions.OfType<HidingException>()
                select recipe.Pinned.First(chosen => chosen.Pin == fault.Pin).Refused(recipe.File, fault.Message)
            );
        }
        catch (HidingException wrong)
        {
            throw new ContentError(recipe.File, recipe.Line, wrong.Message);
        }
    }

    static string IdOf(LevelRecipe recipe, HiddenItem item, IReadOnlyList<HiddenItem> items) =>
        LevelItem.IdOf(
            recipe.Form ?? recipe.ID,
            item.Kind.Name,
            items.TakeWhile(other => other != item).Count(other => other.Kind == item.Kind)
        );
}
