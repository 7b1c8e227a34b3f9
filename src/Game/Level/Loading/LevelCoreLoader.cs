using Code.Core;
using Code.Core.Generation;
using Code.Data;
using Code.Services.Addressables;
using Code.Services.LateInitializeService;
using Code.Utility;
using Mirvane.Foundation;

namespace Code.Logic;

/// <summary>
/// Loads the current level of the journey into its scene: the picture, the items of its pack, and of these the ones that are not
/// found yet.
/// </summary>
/// <param name="itemPlace">One of <see cref="Path.RemoteConfig.ItemPlace"/>; anything else is taken for the old way.</param>
public sealed class LevelCoreLoader(
    IAddressablesService contentService,
    IProgress progress,
    ILevelPack levelPack,
    PlaceRequest request,
    LevelCoreLoader.Settings settings,
    LevelQuality quality,
    string itemPlace
) : IAsyncInitializable, ILevel, IRandomLevel, ILevelItemEditor, IDisposable
{
    readonly List<IPickableItem> _hiddenItem = [];
    readonly List<IPickableItem?> _allItems = [];
    readonly LevelPicture _picture = new(contentService);
    LevelDescriptor _level = new();
    Level _instance = null!;

    public Task InitializeAsync(CancellationToken ct, IProgress<float>? progress) =>
        LoadAsync(request.Level, ct, progress);

    public async Task LoadAsync(LevelDescriptor level, CancellationToken ct, IProgress<float>? progress)
    {
        progress?.Report(0);
        _level = level;
        _instance = await _picture.LoadAsync(level, quality, ct);
        if (itemPlace == Path.RemoteConfig.ItemPlace.New)
            await RandomItemPlace(ct);
        else
            UseAuthoredItems();
        progress?.Report(1);
    }

    public string GetGameType() => request.Mode.Type;

    public string GetID() => _level.ID;

    public string GetUID() => _level.UID;

    public ILevelFacade GetInstance() => _instance;

    IRandomLevelFacade IRandomLevel.GetInstance() => _instance;

    public List<IPickableItem> GetHiddenItems() => _hiddenItem;

    public List<IPickableItem?> GetAllItem() => _allItems;

    public void SetCollection(LevelCollectionData collection) => _instance.Collection = collection;

    public Task RandomItemPlace(CancellationToken ct)
    {
        foreach (var item in _instance.Items)
            item.Deactivate();
        var points = _instance.Points.Count > 0 ? _instance.Points : _instance.Items.ConvertAll(PointAt);
        var placed = new ItemPositionSetter(settings.DistanceBetweenSameItem).LocateItemsOnMap(
            _instance.Collection.Game.Keys,
            kind => [.. _instance.Items.Where(item => item.Item == kind).Select(item => item.Id.Id)],
            [.. points.Select(point => new ItemPositionSetter.Point(point.Transform.Position, point.ID))],
            new(_level.ID.ToSeed() + request.Loop)
        );
        Restore(placed.Select(one => _instance.Put(settings.ItemTemplate, one.Kind, one.Id, points[one.Point])));
        return Task.CompletedTask;
    }

    /// <summary>Shows the drawings that are harder to find, where there are any.</summary>
    public void EnableItemsOverrides()
    {
        foreach (var harder in _instance.ItemsOverrides)
        {
            Exchange(harder.OverriddenItem, harder);
            harder.Object.IsActive = _hiddenItem.Contains(harder);
        }
    }

    public void DisableItemsOverrides()
    {
        foreach (var harder in _instance.ItemsOverrides)
        {
            Exchange(harder, harder.OverriddenItem);
            harder.Object.IsActive = false;
        }
    }

    public void Dispose() => _picture.Dispose();

    void UseAuthoredItems()
    {
        Restore(_instance.Items);
        AppHost.RemoteConfig.TryGetValue(Path.RemoteConfig.Keys.AreHardItemsEnabled, out bool areHard);
        if (areHard)
            EnableItemsOverrides();
        else
            DisableItemsOverrides();
    }

    /// <summary>A place for a thing in a picture that has none of its own.</summary>
    static SpawnPoint PointAt(PickableItem item)
    {
        var point = new SceneObject("point", item.Transform.Parent).Add<SpawnPoint>();
        point.Transform.Position = item.Transform.Position;
        (point.Layer, point.SortingOrder) = (item.Sprite.SortingLayer, item.Sprite.SortingOrder);
        return point;
    }

    /// <summary>Shows the items of the level's pack that have not been found in an earlier visit.</summary>
    void Restore(IEnumerable<PickableItem> items)
    {
        var all = items.ToArray();
        var pack = Choose(all, levelPack.GetPack(request.Iter));
        var found = progress.GetData(_level.ID).FindItem;
        found.RemoveAll(id => !pack.Exists(item => item.Id.Id == id));
        _allItems.Clear();
        _allItems.AddRange(pack);
        _hiddenItem.Clear();
        _hiddenItem.AddRange(pack.FindAll(item => !found.Contains(item.Id.Id)));
        foreach (var item in all)
            item.Object.IsActive = _hiddenItem.Contains(item);
    }

    /// <summary>Keeps as many kinds as the pack says, the last by their names, and of each the last items.</summary>
    static List<PickableItem> Choose(PickableItem[] items, LevelPackData pack) =>
        [
            .. items
                .Order<PickableItem>(new PickableItemComparer())
                .GroupBy(item => item.Type)
                .TakeLast(pack.PackCount)
                .SelectMany(kind => kind.TakeLast(Math.Max(1, pack.PackSize))),
        ];

    /// <summary>Puts one item in the place of another in the lists: at their end.</summary>
    void Exchange(IPickableItem old, IPickableItem other)
    {
        if (_allItems.Remove(old))
            _allItems.Add(other);
        if (!_hiddenItem.Remove(old))
            return;
        _hiddenItem.Add(other);
        old.Deactivate();
        other.Activate();
    }

    public sealed class Settings
    {
        /// <summary>What is copied for items that are hidden by chance.</summary>
        public Template ItemTemplate = PickableItem.Template;

        /// <summary>How far apart two of a kind are hidden.</summary>
        public float DistanceBetweenSameItem = 3;
    }
}
