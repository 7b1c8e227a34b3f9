namespace Code.Logic;

/// <summary>Makes levels out of their files: a template that builds the picture with everything in it.</summary>
public static class LevelContent
{
    public static void AddLoaders(ContentSystem content)
    {
        var renderer = App.Current.Renderer;
        content.AddLoader("Picture", bag => Bring(new SharedPicture(bag), renderer));
        content.AddLoader("Picture", static bag => new Sprite(bag.Load<SharedPicture>(bag.Key).Image));
        content.AddLoader("Collection", static bag => Collection(bag, DataFile.Read<CollectionFile>(bag.Bytes)));
        content.AddLoader("Level", static bag => Level(bag, DataFile.Read<LevelFile>(bag.Bytes)));
    }

    static LevelCollectionData Collection(ContentBag bag, CollectionFile file)
    {
        var atlases = bag.LoadAll<Texture>([file.BarAtlas, file.GameAtlas]);
        return new()
        {
            Sprites = file.Items.ToDictionary(item => item.Kind, item => LevelBuilder.Cut(atlases[0], item.Bar)),
            Game = file.Items.ToDictionary(item => item.Kind, item => LevelBuilder.Cut(atlases[1], item.Game)),
            Shadows = LevelBuilder.CutSome(atlases[1], file.Items, static item => item.Shadow),
            Held = LevelBuilder.CutSome(atlases[1], file.Items, static item => item.Held),
        };
    }

    static Template Level(ContentBag bag, LevelFile file)
    {
        var picture = bag.Begin<SharedPicture>(file.Picture);
        var atlas = bag.Begin<Texture>(file.Atlas);
        var collection = bag.Load<LevelCollectionData>(file.Collection);
        var builder = new LevelBuilder(file, picture(), atlas(), collection);
        return new(bag.Key, builder.Build);
    }

    static SharedPicture Bring(SharedPicture picture, Renderer renderer)
    {
        renderer.Bring(picture.Image);
        renderer.Bring(picture.Covers);
        renderer.Bring(picture.Table.Image);
        return picture;
    }
}
