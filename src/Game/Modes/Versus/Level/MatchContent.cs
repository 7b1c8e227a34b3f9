namespace Code.Core.Generation;

/// <summary>Makes halves and things of matches out of their files, with the pictures that are there for all levels.</summary>
static class MatchContent
{
    public static void AddLoaders(ContentSystem content)
    {
        var renderer = App.Current.Renderer;
        content.AddLoader("Half", bag => Bring(new HalfPicture(bag, DataFile.Read<HalfFile>(bag.Bytes)), renderer));
        content.AddLoader("Half", static bag => Half(bag.Key, bag.Load<HalfPicture>(bag.Key)));
        content.AddLoader("Pack", static bag => new PackPicture(bag, DataFile.Read<PackFile>(bag.Bytes)));
        content.AddLoader("Pack", static bag => bag.Load<PackPicture>(bag.Key).Collection);
        content.AddLoader("Match", static bag => GenerateLevelAssetProvider.Settings.From(DataFile.Read<MatchFile>(bag.Bytes)));
    }

    static HalfPicture Bring(HalfPicture picture, Renderer renderer)
    {
        renderer.Bring(picture.Image);
        renderer.Bring(picture.Covers);
        return picture;
    }

    static Template Half(string key, HalfPicture picture) =>
        new(
            key,
            root =>
                root.Add<TileFacade>(tile =>
                {
                    var show = new SceneObject("picture", root.Transform).Add<SpriteRenderer>();
                    show.Sprite = new(picture.Image);
                    tile.Backgrounds = [show];
                    tile.Points = Points(picture, picture.Half.Points, root);
                    tile.Variants = [.. picture.Half.Variants.Select(points => Variant(picture, points, root))];
                })
        );

    static VariantFacade Variant(HalfPicture picture, IReadOnlyList<int> points, SceneObject tile)
    {
        var root = new SceneObject("variant", tile.Transform) { IsActive = false };
        return root.Add<VariantFacade>(variant => variant.Points = Points(picture, points, root));
    }

    static SpawnPoint[] Points(HalfPicture picture, IReadOnlyList<int> points, SceneObject root) =>
        [.. points.Select(point => Point(picture, point, root))];

    static SpawnPoint Point(HalfPicture picture, int number, SceneObject root)
    {
        var (place, half) = (picture.File.Places[number], picture.Half);
        var foot = half.InWorld(place.Foot.X, place.Foot.Y);
        return SpawnPoint.Of(place, foot, picture.CoverOf(place), root.Transform, half.Unfit.GetValueOrDefault(number));
    }
}
