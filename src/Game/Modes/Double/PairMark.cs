namespace Code.Logic;

/// <summary>The ring behind a thing that waits for its twin.</summary>
public sealed class PairMark : Component
{
    /// <summary>Compared with the diagonal of the thing.</summary>
    const float Width = 1.15f;

    public static readonly Template Template = new("level/pair_mark", Build, rectangle: true);

    public Canvas Canvas = null!;

    public void LieBehind(IPickableItem item)
    {
        var icon = item.Icon;
        Transform.Position = icon.Bounds.Centre;
        Transform.LocalScale = new(new Vector2(icon.Bounds.Size.X, icon.Bounds.Size.Y).Length() * Width / Rect.Width);
        (Canvas.SortingLayer, Canvas.SortingOrder) = (icon.SortingLayer, icon.SortingOrder - 1);
    }

    static void Build(SceneObject root)
    {
        var mark = root.Add<PairMark>();
        mark.Canvas = root.Add<Canvas>(static canvas => canvas.Mode = CanvasMode.World);
        var ring = new Art.PairRing();
        Sheet.AsPart(root, ring.Size.Width, ring.Size.Height);
        root.Image(ring, ring.Size.Width / 2, ring.Size.Height / 2).TakesHits = false;
    }
}
