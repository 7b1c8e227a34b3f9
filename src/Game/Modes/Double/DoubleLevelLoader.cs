using Code.Core;
using Code.Data;
using Code.Logic;
using Code.Utility;

namespace Code.Modes.Double;

/// <summary>Hides pairs in the picture of a place.</summary>
sealed class DoubleLevelLoader(
    LevelPicture picture,
    IProgress progress,
    ILevelPack packs,
    PlaceRequest request,
    LevelCoreLoader.Settings settings
) : LoadedLevel(request, picture)
{
    protected override async Task HideItems(CancellationToken ct)
    {
        if (request.Collection is { } collection)
            Instance.Collection = await Picture.LoadAsync<LevelCollectionData>(collection, ct);
        foreach (var item in Instance.Items)
            item.Deactivate();
        HidePairs();
    }

    void HidePairs()
    {
        var random = new SeededRandom(unchecked(request.Level.ID.ToSeed() + request.Loop));
        var free = Instance.Points.ToList();
        var found = progress.GetData(request.Level.ID).FindItem;
        int count = Math.Min(packs.GetPack(request.Iter).DoublePackCount, free.Count / 2);
        foreach (string kind in Instance.Collection.Game.Keys.Order(StringComparer.Ordinal).Take(count))
            for (int i = 1; i <= 2; i++)
            {
                int at = random.Next(free.Count);
                var item = Instance.Put(settings.ItemTemplate, kind, $"{kind}_{i}", free[at]);
                free.RemoveAt(at);
                All.Add(item);
                if (found.Contains(item.Id.Id))
                    item.Deactivate();
                else
                    Hidden.Add(item);
            }
    }
}
