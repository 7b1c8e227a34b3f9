using System.Numerics;
using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.Benchmarks;

/// <summary>
/// What a level asks of the engine: its picture, 300 items from one atlas, and an interface of 60 parts with words.
/// </summary>
static class LevelScene
{
    const int Items = 300,
        ItemSize = 96,
        AtlasSize = 2048,
        Column = AtlasSize / (ItemSize + 8);

    /// <summary>Pixels of the picture for one unit of the world.</summary>
    const float PixelsPerUnit = 100;

    /// <summary>Pictures are drawn once and kept here.</summary>
    static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "pictures");

    public static Camera Build()
    {
        var camera = new SceneObject("camera").Add<Camera>(camera => camera.OrthographicSize = 9.6f);
        camera.Transform.Position = new(0, 0, -10);
        camera.LayerMask = ~Layers.Mask("UI");
        Show(new Sprite(Load("picture.jpg", DrawPicture), pixelsPerUnit: PixelsPerUnit), default, 0, -1);
        var atlas = Load("items.webp", DrawItems);
        var dice = new Random(7);
        for (int i = 0; i < Items; i++)
        {
            int at = i % ItemKind.All.Count;
            var part = new Box(at % Column * (ItemSize + 8) + 4, at / Column * (ItemSize + 8) + 4, ItemSize, ItemSize);
            var place = new Vector2(dice.NextSingle() - .5f, dice.NextSingle() - .5f) * new Vector2(40, 30);
            Show(new Sprite(atlas, part, PixelsPerUnit), place, dice.Next(360), i);
        }
        BuildInterface();
        return camera;
    }

    static void Show(Sprite sprite, Vector2 place, float angle, int order)
    {
        var renderer = new SceneObject("sprite").Add<SpriteRenderer>();
        renderer.Sprite = sprite;
        renderer.SortingOrder = order;
        renderer.Transform.Position = new(place, 0);
        renderer.Transform.LocalAngle = angle;
    }

    static void BuildInterface()
    {
        var root = new SceneObject("interface", rectangle: true) { Layer = Layers.UI };
        root.Add<Canvas>();
        Sheet.AsScreen(root);
        for (int i = 0; i < 20; i++)
        {
            float x = 90 + i % 6 * 180,
                y = 1500 + i / 6 * 120;
            root.Image(new Art.Cell(), (x - 84, y - 55, 168, 110));
            root.Label(Words.Plain($"{i} / 5"), x, y + 20, 34);
            root.Image(Art.Icons.Coin, x, y - 20, 50);
        }
    }

    static PictureTexture Load(string name, Func<SKData> draw)
    {
        string path = Path.Combine(Folder, name);
        if (!File.Exists(path))
        {
            Directory.CreateDirectory(Folder);
            using var data = draw();
            File.WriteAllBytes(path, data.ToArray());
        }
        return PictureTexture.Decode(name, () => File.ReadAllBytes(path));
    }

    static SKData DrawPicture()
    {
        using var picture = new Picture(Atlas.Named("harbour"), new Variant(3)).Draw();
        return picture.Encode(SKEncodedImageFormat.Jpeg, 85);
    }

    static SKData DrawItems()
    {
        using var atlas = new SKBitmap(AtlasSize, AtlasSize);
        using var canvas = new SKCanvas(atlas);
        for (int i = 0; i < ItemKind.All.Count; i++)
        {
            using var item = ItemSprite.ForBar(ItemKind.All[i], ItemSize);
            float x = i % Column * (ItemSize + 8) + 4 + (ItemSize - item.Image.Width) / 2f,
                y = i / Column * (ItemSize + 8) + 4 + (ItemSize - item.Image.Height) / 2f;
            canvas.DrawBitmap(item.Image, x, y, SKSamplingOptions.Default);
        }
        return atlas.Encode(SKEncodedImageFormat.Webp, 100);
    }
}
