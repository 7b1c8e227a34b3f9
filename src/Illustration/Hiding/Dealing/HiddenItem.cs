namespace Roamly.Illustration;

/// <summary>
/// One item at its place. Box is what the player may tap, in picture pixels; Difficulty goes from 0, seen at once, to 1.
/// </summary>
public sealed record HiddenItem(ItemKind Kind, HidingSpot Spot, float Size, float Tilt, bool Mirrored, float Visible, SKRect Box)
{
    /// <summary>What changes less of the picture could not be told by eye, and what changes more is seen at once.</summary>
    const float LeastChange = 150,
        MostChange = 1100;

    /// <summary>A face or a spout is mostly above; with less of that half nobody would know the item.</summary>
    const float LeastHead = .5f;

    /// <summary>How it was set right. Its spot is where it is then.</summary>
    public Nudge Nudge { get; init; } = Nudge.None;

    public float Difficulty { get; init; }

    /// <summary>How strong its light rim is, from 0 to 1.</summary>
    public float Rim { get; init; } = 1;

    /// <summary>How much it changes the picture, in pixels that turn from black to white.</summary>
    public float Change => Sight.Change;

    internal Sight Sight { get; init; }

    /// <summary>More of a thing than this is seen only where nothing hides it.</summary>
    internal const float Whole = .88f;

    /// <summary>More than this is seen only where nothing even touches it.</summary>
    internal const float Free = .94f;

    /// <summary>
    /// Does it only stand about, or does somebody hold it before his belly? Nothing tells then why it is there, unless somebody
    /// has chosen the place.
    /// </summary>
    public bool IsIdle => IsIdleAt(Spot, Visible);

    /// <summary>The same for what can be seen so far at a spot.</summary>
    public static bool IsIdleAt(HidingSpot spot, float visible) =>
        spot.Holder is Holder.Arms or Holder.UnderArm
        || spot is { Holder: Holder.None, Surface: Surface.Ground } && visible >= Whole;

    /// <summary>Does it stand wholly free, so that whoever sweeps roofs, boats and lawns finds it? What has an owner does not.</summary>
    public bool IsFree => !Nudge.IsHeld && IsFreeAt(Spot, Visible);

    /// <summary>The same for what can be seen so far at a spot.</summary>
    public static bool IsFreeAt(HidingSpot spot, float visible) =>
        spot.Holder is Holder.None or Holder.Top && visible >= Free;

    /// <summary>Does nothing hide it, whoever holds it?</summary>
    public bool IsOpen => IsOpenAt(Visible);

    /// <summary>The same for what can be seen at a spot.</summary>
    public static bool IsOpenAt(float visible) => visible >= Whole;

    /// <summary>Is it half behind something narrow, as one figure or a lamp? Then it seems to be stuck to its back, or to hover beside it.</summary>
    public bool IsStuck => IsStuckAt(Spot, Visible);

    /// <summary>The same for what can be seen so far at a spot.</summary>
    internal static bool IsStuckAt(HidingSpot spot, float visible) =>
        spot.Holder == Holder.None && visible < Free && spot.Hidden.Breadth <= Narrow;

    /// <summary>Is it half behind something broad, as a planter, a stall or a group?</summary>
    internal static bool IsScreenedAt(HidingSpot spot, float visible) => visible < Whole && !IsStuckAt(spot, visible);

    /// <summary>In picture pixels.</summary>
    const float Narrow = 52;

    /// <summary>How it is hidden.</summary>
    public Way Way =>
        Spot.Holder != Holder.None ? Way.Held
        : Visible < Whole ? Way.Covered
        : Sight.Contrast < .2f ? Way.Matched
        : Way.Open;

    /// <summary>Does it lean against what is in front of it, because it could not stand alone?</summary>
    public bool IsLeaning { get; init; }

    internal bool IsLying => Kind.LiesOn(Spot.Surface) && !IsLeaning;

    public ItemSprite Draw(Theme theme, int zoom = 1)
    {
        var sprite = ItemSprite.Draw(Kind, Size, theme, Tilt, Mirrored, IsLeaning ? Surface.Held : Spot.Surface, Rim, zoom);
        Patina.Apply(sprite.Image, Dice.ForCell(1, (int)Spot.Foot.X, (int)Spot.Foot.Y));
        Paper.Apply(sprite.Image);
        return sprite;
    }

    /// <summary>What it casts on the ground, if it stands or lies somewhere.</summary>
    public ItemSprite? DrawShadow(ItemSprite sprite, Theme theme) => ItemShadow.Of(this, sprite, theme);

    /// <summary>The part of its difficulty that comes from how little it changes the picture.</summary>
    const float BySize = .7f;

    /// <summary>How much harder a thing is for each natural logarithm by which it is smaller; what is seen of it goes with the square.</summary>
    internal static readonly float HarderBySize = 2 * BySize / MathF.Log(MostChange / LeastChange);

    /// <summary>
    /// From 0, seen at once, to 1, found last. Most of it is how much the item changes the picture, as eyes feel it: from 300 to
    /// 150 is as far as from 600 to 300.
    /// </summary>
    internal static float Measure(float change, Surroundings around)
    {
        float small = MathF.Log(MostChange / Math.Max(1, change)) / MathF.Log(MostChange / LeastChange);
        return BySize * Math.Clamp(small, 0, 1) + .18f * around.Unrest + .12f * around.Remote;
    }

    /// <summary>Why nobody would call this fair, in words for whoever chose the place; nothing if it is fine.</summary>
    internal string? Fault =>
        Visible < HidingSpot.LeastVisible ? $"only {Visible:P0} of it can be seen, not {HidingSpot.LeastVisible:P0}"
        : Sight.Head < LeastHead ? "what tells it is hidden"
        : Sight.Change < LeastChange ? $"it melts into the picture and changes only {Sight.Change:F0} pixels, not {LeastChange}"
        : null;

    /// <summary>Only its feet are hidden, as if it were balanced on something. Seldom that is the joke.</summary>
    internal bool IsPerched => Sight.IsPerched && Way != Way.Held;

    /// <summary>Would one of the two hide the other, itself or with its cover?</summary>
    internal bool IsInTheWayOf(HiddenItem other) =>
        Box.IntersectsWith(other.Box)
        || Spot.Cover is { } cover && cover.Box.IntersectsWith(other.Box)
        || other.Spot.Cover is { } theirs && theirs.Box.IntersectsWith(Box);
}
