namespace Code.Core;

/// <summary>
/// Fits what was found in places under way to content that has changed since: a thing that has gone counts for another one of its
/// kind. It does so before anybody counts, once for each version of the content. Pairs are known by their kinds alone; their level
/// fits them when it hides them.
/// </summary>
public sealed class SavedFinds(
    IProgress journey,
    ILevelPack packs,
    CoreConfig order,
    IReadOnlyList<LevelDescriptor> levels,
    LoadFirstSceneStep.Settings first,
    IAddressablesService content,
    Prefs prefs,
    Container container
) : IAsyncInitializable
{
    /// <summary>Levels of events have no place in the order.</summary>
    const int NoPlace = int.MaxValue;

    /// <summary>No level has ever hidden more of one kind.</summary>
    const int Most = 60;

    /// <summary>Whether some had to be given up, and the player has yet to hear of it.</summary>
    public bool AreLost { get; set; }

    public async Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
    {
        string version = $"{content.GetCombinedLocalHash():x}";
        if (version != "" && version == prefs.GetFindsVersion())
            return;
        bool isWhole = true;
        foreach (var (records, places) in Lists())
        {
            bool isChanged = false;
            foreach (var (level, iter) in places)
                if (records.TryGetData(level.ID, out var record) && record.AllFinds.Any(static found => found.Count > 0))
                    if (await LoadAsync(level, ct) is { } file)
                        foreach (var found in record.AllFinds)
                            isChanged |= Fit(found, CoreConfig.GetIDWithoutPostfix(level.ID), file, packs.GetPack(iter));
                    else
                        isWhole = false;
            if (isChanged)
                records.SaveProgress();
        }
        if (isWhole)
            prefs.SetFindsVersion(version);
    }

    /// <summary>Every list in which finds are kept, with the places that it may know.</summary>
    IEnumerable<(IProgress Records, IEnumerable<(LevelDescriptor Level, int Iter)> Places)> Lists()
    {
        var road = order.Progression.Select(static (level, iter) => (level, iter));
        var plain = road.Select(place =>
            (level: order.GetLevelByUid(CoreConfig.GetIDWithoutPostfix(place.level.UID))!, place.iter)
        );
        var apart = levels.Where(static level => level.IsOfEvent).Select(static level => (level, NoPlace)).ToArray();
        // With the journey are kept the plain forms of its places, also of those that it visits in grey, and their themes.
        yield return (journey, road.Concat(plain).DistinctBy(static place => place.level.ID).Concat(apart));
        if (container.TryResolve<IBWProgress>() is { } grey)
            yield return (grey, road);
        if (container.TryResolve<IEventProgress>() is { } events)
            yield return (events, apart);
        if (container.TryResolve<TutorialProgress>() is { } lessons)
            yield return (lessons, [(first.TutorialLevel, 0)]);
    }

    /// <summary>None if it has yet to be downloaded: then its finds are fitted at a later start.</summary>
    async Task<LevelFile?> LoadAsync(LevelDescriptor level, CancellationToken ct)
    {
        if (level.Level is not { } key)
            return null;
        try
        {
            using var missing = content.GetDownloadSizeAsync(key, ct);
            await missing.WaitForCompletionAsync(ct);
            if (missing.Result > default(ByteSize))
                return null;
            using var file = content.LoadAssetAsync<byte[]>(key, ct);
            await file.WaitForCompletionAsync(ct);
            return DataFile.Read<LevelFile>(file.Result);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Warning($"What was found in '{level.ID}' cannot be fitted: {error.Message}");
            return null;
        }
    }

    /// <summary>Returns whether anything had to change.</summary>
    bool Fit(List<string> found, string level, LevelFile file, LevelPackDataSave pack)
    {
        var things = pack.Choose(file.Items, static item => item.Kind);
        var known = things.Select(static thing => thing.Id).ToHashSet();
        string[] gone = [.. found.Where(id => id.StartsWith(level + "_", StringComparison.Ordinal) && !known.Contains(id))];
        if (gone.Length == 0)
            return false;
        var kinds = things
            .Select(static thing => thing.Kind)
            .Distinct()
            .SelectMany(kind => Enumerable.Range(0, Most).Select(number => (Id: LevelItem.IdOf(level, kind, number), Kind: kind)))
            .ToDictionary(static old => old.Id, static old => old.Kind);
        foreach (string id in gone)
        {
            found.Remove(id);
            if (!kinds.TryGetValue(id, out string? kind))
                AreLost = true;
            else if (things.Find(thing => thing.Kind == kind && !found.Contains(thing.Id)) is { } other)
                found.Add(other.Id);
        }
        return true;
    }
}
