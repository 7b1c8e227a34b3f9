namespace Roamly.Illustration;

/// <summary>What can hold an item, besides the ground and furniture.</summary>
public enum Holder
{
    None,
    Window,
    Balcony,
    Back,
    Bag,
    Basket,
    Tray,
    Head,
    Arms,
    UnderArm,
    Hands,

    /// <summary>
    /// On a table, a crate or a wall. What looks at home there is for people to say: in levels that are made for good, only what somebody
    /// has chosen stands there.
    /// </summary>
    Top,
}

/// <summary>
/// Room for an item in or on something that is being drawn, in pixels of the picture. Size is a share of the usual one, Lean
/// how far the holder leans there, in degrees. Through an opening, only what is inside of it can be seen.
/// </summary>
sealed record Room(Holder Holder, SKPoint Foot, float Size, float Lean, SKPath? Opening)
{
    /// <summary>It was thought of when levels had been made already: it takes no room from any other.</summary>
    public bool IsSpare { get; init; }

    /// <summary>What is here hangs, or is stuck: it does not lie down, and throws no shadow.</summary>
    public bool Hangs { get; init; }

    /// <summary>Each drawing of a solid tells of the same rooms; smoothing and rounding may move them by a hair.</summary>
    public bool IsSame(Room other) => Holder == other.Holder && SKPoint.Distance(Foot, other.Foot) < .5f;
}

/// <summary>Motifs tell the pen where there is room for an item, right while they are drawn.</summary>
public sealed partial class Pen
{
    const float Carried = .62f,
        OnTop = .7f,
        BehindGlass = .56f,
        BelowSill = 5;
    Action<Room>? listener;
    SKMatrix toPicture;

    /// <summary>Lets somebody hear of all rooms. Until now the canvas must show the picture, moved and scaled at most.</summary>
    internal Pen Telling(Action<Room> hear)
    {
        listener = hear;
        toPicture = canvas.TotalMatrix.Invert();
        return this;
    }

    /// <summary>
    /// An item may stand here, with its foot on this point. All that the motif draws afterwards is in front of it: so offer the
    /// inside of a basket after its far side and before its near one. Costs nothing while a picture is drawn.
    /// </summary>
    public void Offer(Holder holder, float x, float y, float size = Carried, bool isSpare = false) =>
        Tell(holder, new(x, y), size, null, isSpare);

    /// <summary>Something may stand on top of this: a crate, a table, a wall, the back of an animal. Offer it as the last that is drawn.</summary>
    public void OfferTop(SKPoint point, float size = OnTop) => Tell(Holder.Top, point, size, null);

    /// <summary>Something may stand here among other things. Offer it when its turn to be painted would be.</summary>
    public void OfferAmong(SKPoint point, float size = Carried) => Tell(Holder.Top, point, size, null, isSpare: true);

    /// <summary>
    /// Something may hang here, or be stuck in something. The point is its lowest one, unless the pen is turned: then it leans with it.
    /// </summary>
    public void OfferHanging(SKPoint point, float size = Carried) => Tell(Holder.Top, point, size, null, isSpare: true, hangs: true);

    /// <summary>
    /// An item may look out of this opening, behind the sill, which hides its foot, and behind the pane: a little of all that is painted
    /// there until now lies over it, like curtains and bars. What is painted later hides it.
    /// </summary>
    public void Offer(SKPath opening, float size = BehindGlass, bool isSpare = false)
    {
        var box = opening.Bounds;
        Tell(Holder.Window, new(box.MidX, box.Bottom + BelowSill), size, opening, isSpare);
    }

    /// <summary>Draws somebody or something that has no room for anything else.</summary>
    public void Occupied(Action draw)
    {
        var (all, hadRoom) = (listener, Twists?.HasRoom == true);
        listener = null;
        Twists?.HasRoom = false;
        draw();
        Twists?.HasRoom = hadRoom;
        listener = all;
    }

    /// <summary>Draws something smaller than usual. What is hidden there must still be found, and does not shrink below this share.</summary>
    internal void KeepRoom(float size, Action draw)
    {
        var all = listener;
        listener = all == null ? null : room => all(room with { Size = MathF.Max(room.Size, MathF.Min(Print.Smallest, room.Size / size)) });
        draw();
        listener = all;
    }

    /// <summary>Hears of all water, in pixels of the picture.</summary>
    internal Action<SKPath>? Floods { get; init; }

    /// <summary>Hears where all faces are, from the brows to the chin, in pixels of the canvas.</summary>
    internal Action<SKRect>? Faces { get; init; }

    /// <summary>Tells that this area is water, where only what swims can be put.</summary>
    public void Flood(SKPath area)
    {
        if (Floods == null)
            return;
        var inPicture = new SKPath(area);
        inPicture.Transform(canvas.TotalMatrix);
        Floods(inPicture);
    }

    void Tell(Holder holder, SKPoint foot, float size, SKPath? opening, bool isSpare = false, bool hangs = false)
    {
        if (Twists is { HasRoom: true } && !isSpare)
            Lodgers.Ask(this, Twists.Chance(), holder, foot, size, opening);
        if (listener == null)
            return;
        var matrix = toPicture.PreConcat(canvas.TotalMatrix);
        SKPoint there = matrix.MapPoint(foot),
            up = matrix.MapPoint(foot.X, foot.Y - 1) - there;
        listener(
            new(holder, there, size * up.Length, MathF.Atan2(up.X, -up.Y) * 180 / MathF.PI, opening == null ? null : InPicture(opening))
            {
                IsSpare = isSpare,
                Hangs = hangs,
            }
        );
    }

    /// <summary>Hears only of rooms that can be seen there: who sits in a bus has hands below the window.</summary>
    Action<Room> Within(SKPath shape, Action<Room> hear)
    {
        var seen = InPicture(shape);
        return room =>
        {
            if (seen.Contains(room.Foot.X, room.Foot.Y))
                hear(room);
        };
    }

    SKPath InPicture(SKPath path)
    {
        var moved = new SKPath(path);
        moved.Transform(toPicture.PreConcat(canvas.TotalMatrix));
        return moved;
    }
}
