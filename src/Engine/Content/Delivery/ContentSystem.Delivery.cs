namespace Roamly.Engine;

/// <summary>The half that knows of a server.</summary>
public sealed partial class ContentSystem
{
    CatalogShelf? _shelf;
    Task<bool>? _update;

    /// <summary>Where newer content comes from. Without one, nothing is ever asked for.</summary>
    public ContentServer? Server
    {
        get => _store.Server;
        set => _store.Server = value;
    }

    /// <summary>What is on its way in a newer version, and must stay where it is.</summary>
    public IEnumerable<CatalogBundle> Coming => _shelf?.Coming?.Bundles ?? [];

    /// <summary>The bundles with all that came with the program, in the version that holds now.</summary>
    public IEnumerable<CatalogBundle> Replacing => _shelf?.Replacing ?? [];

    /// <summary>
    /// Looks once a run for newer content, and fetches what has to be here before it can be used. Ends with whether it can. It
    /// goes on when nobody waits for it any more; then the next start finds what has come.
    /// </summary>
    public ContentHandle<bool> FetchUpdate()
    {
        if (_shelf is not { } shelf || Server is not { } server)
            return ContentHandle<bool>.Ready(false);
        _update ??= Task.Run(() => shelf.FetchNewestAsync(server, _store.End));
        return Run(_update, static isReady => isReady);
    }

    /// <summary>Uses the newer content from now on. What is loaded stays as it is.</summary>
    public void ApplyUpdate()
    {
        _shelf!.Adopt();
        Use(_shelf.Current);
    }

    /// <summary>How many bytes have to be fetched before all of this can be loaded.</summary>
    public ContentHandle<long> SizeToDownload(IEnumerable<string> keys)
    {
        try
        {
            return ContentHandle<long>.Ready(MissingOf(keys).Sum(_store.Missing));
        }
        catch (KeyNotFoundException error)
        {
            return Failed<long>(error);
        }
    }

    /// <summary>Fetches what is missing of all this.</summary>
    public ContentDownload Download(IEnumerable<string> keys)
    {
        try
        {
            BundleDownload[] parts = [.. MissingOf(keys).Select(_store.Download)];
            return new(Run(AllOf(parts), static _ => true), parts);
        }
        catch (Exception error) when (error is KeyNotFoundException or DownloadException)
        {
            return new(Failed<bool>(error), []);
        }
    }

    static async Task<bool> AllOf(BundleDownload[] parts)
    {
        await Task.WhenAll(parts.Select(part => part.Work)).ConfigureAwait(false);
        return true;
    }

    /// <summary>The bundles that some content takes and that are not on the disk.</summary>
    HashSet<CatalogBundle> MissingOf(IEnumerable<string> keys)
    {
        var missing = new HashSet<CatalogBundle>();
        foreach (string key in keys)
            if (_catalog?.Find(key) is { } entry)
                missing.UnionWith(_catalog.BundlesFor(entry).Where(bundle => !_store.Has(bundle)));
            else if (!_templates.ContainsKey(key))
                throw new KeyNotFoundException($"There is no content '{key}'.");
        return missing;
    }
}
