using Roamly.Game.Content.Files;
using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>Finds where the game hides things when a place is played again.</summary>
static class LaterPlaces
{
    /// <summary>
    /// So many points at most: those of a round, and half as many again, so that no two rounds are alike. Whatever comes after them is dull.
    /// </summary>
    const int Most = LevelRules.Points * 8 / 5;

    /// <summary>No place hides fewer kinds.</summary>
    const int Fewest = 6;

    /// <summary>In smaller ones, hardly anything could be told that somebody holds.</summary>
    const float Smallest = .75f;

    /// <summary>Makes things on average as large as those of the first round, so that coming back is no easier.</summary>
    public static LaterRounds Resize(LaterRounds later, IReadOnlyList<HiddenItem> first, HidingPlan plan)
    {
        if (later.Points.Count == 0)
            return later;
        float dealt = later.Points.Concat(later.Kept.Select(kept => kept.Place)).Average(place => plan.Spots[place].DealtSize);
        return later with { Size = Math.Clamp(first.Average(item => item.Size / item.Kind.Scale) / dealt, Smallest, 1) };
    }

    public static LaterRounds Find(LevelRecipe recipe, PictureJob picture, HidingPlan plan)
    {
        if (recipe.IsFixed)
            return LaterRounds.None;
        var part = SKRectI.Create(recipe.Part.X, recipe.Part.Y, recipe.Part.Width, recipe.Part.Height);
        // A round hides kinds of one collection. Those of two rounds may share a place.
        var kinds = recipe.Later.Select(thing => thing.Pin.Kind).ToHashSet();
        var rounds = Collections.All.Select(collection => collection.Kinds.Where(kinds.Contains).ToHashSet()).ToList();
        rounds.RemoveAll(round => round.Count < Fewest);
        var faults = new List<ContentError>();
        var kept = Settle(
            recipe.Later,
            isMirrored: true,
            (one, other) => rounds.Exists(round => round.Contains(one) && round.Contains(other))
        );
        var pairs = recipe.Pairs.Select(visit => Settle(visit, isMirrored: false, static (_, _) => true)).ToArray();
        foreach (var kind in recipe.Pairs.SelectMany(visit => visit.GroupBy(thing => thing.Pin.Kind)))
            if (kind.ToArray() is not [var one, var other])
                faults.Add(kind.First().Refused(recipe.File, $"it needs two places in each visit, and has {kind.Count()}"));
            else if (!LevelRules.InReach(one.Pin.Point, other.Pin.Point))
                faults.Add(other.Refused(recipe.File, "the other one is not 600 to 1600 pixels away"));
        if (faults.Count > 0)
            throw new AggregateException(faults);
        // Who comes back knows the place: what is half behind something comes up more often.
        int[] points =
        [
            .. picture
                .SeatsIn(plan, spot => spot.IsIn(part), LevelRules.Points, Most)
                .OrderBy(point => HiddenItem.IsOpenAt(plan.Spots[point].Shown)),
        ];
        LevelRules.ReportPoints([.. points.Select(point => plan.Spots[point])], recipe);
        return new(points, PictureJob.UnfitAt(recipe.Picture, points, plan, Collections.Kinds, recipe.IsGrey), kept, pairs);

        IReadOnlyList<KeptPlace> Settle(
            IReadOnlyList<ChosenPoint> things,
            bool isMirrored,
            Func<ItemKind, ItemKind, bool> areTogether
        )
        {
            var settled = new List<(ItemKind Kind, HidingSpot Spot, Nudge? Nudge)>();
            foreach (var thing in things)
            {
                var (kind, spot) = (thing.Pin.Kind, plan.Spots.MinBy(thing.Pin.Distance)!);
                var nudge = thing.Pin.Nudge;
                var nudged = nudge.At(spot, isMirrored);
                string? fault =
                    !thing.Pin.IsAt(spot) ? $"there is no hiding place; the nearest is at {spot.Foot.X:F0} {spot.Foot.Y:F0}"
                    : !spot.IsIn(part) ? "the level does not show it"
                    : nudge == Nudge.None && HidingPlan.Hides(spot, kind) ? "hardly anything of it would be seen"
                    : settled.Find(other => areTogether(other.Kind, kind) && other.Spot.DealtBox.IntersectsWith(nudged.DealtBox))
                        is { Kind: { } other, Spot: var near }
                        ? $"the {other.Name} at {near.Foot.X:F0} {near.Foot.Y:F0} is in its way"
                    : null;
                if (fault == null)
                    settled.Add((kind, nudged, nudge == Nudge.None ? null : nudge));
                else
                    faults.Add(thing.Refused(recipe.File, fault));
            }
            return [.. settled.Select(thing => new KeptPlace(thing.Kind.Name, thing.Spot.Id, thing.Nudge))];
        }
    }
}
