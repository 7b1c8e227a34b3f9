using System.Numerics;
using Roamly.Engine;
using Roamly.Game.Content.Files;
using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>Half of a place as the game gets it, with its picture.</summary>
sealed record MadeHalf(HalfRecipe Recipe, HalfFile File, PictureFile Picture);

/// <summary>Chooses where things may lie in the halves of a place, and tries what comes of it.</summary>
static class Halves
{
    /// <summary>Room around each thing, to the edges of the sheet and to the band.</summary>
    const int Free = 10;

    /// <summary>From the border to where nothing covers the band.</summary>
    const int Clear = HalfFile.Band / 2 + 8;

    /// <summary>Of ten points, this many serve every match. The others are dealt to the variants in turn.</summary>
    const int Always = 9,
        Variants = 2;

    /// <summary>
    /// How many points a half has, so that only the best are taken; how many at least, even if some of them are dull; and how many, even
    /// if they all are on houses.
    /// </summary>
    const int Most = 42,
        Least = 22,
        Fewest = 18;

    /// <summary>Layouts of each pair that must hold all things.</summary>
    const int Seeds = 240;

    /// <param name="packs">All that is searched in matches.</param>
    public static IEnumerable<MadeHalf> Of(HalfRecipe recipe, PictureJob picture, IReadOnlyList<PackRecipe> packs)
    {
        using var open = picture.Open();
        var (plan, file) = (open.Plan, picture.ReadFile());
        var kinds = packs.SelectMany(pack => pack.Kinds, (_, entry) => entry.Kind).ToHashSet();
        return
        [
            .. new[] { true, false }
                .Select(isUpper => new HalfFile(PictureJob.KeyOf(recipe.Picture), recipe.Corner, isUpper, [], []))
                .Select(half => Fill(half, recipe.Picture, Seats(half), plan, kinds))
                .Select(half => new MadeHalf(recipe, half, file)),
        ];

        IReadOnlyList<int> Seats(HalfFile half) =>
            WithFewHouses(
                picture.SeatsIn(plan, spot => !IsLeftBehind(spot) && Holds(half, file.Places[spot.Id]), Least, Most),
                plan
            );
    }

    /// <summary>Whatever stands on the ground, even half behind something, seems to have been dropped there.</summary>
    static bool IsLeftBehind(HidingSpot spot) => spot is { Holder: Holder.None, Surface: Surface.Ground };

    /// <summary>
    /// At most every fourth point is a window or a balcony, as long as there are enough others: else one only looks along the houses.
    /// </summary>
    static IReadOnlyList<int> WithFewHouses(IReadOnlyList<int> points, HidingPlan plan)
    {
        var houses = points.Where(point => plan.Spots[point].Holder is Holder.Window or Holder.Balcony).ToArray();
        int others = points.Count - houses.Length;
        return [.. points.Except(houses.Skip(Math.Max(others / 3, Fewest - others)))];
    }

    /// <summary>Lays out all halves that can meet, as the game does it.</summary>
    public static void Check(IReadOnlyList<MadeHalf> halves, IReadOnlyList<PackRecipe> packs)
    {
        foreach (var upper in halves.Where(half => half.File.IsUpper))
        foreach (var lower in halves.Where(half => !half.File.IsUpper && half.Recipe.Light == upper.Recipe.Light))
            for (int seed = 0; seed < Seeds; seed++)
            {
                var random = new SeededRandom(seed);
                (Vector3 Place, IReadOnlyList<string> Unfit)[] points = [.. Points(upper, random), .. Points(lower, random)];
                var pack = packs[seed % packs.Count];
                var kinds = pack.Kinds;
                int count = MatchDeal
                    .Deal(
                        kinds.Count,
                        Array.ConvertAll(points, point => point.Place),
                        MatchDeal.Distance,
                        random,
                        (kind, point) => !points[point].Unfit.Contains(kinds[kind].Kind.Name)
                    )
                    .Count();
                if (count < kinds.Count * MatchDeal.ItemInPack)
                    throw new ContentError(
                        HalfRecipe.File,
                        1,
                        $"{upper.Recipe.Picture.Name} and {lower.Recipe.Picture.Name} hold {count} things of {pack.Name} only. Move a corner, or search others."
                    );
            }
    }

    static HalfFile Fill(
        HalfFile half,
        PictureRecipe picture,
        IReadOnlyList<int> points,
        HidingPlan plan,
        IReadOnlyCollection<ItemKind> kinds
    )
    {
        int[] Those(Func<int, bool> isIn) => [.. points.Where((_, i) => isIn(i))];
        return half with
        {
            Points = Those(static i => i % 10 < Always),
            Variants =
            [
                .. Enumerable.Range(0, Variants).Select(turn => Those(i => i % 10 >= Always && i / 10 % Variants == turn)),
            ],
            Unfit = PictureJob.UnfitAt(picture, points, plan, kinds),
        };
    }

    static (Vector3, IReadOnlyList<string>)[] Points(MadeHalf half, SeededRandom random)
    {
        var variant = half.File.Variants[random.Next(half.File.Variants.Count)];
        return
        [
            .. half
                .File.Points.Concat(variant)
                .Select(point => (Foot: half.Picture.Places[point].Foot, Unfit: half.File.Unfit.GetValueOrDefault(point, [])))
                .Select(point => (new Vector3(half.File.InWorld(point.Foot.X, point.Foot.Y), 0), point.Unfit)),
        ];
    }

    /// <summary>Whether things that lie there keep clear of band and edges, with what stands before them.</summary>
    static bool Holds(HalfFile half, HidingPlace place)
    {
        var room = SKRect.Inflate(HidingSpot.Frame(new(place.Foot.X, place.Foot.Y), HidingSpot.Standard), Free, Free);
        return IsIn(half, room, Clear) && (place.Cover is not { } cover || IsIn(half, Around(cover), Clear));
    }

    static SKRect Around(CoverPart cover) => SKRect.Create(cover.Corner.X, cover.Corner.Y, cover.Area.Width, cover.Area.Height);

    /// <param name="away">How far it must keep from the border to the other half.</param>
    static bool IsIn(HalfFile half, SKRect area, float away)
    {
        area.Offset(-half.Corner.X, -half.Corner.Y);
        float aside = away * MathF.Sqrt(1 + MathF.Pow((float)HalfFile.Width / HalfFile.Height, 2));
        return SKRect.Create(HalfFile.Width, HalfFile.Height).Contains(area)
            && (
                half.IsUpper
                    ? area.Right < HalfFile.BorderAt(area.Bottom) - aside
                    : area.Left > HalfFile.BorderAt(area.Top) + aside
            );
    }
}
