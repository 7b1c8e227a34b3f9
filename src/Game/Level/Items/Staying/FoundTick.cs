namespace Code.Core;

/// <summary>The small tick on a thing that was found and is still there.</summary>
static class FoundTick
{
    /// <summary>In pixels of the picture.</summary>
    const float Size = 46,
        Right = 28,
        Down = 26;

    /// <summary>Before everything in the picture.</summary>
    const int Order = 20000;

    const float PopTime = .28f;

    static readonly Template Template = new("level/found_tick", Build, rectangle: true);

    public static void Put(PickableItem item)
    {
        var tick = Template.Create(item.Transform).Transform;
        tick.Position = item.Sprite.Bounds.Centre + new Vector3(Right, -Down, 0) / LevelPixels;
        tick.ScaleTo(1 / LevelPixels, PopTime).From(Vector3.Zero).With(Ease.Back);
    }

    static float LevelPixels => Roamly.Game.Content.Files.LevelFile.PixelsPerUnit;

    static void Build(SceneObject root)
    {
        root.Add<Canvas>(static canvas => (canvas.Mode, canvas.SortingOrder) = (CanvasMode.World, Order));
        Sheet.AsPart(root, Size, Size);
        root.Image(Art.Badge.Done, (0, 0, Size, Size)).TakesHits = false;
    }
}
