namespace Roamly.Illustration;

/// <summary>
/// Tells which kinds could hardly be seen at a spot, if the game put them there while it runs. In somebody's arms, in a basket, on a
/// balcony or behind a bench there is room for most of them, and nothing else gives a thing so good a reason to be there.
/// </summary>
static class Misfits
{
    /// <summary>With a larger part of all kinds, nothing ever gets to such a spot.</summary>
    const float Most = .85f;

    /// <summary>With less of its upper half, where a flame or a face is, hardly anything could be told.</summary>
    const float LeastHead = .46f;

    /// <summary>An arm before its middle leaves two scraps of it.</summary>
    const float LeastPiece = .45f;

    /// <summary>A window cuts things off on both sides, and glass takes their colours: more of them has to be seen there.</summary>
    const float LeastInWindow = .66f;

    /// <param name="small">The picture in the size of silhouettes.</param>
    /// <param name="isGrey">Whether the player sees it without colours.</param>
    public static IReadOnlyList<ItemKind> At(HidingSpot spot, SKBitmap small, bool isGrey = false)
    {
        var screen = new Screen(spot);
        return
        [
            .. Collections.Kinds.Where(kind =>
                !Sense.Suits(kind, spot.Holder) || !IsSeen(ItemLook.Of(kind), spot, screen, small, isGrey)
            ),
        ];
    }

    /// <summary>Is hardly anything of a kind seen there, even by somebody who has chosen the place for it?</summary>
    public static bool Hides(ItemKind kind, HidingSpot spot)
    {
        var look = ItemLook.Of(kind);
        return look.VisibleBehind(new Screen(spot).Before(look), spot.Surface) < HidingSpot.LeastVisible;
    }

    /// <summary>Does somebody hold enough of them there, or something broad hide them?</summary>
    public static bool AreFew(HidingSpot spot, SKBitmap small) =>
        (
            spot.Holder is not (Holder.None or Holder.Top or Holder.Back)
            || spot is { Holder: Holder.None, Surface: Surface.Ground } && HiddenItem.IsScreenedAt(spot, spot.Shown)
        )
        && At(spot, small).Count <= Most * Collections.Kinds.Count;

    static bool IsSeen(ItemLook look, HidingSpot spot, Screen screen, SKBitmap small, bool isGrey)
    {
        var hidden = screen.Before(look);
        return look.VisibleBehind(hidden, spot.Surface) >= (spot.Holder == Holder.Window ? LeastInWindow : HidingSpot.LeastVisible)
            && (!spot.Seat.IsHeld || look.HeadBehind(hidden) >= LeastHead && look.PieceBehind(hidden) >= LeastPiece)
            && (spot.Holder != Holder.Window || IsBelowLintel(look, spot))
            && Clearness.IsClear(look, spot, small, isGrey);
    }

    /// <summary>Only so much of a wall is known to be in front of what stands in its window.</summary>
    static bool IsBelowLintel(ItemLook look, HidingSpot spot)
    {
        float width = look.Extent.Width * HidingSpot.Dealt,
            height = look.Extent.Height * HidingSpot.Dealt;
        var (size, rise) = spot.Seat.Fit(width, height);
        return spot.Foot.Y - rise - height * size > HidingSpot.Room(spot.Foot, spot.MaxSize).Top;
    }
}
