using Code.Core;
using Code.Data;
using Code.Logic;
using Code.Services.Addressables;
using Code.Services.LateInitializeService;
using Code.Utility;

namespace Code.Modes.Double;

/// <summary>Loads the picture of a place and hides pairs in it.</summary>
sealed class DoubleLevelLoader(
    IAddressablesService content,
    IProgress progress,
    ILevelPack packs,
    PlaceRequest request,
    LevelCoreLoader.Settings settings,
    LevelQuality quality
) : IAsyncInitializable, ILevel, IDisposable
{
    readonly LevelPicture _picture = new(content);
    readonly List<IPickableItem> _hidden = [];
    readonly List<IPickableItem?> _all = [];
    Level _level = null!;

    public async Task InitializeAsync(CancellationToken ct, IProgress<float>? _)
    {
        _level = await _picture.LoadAsync(request.Level, quality, ct);
        if (request.Collection is { } collection)
            _level.Collection = await _picture.LoadAsync<LevelCollectionData>(collection, ct);
        foreach (var item in _level.Items)
            item.Deactivate();
        HidePairs();
    }

    public string GetGameType() => request.Mode.Type;

    public string GetID() => request.Level.ID;

    public string GetUID() => request.Level.UID;

    public ILevelFacade GetInstance() => _level;

    public List<IPickableItem> GetHiddenItems() => _hidden;

    public List<IPickableItem?> GetAllItem() => _all;

    public void Dispose() => _picture.Dispose();

    void HidePairs()
    {
        var random = new SeededRandom(unchecked(request.Level.ID.ToSeed() + request.Loop));
        var free = _level.Points.ToList();
        var found = progress.GetData(request.Level.ID).FindItem;
        int count = Math.Min(packs.GetPack(request.Iter).DoublePackCount, free.Count / 2);
        foreach (string kind in _level.Collection.Game.Keys.Order(StringComparer.Ordinal).Take(count))
            for (int i = 1; i <= 2; i++)
            {
                int at = random.Next(free.Count);
                var item = _level.Put(settings.ItemTemplate, kind, $"{kind}_{i}", free[at]);
                free.RemoveAt(at);
                _all.Add(item);
                if (found.Contains(item.Id.Id))
                    item.Deactivate();
                else
                    _hidden.Add(item);
            }
    }
}
