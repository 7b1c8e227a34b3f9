namespace Code.Logic;

/// <summary>What was found on its way into its cell, which may move meanwhile.</summary>
/// <param name="target">What flies: the cloud, and the item's picture on it.</param>
/// <param name="to">The picture in the cell.</param>
sealed class ItemFlight(
    RectTransform target,
    Transform to,
    CollectItemFacade cloud,
    Image image,
    IReadOnlyList<IPickableItem> items
)
{
    /// <summary>From this distance on it has arrived.</summary>
    const float Near = .01f;

    readonly float _startY = target.Position.Y;

    /// <summary>All that its picture stands for.</summary>
    public IReadOnlyList<IPickableItem> Items => items;
    public CollectItemFacade Cloud => cloud;
    public Image Image => image;

    /// <summary>Goes on for one frame. True when it has arrived.</summary>
    public bool Move(ItemPickAnimator.Settings settings, float seconds)
    {
        var way = to.Position - target.Position;
        float progress = Progress();
        var step = Step(new(way.X, way.Y), progress, settings, seconds);
        if (step.Length() > settings.MaxSpeed)
            step *= settings.MaxSpeed / step.Length();
        target.Position += new Vector3(step, 0);
        way = to.Position - target.Position;
        bool arrived = MathF.Abs(way.X) < Near && MathF.Abs(way.Y) < Near || Approximately.Equal(progress, 1);
        if (arrived)
            target.Position = to.Position;
        return arrived;
    }

    public void Destroy() => target.Object.Destroy();

    /// <summary>
    /// How much of the height is behind it. One that starts at the height of its cell has arrived: it would never come down.
    /// </summary>
    float Progress()
    {
        float height = _startY - to.Position.Y;
        return MathF.Abs(height) < Near ? 1 : Math.Clamp(1 - MathF.Abs((target.Position.Y - to.Position.Y) / height), 0, 1);
    }

    /// <summary>Towards the cell by the curves, and bent: first it hurries to the height of the cell, and to the right.</summary>
    Vector2 Step(Vector2 way, float progress, ItemPickAnimator.Settings settings, float seconds)
    {
        float left = (1 - progress) * MathF.Max(settings.MinTime, MathF.Abs(_startY - to.Position.Y) / settings.SpeedY);
        if (left == 0)
            return way;
        var size = Vector2.Abs(way);
        var straight = Vector2.Min(
            size,
            new Vector2(settings.CurveX.At(progress), settings.CurveY.At(progress)) * size * seconds / left
        );
        float bend = settings.Multiplyer.At(progress);
        return new((way.X < 0 ? bend - 1 : bend + 1) * straight.X, (way.Y < 0 ? -1 - bend : 1 + bend) * straight.Y);
    }
}
