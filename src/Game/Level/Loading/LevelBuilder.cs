using Roamly.Illustration;

namespace Code.Logic;

/// <summary>Builds the objects of one level. Whatever stands in the picture has its place at its feet.</summary>
sealed class LevelBuilder(LevelFile file, SharedPicture picture, Texture atlas, LevelCollectionData collection)
{
    /// <summary>Higher than any hiding place: nothing is hidden where something moves.</summary>
    const int Foremost = 10000;

    /// <summary>Jumps in a second. Between them the level is at rest, and nothing is drawn.</summary>
    const float Pace = 8;

    /// <summary>Fingers need so much room.</summary>
    const float Tap = .6f;

    /// <summary>A sprite whose pivot is where the file says.</summary>
    public static Sprite Cut(Texture atlas, SpritePart part) =>
        new(
            atlas,
            On(part.Area),
            LevelFile.PixelsPerUnit,
            new(part.Pivot.X / (float)part.Area.Width, 1 - part.Pivot.Y / (float)part.Area.Height)
        );

    /// <summary>Sprites that only some kinds have, like a shadow.</summary>
    public static Dictionary<string, Sprite> CutSome(
        Texture atlas,
        IEnumerable<CollectionItem> items,
        Func<CollectionItem, SpritePart?> part
    ) => items.Where(item => part(item) != null).ToDictionary(item => item.Kind, item => Cut(atlas, part(item)!.Value));

    public void Build(SceneObject root)
    {
        var level = root.Add<Level>();
        level.Collection = collection;
        level.FullOf = picture.File.FullOf;
        level.Bounds = new(Middle(file.Bounds), Size(file.Bounds) / 2);
        var background = new Sprite(picture.Image, On(file.Part));
        level.Backgrounds = [new SceneObject("picture", root.Transform).Add<SpriteRenderer>(show => show.Sprite = background)];
        level.UpdateBounds();
        picture.Table.Lay(root.Transform, background.Size);
        level.Items = [.. file.Items.Select(item => Item(item, root.Transform))];
        var later = file.Later;
        level.Points = [.. later.Points.Select(point => Point(point, root.Transform, later.Fit(null)))];
        level.KeptPoints = [.. later.Kept.Select(kept => Keep(kept, root.Transform, later.Fit(kept.Nudge)))];
        level.KeepPairs = visit =>
            [.. (later.Pairs.ElementAtOrDefault(visit - 1) ?? []).Select(kept => Keep(kept, root.Transform, kept.Nudge))];
        level.ItemsOverrides = [.. (file.Harder ?? []).Select(harder => Harder(level, harder))];
        foreach (var part in picture.File.Moving.Where(IsWithin))
            Move(part, root.Transform);
    }

    PickableItem Item(LevelItem entry, Transform parent)
    {
        var place = picture.File.Places[entry.Place];
        var item = TemplateOf(file.Found).Create(parent).Get<PickableItem>()!;
        item.Object.Name = entry.Kind;
        item.Transform.Position = new(file.InWorld(place.Foot.X, place.Foot.Y), 0);
        (item.Item, item.Id.Id) = (entry.Kind, entry.Id);
        (item.Sprite.Sprite, item.Sprite.SortingOrder) = (Cut(atlas, entry.Sprite), place.Order);
        item.Collider.Transform.Position = Middle(entry.Box);
        item.Collider.Size = Size(entry.Box) with { Z = 1 };
        item.Cast(entry.Shadow is { } shadow ? Cut(atlas, shadow) : null, Colour.White);
        item.Cover(entry.IsInFront ? null : Scenery(place.Cover), parent);
        return item;
    }

    /// <summary>The same thing where it is harder to find. It waits until it is wanted.</summary>
    PickableItemOverride Harder(Level level, HarderPlace harder)
    {
        var item = level.Items[harder.Item];
        var point = Point(harder.Place, level.Transform);
        var other = (PickableItemOverride)level.Put(PickableItemOverride.Template, item.Item, item.Id.Id, point);
        other.OverriddenItem = item;
        other.Object.IsActive = false;
        return other;
    }

    static Template TemplateOf(FoundThings found) =>
        found switch
        {
            FoundThings.Glint => DailyPickableItem.Template,
            FoundThings.Hop => DailyLinePickableItem.Template,
            FoundThings.Colour => DailyWhitePickableItem.Template,
            _ => PickableItem.Template,
        };

