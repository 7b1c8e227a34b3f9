using System.Collections.Concurrent;

namespace Roamly.Engine;

/// <summary>Knows where each bundle lies: in the cache, beside the program, or still on the server. Any thread may ask.</summary>
sealed class BundleStore(BundleCache cache) : IDisposable
{
    readonly CancellationTokenSource _end = new();
    readonly Dictionary<string, BundleDownload> _downloads = [];
    readonly ConcurrentDictionary<string, string> _shipped = new();

    /// <summary>Ends what is under way when the program ends.</summary>
    public CancellationToken End => _end.Token;

    /// <summary>None without an address.</summary>
    public ContentServer? Server { get; set; }

    /// <summary>Makes known what came with the program.</summary>
    public void Add(string folder, Catalog catalog)
    {
        foreach (var bundle in catalog.Bundles)
            _shipped[bundle.Hash] = Path.Combine(folder, bundle.File);
    }

    /// <summary>Whether it can be read without a server.</summary>
    public bool Has(CatalogBundle bundle) => _shipped.ContainsKey(bundle.Hash) || cache.Find(bundle.Name, bundle.Hash) != null;

    /// <summary>How many bytes of it have yet to come, at least one.</summary>
    public long Missing(CatalogBundle bundle) => Math.Max(1, bundle.Size - cache.Begun(bundle.Name, bundle.Hash));

    /// <summary>Opens it; if it has never come, it is fetched first.</summary>
    public Bundle Open(CatalogBundle bundle)
    {
        if (!Has(bundle))
            Download(bundle).Work.GetAwaiter().GetResult();
        return Bundle.Open(cache.Find(bundle.Name, bundle.Hash) ?? _shipped[bundle.Hash], bundle.Hash);
    }

    /// <summary>Throws a damaged copy away. False if there is no other one to be had.</summary>
    public bool Mend(CatalogBundle bundle)
    {
        bool wasCached = cache.Find(bundle.Name, bundle.Hash) != null;
        cache.Clear(bundle.Name, bundle.Hash);
        if (!wasCached && Server != null)
            Download(bundle).Work.GetAwaiter().GetResult();
        return wasCached || Server != null;
    }

    /// <summary>Fetches it, or joins those who wait for it.</summary>
    public BundleDownload Download(CatalogBundle bundle)
    {
        var server =
            Server ?? throw new DownloadException(DownloadTrouble.Connection, $"There is no server with '{bundle.Name}'.");
        lock (_downloads)
        {
            if (!_downloads.TryGetValue(bundle.Hash, out var download) || download.Work.IsCompleted)
                _downloads[bundle.Hash] = download = new(bundle, cache, server, _end.Token);
            return download;
        }
    }

    /// <summary>Ends all downloads where they are; another run goes on with them.</summary>
    public void Dispose()
    {
        _end.Cancel();
        lock (_downloads)
            Task.WhenAll(_downloads.Values.Select(download => download.Work)).ContinueWith(static _ => { }).Wait(1000);
    }
}
