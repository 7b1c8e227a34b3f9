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

    /// <summary>Nearer than this, a thing stands at a point.</summary>
    const float Same = .1f;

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
        // Where nothing else can hide, all stays as it was made.
        if (!request.IsMirrored || places.GetInstance().GetSpawnPoints().Count == 0)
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
        var looks = DrawLooks(items.Select(item => item.Type).Distinct(), new(request.Iter));
        var collection = _looks == null ? picture.GetCollection() : picture.GetCollection().Disguised(looks, _looks);
        editor.SetCollection(collection);
        foreach (var item in items)
            item.Look = looks.GetValueOrDefault(item.Type, item.Type);
        foreach (var (item, point) in ChoosePoints(items))
        {
            item.Transform.LocalScale = VerticalFlipScale;
            item.StandAt(point, collection, point.Nudge);
        }
    }

    /// <summary>Another place for each thing, as long as there are any: first those that are kept for its kind.</summary>
    Dictionary<PickableItem, SpawnPoint> ChoosePoints(List<PickableItem> items)
    {
        var kept = places.GetInstance().GetKeptPoints().ToLookup(point => point.ID);
        var chosen = items
            .GroupBy(item => item.Look)
            .SelectMany(kind => kind.Zip(kept[kind.Key]))
            .ToDictionary(static pair => pair.First, static pair => pair.Second);
        var left = items.FindAll(item => !chosen.ContainsKey(item));
        SpawnPoint[] points = [.. places.GetInstance().GetSpawnPoints().Where(point => !chosen.Values.Any(point.Touches))];
        var known = points.Where(point =>
            items.Exists(item => Vector3.Distance(item.Transform.Position, point.Transform.Position) < Same)
        );
        var others = new RoundPoints<SpawnPoint>(points, request.Level.ID.ToSeed()).Choose(left.Count, known, request.Loop - 1);
        int[] settled = Lodging.Settle(others.Count, Suits);
        Lodging.Vary(settled, Suits, left.ConvertAll(item => item.Look), others.ConvertAll(point => point.Seat.Holder));
        foreach (var (item, place) in left.Zip(settled))
            chosen[item] = others[place];
        return chosen;

        bool Suits(int item, int point) => others[point].Suits(left[item].Look);
    }

    /// <summary>Each kind gets the look of another one. Those for which none is left keep theirs.</summary>
    Dictionary<string, string> DrawLooks(IEnumerable<string> kinds, SeededRandom random)
    {
        var left = _looks?.Game.Keys.Except(places.GetInstance().GetCommonKinds()).ToList() ?? [];
        var drawn = new Dictionary<string, string>();
        foreach (string kind in kinds.TakeWhile(_ => left.Count > 0))
        {
            int at = random.Next(0, left.Count);
            drawn[kind] = left[at];
            left.RemoveAt(at);
        }
        return drawn;
    }
}
