using System.Numerics;
using Roamly.Engine;

namespace Code.Tests;

public sealed class TileTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>A tile 6 wide and 4 high, in a slot 2 wide and 2 high whose middle is at the origin.</summary>
    [Theory]
    [InlineData(Anchor.Center, 0, 0)]
    [InlineData(Anchor.UpperLeft, 2, -1)]
    [InlineData(Anchor.BottomRight, -2, 1)]
    public void A_tile_of_another_size_lies_at_the_corner_that_its_slot_wants(Anchor anchor, float x, float y)
    {
        var tile = new SceneObject("tile").Add<TileFacade>(tile =>
        {
            var show = new SceneObject("picture", tile.Transform).Add<SpriteRenderer>();
            show.Size = new(6, 4);
            show.Sprite = new(PictureTexture.Decode("dot", static () => Dot));
            tile.Backgrounds = [show];
        });
        var slot = new SceneObject("slot").Transform;
        tile.LieIn(new(TileType.TriangleLeft, slot, SortingLayer.Default, new(Vector3.Zero, Vector3.One), anchor));
        Assert.Equal((slot, new Vector3(x, y, 0)), (tile.Transform.Parent, tile.Transform.LocalPosition));
    }

    static byte[] Dot
    {
        get
        {
            using var dot = new SkiaSharp.SKBitmap(1, 1);
            return dot.Encode(SkiaSharp.SKEncodedImageFormat.Png, 1).ToArray();
        }
    }
}
