namespace Code.Logic;

/// <summary>
/// Makes a place new for who comes again after the last one: its picture is mirrored, and other things hide in other spots. Saves
/// and counts go by the old kinds. The same round of a place always looks the same, since it may be half finished.
/// </summary>
public sealed class FakeLevelFlipper(
    ILevel level,
    IRandomLevel places,
    ILevelItemEditor editor,
    LevelPicture picture,
    PlaceRequest request
) : IAsyncInitializable, ILateInitializable
{
    static readonly Vector3 VerticalFlipScale = new(-1, 1, 1);

    LevelCollectionData? _looks;

    /// <summary>Without the other things the place is mirrored all the same.</summary>
    public async Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
    {
        if (!request.IsMirrored || request.Collection is not { } collection)
            return;
        try
        {
            _looks = await picture.LoadAsync<LevelCollectionData>(collection, ct);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Error($"The level keeps its own things, since '{collection}' cannot be loaded: {error.Message}");
        }
    }

    /// <summary>Before anybody counts, enlarges or colours what hides there.</summary>
    public void LateInitialize()
    {
        if (!request.IsMirrored)
            return;
        // Kinds take turns, for points of one sort come one after the other: else five cakes would be in five pairs of arms.
        var items = level
            .GetAllItem()
            .OfType<PickableItem>()
            .GroupBy(item => item.Type)
            .SelectMany(kind => kind.Index())
            .OrderBy(turn => turn.Index)
            .Select(turn => turn.Item)
            .ToList();
        var picture = level.GetInstance();
        picture.GetTransform().Position *= VerticalFlipScale;
        picture.GetTransform().LocalScale = VerticalFlipScale;
        var deal = new RoundDeal(places.GetInstance(), request);
        var looks = deal.DrawLooks(items.Select(item => item.Type).Distinct(), _looks);
        var collection = _looks == null ? picture.GetCollection() : picture.GetCollection().Disguised(looks, _looks);
        editor.SetCollection(collection);
        foreach (var item in items)
            item.Look = looks.GetValueOrDefault(item.Type, item.Type);
        foreach (var (item, point) in deal.ChoosePoints(items))
        {
            item.Transform.LocalScale = VerticalFlipScale;
            item.StandAt(point, collection, point.Nudge);
        }
    }
}
