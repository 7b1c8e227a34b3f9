namespace Code.Logic;

/// <summary>Deals what hides in a picture in a later round, in which every kind looks like another one.</summary>
sealed class RoundDeal(IRandomLevelFacade picture, PlaceRequest request)
{
    /// <summary>Nearer than this, a thing stands at a point.</summary>
    const float Same = .1f;

    /// <summary>People have chosen the places of the second and the third round. From then on all is dealt.</summary>
    const int LastChosen = 3;

    readonly IReadOnlyList<SpawnPoint> _kept = picture.GetKeptPoints();

    bool IsChosen => request.Loop <= LastChosen;

    /// <summary>
    /// Another place for each thing, as long as there are any: first those that are kept for its kind. Where none are free, each stays.
    /// </summary>
    public Dictionary<PickableItem, SpawnPoint> ChoosePoints(List<PickableItem> items)
    {
        if (picture.GetSpawnPoints().Count == 0)
            return items.ToDictionary(static item => item, SpawnPoint.Below);
        var shown = items.Select(item => item.Look).ToHashSet();
        var kept = _kept.Where(point => IsChosen && HasRested(point)).ToLookup(point => point.ID);
        var chosen = items
            .GroupBy(item => item.Look)
            .SelectMany(kind => kind.Zip(kept[kind.Key]))
            .ToDictionary(static pair => pair.First, static pair => pair.Second);
        var left = items.FindAll(item => !chosen.ContainsKey(item));
        SpawnPoint[] points = [.. picture.GetSpawnPoints().Where(point => !chosen.Values.Any(point.Touches))];
        var known = points.Where(point =>
            items.Exists(item => IsAt(item.Transform, point)) || _kept.Any(other => IsAt(other.Transform, point))
        );
        int rounds = IsChosen || _kept.Count == 0 ? request.Loop - 1 : request.Loop - LastChosen;
        var others = new RoundPoints<SpawnPoint>(points, request.Level.ID.ToSeed()).Choose(left.Count, known, rounds);
        int[] settled = Lodging.Settle(others.Count, Suits);
        Lodging.Vary(settled, Suits, left.ConvertAll(item => item.Look), others.ConvertAll(point => point.Seat.Holder));
        foreach (var (item, place) in left.Zip(settled))
            chosen[item] = others[place];
        return chosen;

        bool Suits(int item, int point) => others[point].Suits(left[item].Look);

        // In the third round a place has rested if nothing of the second one lay there.
        bool HasRested(SpawnPoint place) =>
            request.Loop < LastChosen || !_kept.Any(other => !shown.Contains(other.ID) && IsAt(other.Transform, place));
    }

    static bool IsAt(Transform thing, SpawnPoint point) => Vector3.Distance(thing.Position, point.Transform.Position) < Same;

    /// <summary>Each kind gets the look of another one. Those for which none is left keep theirs.</summary>
    public Dictionary<string, string> DrawLooks(IEnumerable<string> kinds, LevelCollectionData? looks)
    {
        var random = new SeededRandom(request.Iter);
        var left = looks?.Game.Keys.Except(picture.GetCommonKinds()).ToList() ?? [];
        // Who has been here three times finds new ones, if there are enough of them.
        if (!IsChosen && left.Except(_kept.Select(point => point.ID)).ToList() is var fresh && fresh.Count >= kinds.Count())
            left = fresh;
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
