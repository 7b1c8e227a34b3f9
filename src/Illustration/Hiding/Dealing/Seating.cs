namespace Roamly.Illustration;

/// <summary>
/// Chooses where the game may put things while it runs: where anything seems to have a reason to be, best of all half behind something,
/// all over the picture, and seldom on the same sort of thing as what is near.
/// </summary>
/// <param name="isLiked">Whether somebody has chosen the spot for a thing of some level: then others look at home there, too.</param>
/// <param name="small">The picture in the size of silhouettes.</param>
sealed class Seating(
    IEnumerable<HidingSpot> spots,
    Func<HidingSpot, bool> isLiked,
    SKBitmap small
)
{
    /// <summary>About what a player sees at once.</summary>
    const float Near = 600;

    /// <summary>Nearer than the first, two things would share a table or a camel; on the ground they may come closer.</summary>
    const float Apart = 110,
        Beside = 50;

    /// <summary>
    /// Half behind something, nearly every kind can be told. Of so small a part of them less is seen there than is fair, but never less
    /// than so much.
    /// </summary>
    const float Few = .035f,
        LeastOfFew = .46f;

    readonly List<Candidate> free =
    [
        .. spots
            .Where(spot => IsForAll(spot, small) || Misfits.AreFew(spot, small))
            .Select(spot => new Candidate(spot, isLiked(spot))),
    ];

    /// <summary>The best come first.</summary>
    /// <param name="least">So many there must be, even if some things will then lie about or seem stuck to somebody.</param>
    public IReadOnlyList<HidingSpot> Choose(int least, int most)
    {
        var chosen = new List<HidingSpot>();
        bool IsWanted(Candidate seat) => chosen.Count < least || !seat.IsDull;
        while (chosen.Count < most && free.Where(IsWanted).MinBy(seat => seat.Dullness) is { } next)
        {
            chosen.Add(next.Spot);
            free.RemoveAll(next.IsInTheWayOf);
            free.ForEach(next.Outshine);
        }
        return chosen;
    }

    /// <summary>Can every kind be seen well there?</summary>
    public static bool IsForAll(HidingSpot spot, SKBitmap small) => IsFair(spot) && Clearness.IsEnough(spot, small);

    static bool IsFair(HidingSpot spot)
    {
        if (spot.IsForAll)
            return true;
        if (spot is not { Holder: Holder.None, Surface: not Surface.Water, Visible: >= LeastOfFew })
            return false;
        var hidden = spot.Hidden.For(HidingSpot.Dealt);
        return ItemLook.All.Count(look => look.VisibleBehind(hidden, spot.Surface) < HidingSpot.LeastVisible)
            <= Few * ItemLook.All.Count;
    }

    sealed class Candidate(HidingSpot spot, bool isLiked)
    {
        /// <summary>What hides less than this part of another thing is not in its way.</summary>
        const float Touch = .06f;

        readonly SKRect box = spot.DealtBox;

        public HidingSpot Spot => spot;

        /// <summary>
        /// From nothing, in somebody's hands, over what is behind a planter or at a window, where often nobody is, what has got into a tree
        /// and what is on a crate, to what seems stuck to somebody's back, and to what stands about in the open.
        /// </summary>
        public float Dullness { get; private set; } = DullnessOf(spot) - (isLiked ? .35f : 0);

        static float DullnessOf(HidingSpot spot) =>
            spot.Holder != Holder.None && Sense.IsPlant(spot.Motif) ? 2.5f
            : spot.Holder is Holder.Balcony or Holder.Window ? .5f
            : spot.Holder is not (Holder.None or Holder.Top) ? 0
            : HiddenItem.IsScreenedAt(spot, spot.Shown) ? .1f
            : !IsOnFloor(spot) ? 3
            : spot.Shown < HiddenItem.Free ? 4
            : 9;

        static bool IsOnFloor(HidingSpot spot) => spot is { Holder: Holder.None, Surface: Surface.Ground or Surface.Roof };

        /// <summary>
        /// Does nobody hold a thing here, and has nobody chosen the place for one? What lies well on the ground or in a tree for some reason
        /// is a joke with one kind only.
        /// </summary>
        public bool IsDull { get; } = DullnessOf(spot) > 1 && (!isLiked || IsOnFloor(spot) || Sense.IsPlant(spot.Motif));

        /// <summary>Is it on top of something, as on a boat or on a crate?</summary>
        bool IsCarried => spot.Holder == Holder.Top || spot is { Holder: Holder.None, Surface: not Surface.Ground };

        bool IsLike(Candidate other) => IsCarried ? other.IsCarried : other.Spot.Holder == spot.Holder;

        float Distance(Candidate other) => SKPoint.Distance(spot.Foot, other.Spot.Foot);

        public bool IsInTheWayOf(Candidate other) =>
            box.IntersectsWith(other.box)
            || Hides(other)
            || other.Hides(this)
            || IsLike(other) && Distance(other) < (IsCarried ? Apart : Beside);

        /// <summary>
        /// What stands further down in the picture is in front, with its cover. Often that lies on another thing only where the same
        /// hides both.
        /// </summary>
        bool Hides(Candidate other)
        {
            if (spot.Foot.Y < other.Spot.Foot.Y || spot.Cover?.Box.IntersectsWith(other.box) != true)
                return false;
            const int cell = Silhouette.Cell;
            int right = (int)MathF.Round((other.Spot.Foot.X - spot.Foot.X) / cell),
                down = (int)MathF.Round((other.Spot.Foot.Y - spot.Foot.Y) / cell),
                half = (int)other.box.Width / cell / 2,
                high = (int)other.box.Height / cell,
                hidden = 0;
            for (int y = -high; y <= 0; y++)
            for (int x = -half; x <= half; x++)
                if (spot.Hidden.Has(right + x, down + y) && !other.Spot.Hidden.Has(x, y))
                    hidden++;
            return hidden > Touch * (2 * half + 1) * (high + 1);
        }

        /// <summary>
        /// Makes others duller: what is near, and what would be the same joke again. In a crowd many may carry something, but who has seen
        /// three things on crates only looks at crates.
        /// </summary>
        public void Outshine(Candidate other)
        {
            float same = IsCarried ? .5f : .15f;
            other.Dullness += MathF.Max(0, 1 - Distance(other) / Near) * (IsLike(other) ? same : .2f);
            if (spot.Motif == null || spot.Motif != other.Spot.Motif || spot.Holder != other.Spot.Holder)
                return;
            other.Dullness +=
                spot.Carrier == other.Spot.Carrier ? .7f
                : spot.IsWithPeople ? .08f // They all are one motif, and no two are alike.
                : .2f;
        }
    }
}
