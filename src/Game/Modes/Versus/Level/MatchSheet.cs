namespace Code.Core.Generation;

/// <summary>The sheet of a match: two postcards side by side on one paper, on a table with a cloth.</summary>
static class MatchSheet
{
    /// <summary>Behind the tiles, one after the other.</summary>
    const int Paper = -10002,
        Table = -10003;

    /// <summary>How much wider than the paper the cloth is, and how far it goes on above and below.</summary>
    const float Beside = 2,
        Beyond = 6.4f;

    /// <summary>Pixels of paper around the picture.</summary>
    const float Margin = 40;

    public static readonly Template Template = new("versus/sheet", Build);

    static void Build(SceneObject root)
    {
        var size = HalfFile.SizeInWorld;
        var all = new Bounds(Vector3.Zero, new(size / 2, 1));
        root.Add<LevelGeneration>(level =>
        {
            (level.Bounds, level.SafeArea) = (all, all);
            level.BackgroundTop = Cloth("table behind", 1);
            level.BackgroundBottom = Cloth("table before", -1);
            Frame(root.Transform, new(HalfFile.Width, HalfFile.Height));
            level.SpawnTiles = [Slot(TileType.TriangleLeft, 0), Slot(TileType.TriangleRight, -.01f)];
        });

        SpriteRenderer Cloth(string name, int side)
        {
            var cloth = new SceneObject(name, root.Transform).Add<SpriteRenderer>();
            cloth.SortingOrder = Table;
            cloth.Size = new(size.X + 2 * Beside, Beyond);
            cloth.Transform.LocalPosition = new(0, side * (size.Y + Beyond) / 2, 0);
            return cloth;
        }

        // The lower half lies in front, as it brings the band between them.
        SpawnTile Slot(TileType type, float depth)
        {
            var slot = new SceneObject(type.ToString(), root.Transform).Transform;
            slot.LocalPosition = new(0, 0, depth);
            return new(type, slot, SortingLayer.Default, all, Anchor.Center);
        }
    }

    /// <summary>The paper on which both are printed.</summary>
    /// <param name="picture">Its size in pixels.</param>
    static void Frame(Transform parent, Vector2 picture)
    {
        var sheet = new SceneObject("paper", parent, rectangle: true);
        sheet.Add<Canvas>(static canvas => (canvas.Mode, canvas.SortingOrder) = (CanvasMode.World, Paper));
        sheet.Rect.Size = picture + new Vector2(2 * Margin);
        sheet.Transform.LocalScale = new(1 / LevelFile.PixelsPerUnit);
        sheet.Add<Image>(static image =>
            (image.Art, image.TakesHits, image.Edge) = (new Drawn(Art.Panel.Card), false, Margin + 4)
        );
    }
}
