namespace Roamly.Illustration;

/// <summary>
/// Chooses where the game may put things while it runs: where anything seems to have a reason to be, all over the picture, and seldom
/// on the same sort of thing as what is near.
/// </summary>
/// <param name="isLiked">Whether somebody has chosen the spot for a thing of some level: then others look at home there, too.</param>
/// <param name="small">The picture in the size of silhouettes.</param>
sealed class Seating(IEnumerable<HidingSpot> spots, Func<HidingSpot, bool> isLiked, SKBitmap small)
{
    /// <summary>About what a player sees at once.</summary>
    const float Near = 600;

    /// <summary>Nearer than this, two things would share a table or a camel.</summary>
    const float Apart = 150;

    /// <summary>Duller spots are taken only if there would be too few.</summary>
    const float Dull = 1.8f;

    readonly List<Candidate> free =
    [
        .. spots
            .Where(spot => spot.IsForAll && Clearness.IsEnough(spot, small))
            .Select(spot => new Candidate(spot, isLiked(spot))),
    ];

    /// <param name="least">So many there must be, even if some things will then stand about for no reason.</param>
    public IReadOnlyList<HidingSpot> Choose(int least, int most)
    {
        var chosen = new List<HidingSpot>();
        while (chosen.Count < most && free.MinBy(seat => seat.Dullness) is { } next)
        {
            if (next.Dullness > Dull && chosen.Count >= least)
                break;
            chosen.Add(next.Spot);
            free.RemoveAll(next.IsInTheWayOf);
            free.ForEach(next.Outshine);
        }
        return [.. chosen.OrderBy(spot => spot.Id)];
    }

    sealed class Candidate(HidingSpot spot, bool isLiked)
    {
        readonly SKRect box = HidingSpot.Frame(spot.Foot, HidingSpot.Standard * HidingSpot.Dealt * spot.Seat.Size);

        public HidingSpot Spot => spot;

        /// <summary>From nothing, in somebody's hands, over what half hides to what stands about in the open.</summary>
        public float Dullness { get; private set; } =
            (
                IsOpen(spot) ? (spot.Shown < .94f ? 2.3f : 4)
                : spot.Holder == Holder.Top ? .5f
                : spot.Holder == Holder.None ? .3f
                : 0
            ) - (isLiked ? .35f : 0);

        static bool IsOpen(HidingSpot spot) =>
            spot is { Holder: Holder.None, Surface: Surface.Ground or Surface.Roof, Shown: >= HiddenItem.Whole };

        /// <summary>Is it on top of something, as on a boat or on a crate?</summary>
        bool IsCarried => spot.Holder == Holder.Top || spot is { Holder: Holder.None, Surface: not Surface.Ground };

        bool IsLike(Candidate other) => IsCarried ? other.IsCarried : other.Spot.Holder == spot.Holder;

        float Distance(Candidate other) => SKPoint.Distance(spot.Foot, other.Spot.Foot);

        public bool IsInTheWayOf(Candidate other) =>
            box.IntersectsWith(other.box) || Hides(other) || other.Hides(this) || IsLike(other) && Distance(other) < Apart;

        /// <summary>What stands further down in the picture is in front, with its cover.</summary>
        bool Hides(Candidate other) => spot.Foot.Y >= other.Spot.Foot.Y && spot.Cover?.Box.IntersectsWith(other.box) == true;

        /// <summary>Makes others duller: what is near, and what would be the same joke again.</summary>
        public void Outshine(Candidate other)
        {
            other.Dullness += MathF.Max(0, 1 - Distance(other) / Near) * (IsLike(other) ? .5f : .2f);
            if (spot.Motif == null || spot.Motif != other.Spot.Motif || spot.Holder != other.Spot.Holder)
                return;
            other.Dullness += spot.Carrier == other.Spot.Carrier ? .7f : .12f;
        }
    }
}
