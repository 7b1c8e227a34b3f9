namespace Code.Logic;

/// <summary>Hides everything twice in the picture of a place, without the pairs that were found in earlier visits.</summary>
public sealed class DoubleLevelCoreLoader(
    LevelPicture picture,
    IProgress progress,
    ILevelPack levelPack,
    PlaceRequest request,
    SavedFinds saved,
    DoubleLevelCoreLoader.Settings settings
) : LoadedLevel(request, picture)
{
    protected override async Task HideItems(CancellationToken ct)
    {
        string[] kinds = [.. Instance.Collection.Game.Keys];
        if (request.Collection is { } collection)
        {
            var dealt = await Picture.LoadAsync<LevelCollectionData>(collection, ct);
            // The level's own things take the places of those that the picture is full of.
            kinds = [.. dealt.Game.Keys.Except(Instance.FullOf).Union(kinds).Take(dealt.Game.Count)];
            Instance.Collection = Instance.Collection.With(dealt);
        }
        var homes = ChooseHomes(kinds);
        foreach (var item in Instance.Items)
            item.Deactivate();
        var found = progress.GetData(request.ID).Resume(request.Loop);
        foreach (string kind in kinds.Where(homes.ContainsKey))
        foreach (var (i, home) in homes[kind].Index())
            All.Add(Instance.Put(settings.ItemTemplate, kind, $"{kind}_{i + 1}", home));
        Hidden.AddRange(All!);
        TakeOutFound(found);
    }

    /// <summary>Two places for each kind: those that somebody has chosen for it, or else any that suit it.</summary>
    Dictionary<string, SpawnPoint[]> ChooseHomes(string[] kinds)
    {
        SpawnPoint[] kept = [.. Instance.KeepPairs(request.Loop).Where(point => kinds.Contains(point.ID))];
        var homes = kept.GroupBy(point => point.ID).ToDictionary(static pair => pair.Key, static pair => pair.ToArray());
        string[] others = [.. kinds.Except(homes.Keys)];
        if (others.Length > 0)
            foreach (var (kind, home) in others.Zip(Deal(others, kept)))
                homes[kind] = home;
        return homes;
    }

    /// <param name="taken">Where something lies already.</param>
    IEnumerable<SpawnPoint[]> Deal(string[] kinds, SpawnPoint[] taken)
    {
        var points = Instance.Points.Count > 0 ? ChoosePoints(kinds, taken) : Instance.Items.ConvertAll(SpawnPoint.Below);
        var homes = new DoubleItemPositionSetter(settings.MinDoubleDistance, settings.MaxDoubleDistance)
            .SetupItems(
                points.ConvertAll(point => point.Transform.Position),
                levelPack.GetPack(request.Iter).DoublePackCount - taken.Length / 2,
                kinds.Length,
                DoubleMode.ChanceAfterCollection(request)
            )
            .ConvertAll(pair => new[] { points[pair.First], points[pair.Second] });
        int[] settled = Lodging.Settle(homes.Count, (thing, home) => homes[home].All(point => point.Suits(kinds[thing])));
        return settled.Select(home => homes[home]);
    }

    /// <summary>
    /// Some more than there are things, so that each of a pair finds another one at the right distance. Where most of these kinds could
    /// not be told, things are only hidden if there are too few other places.
    /// </summary>
    List<SpawnPoint> ChoosePoints(string[] kinds, SpawnPoint[] taken)
    {
        int things = levelPack.GetPack(request.Iter).CountInPairs - taken.Length;
        SpawnPoint[] free = [.. Instance.Points.Where(point => !taken.Any(point.Touches))];
        List<SpawnPoint> points = [.. free.OrderByDescending(Suits).Take(Math.Max(things, free.Count(Suits)))];
        int count = Math.Min(points.Count, things * 4 / 3);
        return new RoundPoints<SpawnPoint>(points, request.Level.ID.ToSeed()).Choose(count, [], request.Loop);

        bool Suits(SpawnPoint point) => 2 * kinds.Count(point.Suits) >= kinds.Length;
    }

    /// <summary>
    /// Only whole pairs: of a half the other could never be found. What was found in another form of the level means nothing
    /// here.
    /// </summary>
    void TakeOutFound(List<string> found)
    {
        var pairs = Hidden.GroupBy(item => item.Type).Where(pair => pair.All(item => found.Contains(item.UniqueId.Id)));
        foreach (var item in pairs.SelectMany(pair => pair).ToArray())
        {
            Hidden.Remove(item);
            item.Deactivate();
        }
        saved.AreLost |= found.Exists(id =>
            id.EndsWith("_1", StringComparison.Ordinal) && !All.Exists(item => item!.UniqueId.Id == id)
        );
        found.RemoveAll(id => !All.Exists(item => item!.UniqueId.Id == id && !Hidden.Contains(item)));
    }

    public sealed class Settings
    {
        public Template ItemTemplate = PickableItem.Template;

        /// <summary>How near together and how far apart two of a kind lie.</summary>
        public float MinDoubleDistance = 6,
            MaxDoubleDistance = 16;
    }
}
