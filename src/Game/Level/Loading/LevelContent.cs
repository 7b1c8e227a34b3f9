using Code.Core;
using Code.Core.Generation;
using Code.Data;
using Roamly.Game.Content.Files;

namespace Code.Logic;

/// <summary>Makes levels out of their files: a template that builds the picture with everything in it.</summary>
public static class LevelContent
{
    public static void AddLoaders(ContentSystem content)
    {
        content.AddLoader("Collection", static bag => Collection(bag, DataFile.Read<CollectionFile>(bag.Bytes)));
        content.AddLoader("Level", static bag => Level(bag, DataFile.Read<LevelFile>(bag.Bytes)));
    }

    static LevelCollectionData Collection(ContentBag bag, CollectionFile file)
    {
        var atlases = bag.LoadAll<Texture>([file.BarAtlas, file.GameAtlas]);
        return new()
        {
            Sprites = file.Items.ToDictionary(item => item.Kind, item => Cut(atlases[0], item.Bar)),
            Game = file.Items.ToDictionary(item => item.Kind, item => Cut(atlases[1], item.Game)),
        };
    }

    static Template Level(ContentBag bag, LevelFile file)
    {
        // Each waits on a thread of its own, the large picture longest.
        var textures = bag.LoadAll<Texture>([file.Picture, file.Atlas]);
        var collection = bag.Load<LevelCollectionData>(file.Collection);
        return new(bag.Key, root => new LevelBuilder(file, textures[0], textures[1], collection).Build(root));
    }

    /// <summary>A sprite whose pivot is where the file says.</summary>
    static Sprite Cut(Texture atlas, SpritePart part) =>
        new(
            atlas,
            LevelBuilder.On(part.Area),
            LevelFile.PixelsPerUnit,
            new(part.Pivot.X / (float)part.Area.Width, 1 - part.Pivot.Y / (float)part.Area.Height)
        );
}
