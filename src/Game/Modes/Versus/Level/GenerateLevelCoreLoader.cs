namespace Code.Core.Generation;

/// <summary>
/// Puts the level of a match together as its recipe says, and hides the things in it. The same recipe always gives the same
/// level.
/// </summary>
/// <param name="itemCount">How many things there are to find: as many whole packs of a kind as fit.</param>
public sealed class GenerateLevelCoreLoader(
    IGenerateConfigReader match,
    LevelPicture content,
    GenerateLevelCoreLoader.Settings settings,
    int itemCount
) : IAsyncInitializable, ILevel
{
    /// <summary>Fingers may miss a thing by this much.</summary>
    const float ItemColliderScale = 1.2f;

    readonly GenerateLevelData _recipe = match.GetLevelData();
    readonly List<TileFacade> _tiles = [];
    readonly List<IPickableItem> _hidden = [];
    readonly List<IPickableItem?> _all = [];
    LevelGeneration _level = null!;

    public string GetGameType() => Path.Analytic.Value.GameType.Default;

    public string GetID() => "1";

    public string GetUID() => "1";

    public ILevelFacade GetInstance() => _level;

    public List<IPickableItem> GetHiddenItems() => _hidden;

    public List<IPickableItem?> GetAllItem() => _all;

    public async Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
    {
        progress?.Report(0);
        var random = new SeededRandom(_recipe.Seed);
        // All of it is fetched at the same time.
        var frame = content.LoadAsync<Template>(_recipe.Reference.Level, ct);
        var (top, bottom) = (Load<Sprite>(_recipe.Background.Top), Load<Sprite>(_recipe.Background.Bottom));
        var tiles = _recipe.TileReferences.Select(tile => Load<Template>(tile.Instance)).ToArray();
        var (item, collection) = (Load<Template>(_recipe.ItemTemplate), Load<LevelCollectionData>(_recipe.ItemCollection));
        _level = (await frame).Create().Get<LevelGeneration>()!;
        (_level.BackgroundTop.Sprite, _level.BackgroundBottom.Sprite) = (await top, await bottom);
        for (int i = 0; i < tiles.Length; i++)
            Lay((await tiles[i]).Create().Get<TileFacade>()!, _recipe.TileReferences[i].TileType);
        _level.Collection = await collection;
        foreach (var tile in _tiles.Where(tile => tile.Variants.Length > 0))
            tile.Show(tile.Variants[random.Next(tile.Variants.Length)]);
        Hide(await item, random);
        progress?.Report(1);

        Task<T> Load<T>(ContentReference? key)
            where T : class => content.LoadAsync<T>(key!, ct);
    }

    /// <summary>A tile without a slot stays where it is.</summary>
    void Lay(TileFacade tile, TileType type)
    {
        _tiles.Add(tile);
        if (_level.SpawnTiles.Find(slot => slot.Type == type) is not { } slot)
            return;
        _level.SpawnTiles.Remove(slot);
        tile.SetLayer(slot.Layer);
        tile.LieIn(slot);
    }

    void Hide(Template template, SeededRandom random)
    {
        var points = _tiles.SelectMany(static tile => tile.ActivePoints).ToList();
        points.RemoveAll(point => !_level.SafeArea.Contains(point.Transform.Position));
        var places = points.ConvertAll(static point => point.Transform.Position);
        string[] kinds = [.. _level.Collection.Game.Keys.Take(itemCount / MatchDeal.ItemInPack)];
        var deal = MatchDeal.Deal(
            kinds.Length,
            places,
            settings.DistanceBetweenSameItem,
            random,
            (kind, point) => points[point].Suits(kinds[kind])
        );
        foreach (var (kind, copy, point) in deal)
        {
            var item = points[point].Put(template, kinds[kind], $"{kinds[kind]}_{copy}", _level.Collection);
            item.Collider.Size *= new Vector3(ItemColliderScale, ItemColliderScale, 1);
            _all.Add(item);
            _hidden.Add(item);
        }
    }

    public sealed class Settings
    {
        /// <summary>How far apart two of a kind lie.</summary>
        public float DistanceBetweenSameItem = MatchDeal.Distance;
    }
}
