using Roamly.Illustration;

namespace Code.Core.Generation;

/// <summary>A place in the picture where nearly any item looks right.</summary>
public sealed class SpawnPoint : Component
{
    const float Touch = .8f;

    public SortingLayer Layer;
    public int SortingOrder;

    /// <summary>The kind that it is kept for, if any.</summary>
    public string ID = "";

    /// <summary>How things stand here in later rounds.</summary>
    public Nudge Nudge = Nudge.None;

    /// <summary>The colour that things have in the light here.</summary>
    public Colour Light = Colour.White;

    /// <summary>What hides the feet of whatever stands here.</summary>
    public Scenery? Cover;

    /// <summary>Whether there is room for a shadow.</summary>
    public bool HasFloor;

    /// <summary>How large things are here, and whether something holds them.</summary>
    public Seat Seat = new(Size: 1);

    /// <summary>The room in which things can be seen here, from their feet; none if that is all.</summary>
    public Box? Opening;

    /// <summary>The kinds that could hardly be seen here.</summary>
    public IReadOnlyList<string> Unfit = [];

    public bool Suits(string kind) => !Unfit.Contains(kind);

    /// <summary>Whether a thing here would hide one that stands there.</summary>
    public bool Touches(SpawnPoint other) => Vector3.Distance(Transform.Position, other.Transform.Position) < Touch;

    /// <summary>Makes one of a hiding place of a picture.</summary>
    /// <param name="foot">The place in the world.</param>
    /// <param name="unfit">The kinds that could hardly be seen there.</param>
    public static SpawnPoint Of(
        HidingPlace place,
        Vector2 foot,
        Scenery? cover,
        Transform parent,
        IReadOnlyList<string>? unfit = null
    ) =>
        new SceneObject("point", parent).Add<SpawnPoint>(point =>
        {
            point.Transform.Position = new(foot, 0);
            (point.SortingOrder, point.Light, point.Cover) = (place.Order, Colour.Hex(place.Light), cover);
            (point.HasFloor, point.Seat, point.Unfit) = (place.HasFloor, place.Seat, unfit ?? []);
            if (place.Seen is (var left, var top, var width, var height))
                point.Opening = new(
                    new Vector2(left - place.Foot.X, place.Foot.Y - top - height) / LevelFile.PixelsPerUnit,
                    new Vector2(width, height) / LevelFile.PixelsPerUnit
                );
        });

    /// <summary>The place of a thing, for pictures that have no free ones.</summary>
    public static SpawnPoint Below(PickableItem item)
    {
        var point = new SceneObject("point", item.Transform.Parent).Add<SpawnPoint>();
        point.Transform.Position = item.Transform.Position;
        (point.Layer, point.SortingOrder) = (item.Sprite.SortingLayer, item.Sprite.SortingOrder);
        return point;
    }

    /// <summary>Puts a thing of a collection here. Where a place is kept for its kind, it stands as it was set right there.</summary>
    public PickableItem Put(Template template, string kind, string id, LevelCollectionData collection)
    {
        var item = template.Create(Transform).Get<PickableItem>()!;
        (item.Item, item.Id.Id) = (kind, id);
        item.StandAt(this, collection, ID == kind ? Nudge : null);
        return item;
    }

    /// <summary>How a kind of a collection looks here, with its shadow, if there is room for one.</summary>
    public (Sprite Thing, Sprite? Shadow) LookOf(string kind, LevelCollectionData collection, Nudge nudge)
    {
        var thing =
            (Seat.IsHeld || nudge.IsHeld) && collection.Held.TryGetValue(kind, out var held) ? held : collection.Game[kind];
        var (size, rise) = Seat.Fit(thing.Part.Size.X, thing.Part.Size.Y * (1 - thing.Pivot.Y), nudge.Size);
        return (
            Fit(thing, size, rise),
            HasFloor && !nudge.IsHeld && collection.Shadows.TryGetValue(kind, out var shadow) ? Fit(shadow, size, rise: 0) : null
        );
    }

    /// <summary>The same picture in another size, and so many pixels higher.</summary>
    static Sprite Fit(Sprite thing, float size, float rise) =>
        new(thing.Texture, thing.Part, thing.PixelsPerUnit / size, thing.Pivot - new Vector2(0, rise / size / thing.Part.Size.Y));

    /// <summary>What can be seen of a thing that stands here.</summary>
    public Bounds See(Bounds thing)
    {
        if (Opening is not { } opening)
            return thing;
        var room = Bounds.Of(opening, Transform.ToWorld);
        Vector3 min = Vector3.Max(thing.Min, room.Min),
            max = Vector3.Min(thing.Max, room.Max);
        return min.X < max.X && min.Y < max.Y ? Bounds.Between(min, max) : thing;
    }

    /// <summary>A piece of the picture, and the place of its middle.</summary>
    public readonly record struct Scenery(Sprite Sprite, Vector3 Position);
}
