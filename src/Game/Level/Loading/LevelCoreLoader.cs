namespace Code.Logic;

/// <summary>Hides the items of its pack in a level of the journey, without those that were found in earlier visits.</summary>
/// <param name="areHard">Whether drawings that are harder to find take the places of others.</param>
/// <param name="itemPlace">One of <see cref="Path.RemoteConfig.ItemPlace"/>; anything else is taken for the old way.</param>
public sealed class LevelCoreLoader(
    LevelPicture picture,
    IProgress progress,
    ILevelPack levelPack,
    PlaceRequest request,
    LevelCoreLoader.Settings settings,
    string itemPlace,
    bool areHard
) : LoadedLevel(request, picture), IRandomLevel, ILevelItemEditor
{
    IRandomLevelFacade IRandomLevel.GetInstance() => Instance;

    public void SetCollection(LevelCollectionData collection) => Instance.Collection = collection;

    public Task RandomItemPlace(CancellationToken ct)
    {
        foreach (var item in Instance.Items)
            item.Deactivate();
        var points = Instance.Points.Count > 0 ? Instance.Points : Instance.Items.ConvertAll(SpawnPoint.Below);
        var placed = new ItemPositionSetter(settings.DistanceBetweenSameItem).LocateItemsOnMap(
            Instance.Collection.Game.Keys,
            kind => [.. Instance.Items.Where(item => item.Item == kind).Select(item => item.Id.Id)],
            [.. points.Select(point => new ItemPositionSetter.Point(point.Transform.Position, point.ID))],
            new(request.ID.ToSeed() + request.Loop)
        );
        var homes = placed.ConvertAll(one => points[one.Point]);
        int[] settled = Lodging.Settle(placed.Count, (thing, home) => homes[home].Suits(placed[thing].Kind));
        Restore(placed.Zip(settled, (one, home) => Instance.Put(settings.ItemTemplate, one.Kind, one.Id, homes[home])));
        return Task.CompletedTask;
    }

    /// <summary>Shows the drawings that are harder to find, where there are any.</summary>
    public void EnableItemsOverrides()
    {
        foreach (var harder in Instance.ItemsOverrides)
        {
            Exchange(harder.OverriddenItem, harder);
            harder.Object.IsActive = Hidden.Contains(harder);
        }
    }

    public void DisableItemsOverrides()
    {
        foreach (var harder in Instance.ItemsOverrides)
        {
            Exchange(harder, harder.OverriddenItem);
            harder.Object.IsActive = false;
        }
    }

    protected override async Task HideItems(CancellationToken ct)
    {
        if (itemPlace == Path.RemoteConfig.ItemPlace.New)
        {
            await RandomItemPlace(ct);
            return;
        }
        Restore(Instance.Items);
        if (areHard)
            EnableItemsOverrides();
        else
            DisableItemsOverrides();
    }

    /// <summary>Shows the items of the level's pack that have not been found in an earlier visit.</summary>
    void Restore(IEnumerable<PickableItem> items)
    {
        var all = items.ToArray();
        var found = progress.GetData(request.ID).Resume(request.Loop);
        var pack = levelPack.GetPack(request.Iter).Choose(all, static item => item.Type);
        found.RemoveAll(id => !pack.Exists(item => item.Id.Id == id));
        All.Clear();
        All.AddRange(pack);
        Hidden.Clear();
        Hidden.AddRange(pack.FindAll(item => !found.Contains(item.Id.Id)));
        foreach (var item in all)
            item.Object.IsActive = Hidden.Contains(item);
    }

    /// <summary>Puts one item in the place of another in the lists: at their end.</summary>
    void Exchange(IPickableItem old, IPickableItem other)
    {
        if (All.Remove(old))
            All.Add(other);
        if (!Hidden.Remove(old))
            return;
        Hidden.Add(other);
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
