using Names = Code.Data.Path.Difference.Layer;

namespace Code.Difference;

/// <summary>
/// Builds a pair of pictures. Both show the same image; each has a layer of its own for what is odd in it.
/// </summary>
sealed class DifferenceLevelBuilder(DifferenceFile file, Texture image, Texture patches)
{
    /// <summary>Lets the content system make levels out of their files.</summary>
    public static void AddLoader(ContentSystem content) =>
        content.AddLoader(
            "Difference",
            static bag =>
            {
                var file = DataFile.Read<DifferenceFile>(bag.Bytes);
                var images = bag.LoadAll<Texture>([file.Image, file.Patches]);
                if (bag.Has(PairDrawing.KeyOf(bag.Key)))
                    DrawFromNear(bag, file, (PictureTexture)images[0], (PictureTexture)images[1]);
                return new Template(bag.Key, new DifferenceLevelBuilder(file, images[0], images[1]).Build);
            }
        );

    static void DrawFromNear(ContentBag bag, DifferenceFile file, PictureTexture image, PictureTexture patches)
    {
        Func<byte[]> drawing = bag.ReaderOf(PairDrawing.KeyOf(bag.Key)),
            plain = bag.ReaderOf(file.Image),
            odd = bag.ReaderOf(file.Patches);
        var original = new Lazy<PairOriginal>(() => new(file, DataFile.Read<PairDrawing>(drawing()), plain(), odd()));
        image.CloseUp = part => original.Value.Draw(part);
        patches.CloseUp = area => original.Value.DrawPatch(area);
    }

    void Build(SceneObject root)
    {
        var level = root.Add<DifferenceLevel>();
        var picture = new SceneObject("picture", root.Transform).Add<SpriteRenderer>(show => show.Sprite = new(image));
        (level.Aspect, level.Backgrounds, level.Bounds) = ((float)file.Size.X / file.Size.Y, [picture], picture.Bounds);
        level.Items = [.. file.Differences.Select(place => Item(place, root.Transform))];
    }

    DifferenceItem Item(DifferencePlace place, Transform parent)
    {
        var thing = new SceneObject(place.What, parent);
        thing.Transform.LocalPosition = Middle(place.Box);
        var look = place.Patch with { X = place.Corner.X, Y = place.Corner.Y };
        Sprite odd = Cut(patches, place.Patch),
            plain = Cut(image, look);
        return thing.Add<DifferenceItem>(item =>
        {
            item.BoxCollider = thing.Add<BoxCollider>(hit => hit.Size = Size(place.Box));
            item.Top = Show(place.IsAbove ? odd : plain, Names.TopLayer);
            item.Bottom = Show(place.IsAbove ? plain : odd, Names.BottomLayer);
            item.ShineAnimations = [DifferenceRing.AddGlimmer(thing, Size(place.Box))];
        });

        SpriteRenderer Show(Sprite sprite, string layer)
        {
            var part = new SceneObject(layer, thing.Transform) { Layer = Layers.Named(layer) };
            part.Transform.Position = Middle(look);
            return part.Add<SpriteRenderer>(show => (show.Sprite, show.SortingOrder) = (sprite, 1));
        }
    }

    /// <summary>The middle of the picture is at the origin.</summary>
    Vector3 Middle(PixelRect area) =>
        new Vector3(area.X + (area.Width - file.Size.X) / 2f, (file.Size.Y - area.Height) / 2f - area.Y, 0)
        / LevelFile.PixelsPerUnit;

    static Vector3 Size(PixelRect area) =>
        new Vector3(area.Width, area.Height, LevelFile.PixelsPerUnit) / LevelFile.PixelsPerUnit;

    static Sprite Cut(Texture texture, PixelRect part) =>
        new(texture, new(part.X, part.Y, part.Width, part.Height), LevelFile.PixelsPerUnit);
}