    SpawnPoint Point(int number, Transform parent, Nudge? nudge = null)
    {
        var place = picture.File.Places[number];
        var foot = file.InWorld(place.Foot.X, place.Foot.Y);
        var point = SpawnPoint.Of(place, foot, Scenery(place.Cover), parent, file.Later.Unfit.GetValueOrDefault(number));
        point.Nudge = nudge ?? Nudge.None;
        return point;
    }

    SpawnPoint Keep(KeptPlace kept, Transform parent, Nudge? nudge)
    {
        var point = Point(kept.Place, parent, nudge);
        point.ID = kept.Kind;
        return point;
    }

    bool IsWithin(MovingPart part) =>
        new[] { part.Start, part.End }.All(corner =>
            corner.X >= file.Part.X
            && corner.Y >= file.Part.Y
            && corner.X + part.Sprite.Width <= file.Part.X + file.Part.Width
            && corner.Y + part.Sprite.Height <= file.Part.Y + file.Part.Height
        );

    void Move(MovingPart part, Transform parent)
    {
        var thing = new SceneObject(part.IsTimid ? "animal" : "wanderer", parent);
        thing.Transform.LocalPosition = Middle(part.Sprite with { X = part.Start.X, Y = part.Start.Y });
        var end = Middle(part.Sprite with { X = part.End.X, Y = part.End.Y });
        thing.Add<SpriteRenderer>(show =>
            (show.Sprite, show.SortingOrder) = (new(picture.Sprites!, On(part.Sprite), LevelFile.PixelsPerUnit), Foremost)
        );
        thing.Add<BoxCollider>(hit => hit.Size = Vector3.Max(Size(part.Sprite), new(Tap, Tap, 1)));
        var taps = thing.Add<ClickObserver>(static taps => taps.HearsPresses = InputVersion.IsHeardByThings);
        if (part.IsTimid)
            thing.Add<BugMover>(run => (run.ClickObserver, run.EndPoint, run.Duration) = (taps, end, part.Seconds));
        else
        {
            thing.Add<Positioner>(go =>
                (go.EndPosition, go.Duration, go.Ease) = (end, part.Seconds, Ease.Steps((int)(part.Seconds * Pace)))
            );
            var hop = thing.Add<ClipPlayer>(player =>
                player.Clip = new Clip()
                    .Turn(thing.Transform, (0, 0), (.15f, 9), (.4f, -7), (.6f, 4), (.75f, 0))
                    .Scale(thing.Transform, (0, 1), (.2f, 1.2f), (.75f, 1))
            );
            thing.Add<AnimationOnClick>(stir => (stir.ClickObserver, stir.Animation) = (taps, hop));
        }
        if (Scenery(part.Cover) is not { } cover)
            return;
        var front = new SceneObject("cover", parent).Add<SpriteRenderer>();
        (front.Sprite, front.SortingOrder) = (cover.Sprite, Foremost + 1);
        front.Transform.LocalPosition = cover.Position;
    }

    /// <summary>As much of a cover as the level shows of the picture.</summary>
    SpawnPoint.Scenery? Scenery(CoverPart? cover)
    {
        if (cover is not (var area, var corner))
            return null;
        int left = Math.Max(corner.X, file.Part.X),
            top = Math.Max(corner.Y, file.Part.Y),
            right = Math.Min(corner.X + area.Width, file.Part.X + file.Part.Width),
            bottom = Math.Min(corner.Y + area.Height, file.Part.Y + file.Part.Height);
        if (left >= right || top >= bottom)
            return null;
        var seen = new PixelRect(left, top, right - left, bottom - top);
        var shape = seen with { X = area.X + left - corner.X, Y = area.Y + top - corner.Y };
        return new(new(picture.Covers, On(shape), LevelFile.PixelsPerUnit), Middle(seen));
    }

    static Box On(PixelRect area) => new(area.X, area.Y, area.Width, area.Height);

    Vector3 Middle(PixelRect area) => new(file.InWorld(area.X + area.Width / 2f, area.Y + area.Height / 2f), 0);

    static Vector3 Size(PixelRect area) => new Vector3(area.Width, area.Height, 0) / LevelFile.PixelsPerUnit;
}
