using System.Collections.Concurrent;

namespace Roamly.Engine;

/// <summary>
/// All content by key: templates written in code, and whatever lies in the bundles of a catalog. Assets are shared and counted,
/// and read and decoded on other threads.
/// </summary>
public sealed partial class ContentSystem : IDisposable
{
    readonly FrameQueue _queue;
    readonly Scenes _scenes;
    readonly ContentSource _code = new("code", null);
    readonly BundleStore _store;
    readonly Dictionary<string, Template> _templates = [];
    readonly Dictionary<(Type, string), Func<ContentBag, object>> _loaders = [];

    /// <summary>
    /// By their hashes: a load that is under way when a new catalog comes still reads the version for which it was begun.
    /// </summary>
    readonly ConcurrentDictionary<string, OpenBundle> _bundles = new();

    /// <summary>Assets load others from their own threads, so this one list is locked.</summary>
    readonly Lock _gate = new();
    readonly Dictionary<(string, Type), ContentAsset> _assets = [];

    /// <summary>The one that holds. Other threads read it, so it is only ever replaced whole.</summary>
    volatile Catalog? _catalog;
    IReadOnlyList<ContentSource> _sources;

    public ContentSystem(FrameQueue queue, Scenes scenes, string cacheFolder)
    {
        (_queue, _scenes) = (queue, scenes);
        _sources = [_code];
        Cache = new(cacheFolder);
        _store = new(Cache);
        AddLoader(typeof(byte[]), "", static bag => bag.Bytes);
    }

    /// <summary>The lists of content, in the order in which they are asked.</summary>
    public IReadOnlyList<ContentSource> Sources => _sources;

    /// <summary>The folder with the content that ships with the program.</summary>
    public string Shipped { get; set; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>Bundles that were delivered after the program.</summary>
    public BundleCache Cache { get; }

    /// <summary>Makes templates known under their keys. A scene is the template of its root object.</summary>
    public void Add(params ReadOnlySpan<Template> templates)
    {
        foreach (var template in templates)
        {
            _code.Add(new(template.Key, ContentLocation.Template, null, 0, []));
            _templates[template.Key] = template;
        }
    }

    /// <summary>Says how content that the catalog calls <paramref name="type"/> becomes a <typeparamref name="T"/>.</summary>
    /// <param name="load">Called away from the main thread.</param>
    public void AddLoader<T>(string type, Func<ContentBag, T> load)
        where T : notnull => AddLoader(typeof(T), type, bag => load(bag));

    /// <summary>Reads the catalogs on the disk: that of the program, and a newer one if it holds by now.</summary>
    public ContentHandle<ContentSource> Start() =>
        Run(
            Task.Run(() => new CatalogShelf(Shipped, Cache.Folder, _store)),
            shelf =>
            {
                _shelf = shelf;
                return Use(shelf.Current);
            }
        );

    /// <summary>The first location of this key, or none.</summary>
    public ContentLocation? Find(string key) =>
        _sources.Select(source => source.Find(key)).FirstOrDefault(static found => found != null);

    /// <summary>The locations of a key in all sources.</summary>
    public ContentHandle<ContentLocation[]> FindAll(string key) =>
        ContentHandle<ContentLocation[]>.Ready([.. _sources.Select(source => source.Find(key)).OfType<ContentLocation>()]);

    /// <summary>Loads an asset, or joins those who have.</summary>
    public ContentHandle<T> Load<T>(string key)
    {
        if (typeof(T) == typeof(Template) && _templates.TryGetValue(key, out var template))
            return ContentHandle<T>.Ready((T)(object)template);
        var asset = Claim(key, typeof(T));
        return new(
            handle => asset.Tell(() => Deliver(handle, asset)),
            wait: () =>
            {
                Await(asset.Work);
                asset.Finish();
            },
            free: () => Free(asset)
        );
    }

    /// <summary>Builds a scene. Releasing the handle unloads it.</summary>
    public ContentHandle<Scene> LoadScene(string key, SceneMode mode = SceneMode.Single)
    {
        if (!_templates.TryGetValue(key, out var template))
            return Failed<Scene>(new KeyNotFoundException($"There is no scene '{key}'."));
        var scene = _scenes.Create(key, mode);
        template.Create();
        return ContentHandle<Scene>.Ready(scene, () => _scenes.Unload(scene));
    }

    public void Dispose()
    {
        _store.Dispose();
        CloseBundles();
    }

    internal bool Has(string key) => _catalog?.Find(key) != null;

    /// <summary>Reads the bytes of a piece of content, always in the version that there is now.</summary>
    internal Func<byte[]> ReaderOf(string key)
    {
        var bundle = Known(key).Bundle;
        return () => Read(bundle, key);
    }

    /// <summary>Loads something that another asset is made of.</summary>
    internal Task<object> LoadFor(ContentAsset owner, string key, Type type)
    {
        var asset = Claim(key, type);
        lock (_gate)
            owner.Needs.Add(asset);
        return asset.Work;
    }

    void AddLoader(Type type, string catalogType, Func<ContentBag, object> load) => _loaders[(type, catalogType)] = load;

    /// <summary>All that is loaded from now on is of this version, also what somebody still holds in an older one.</summary>
    ContentSource Use(Catalog catalog)
    {
        var source = ContentSource.Of(Shipped, catalog);
        _sources = [_code, source];
        _catalog = catalog;
        lock (_gate)
            _assets.Clear();
        CloseBundles();
        return source;
    }

    /// <summary>Follows work on other threads, and does on the main thread what follows from it.</summary>
    ContentHandle<T> Run<TWork, T>(Task<TWork> task, Func<TWork, T> then)
    {
        void Finish(ContentHandle<T> handle)
        {
            if (handle.IsDone)
                return;
            if (task.IsCompletedSuccessfully)
                handle.Succeed(then(task.Result));
            else
                handle.Fail(task.Exception?.InnerException ?? new OperationCanceledException());
        }
        ContentHandle<T> made = null!;
        made = new(
            handle => task.ContinueWith(_ => _queue.Post(_ => Finish(handle), null), TaskScheduler.Default),
            wait: () =>
            {
                Await(task);
                Finish(made);
            },
            free: static () => { }
        );
        return made;
    }

    void CloseBundles()
    {
        foreach (var (hash, bundle) in _bundles)
            if (_bundles.TryRemove(new(hash, bundle)))
                bundle.Release();
    }

    static ContentHandle<T> Failed<T>(Exception error) => new(handle => handle.Fail(error), static () => { }, static () => { });

    static void Await(Task work)
    {
        try
        {
            work.Wait();
        }
        catch (AggregateException)
        {
            // Whoever holds a handle is told.
        }
    }

    static void Deliver<T>(ContentHandle<T> handle, ContentAsset asset)
    {
        if (asset.Work.IsCompletedSuccessfully)
            handle.Succeed((T)asset.Work.Result);
        else
            handle.Fail(asset.Work.Exception?.InnerException ?? new OperationCanceledException());
    }

    /// <summary>Where a piece of content lies in the version that holds now.</summary>
    (CatalogEntry Entry, CatalogBundle Bundle) Known(string key) =>
        _catalog is { } catalog && catalog.Find(key) is { } entry
            ? (entry, catalog.BundleOf(entry))
            : throw new KeyNotFoundException($"There is no content '{key}'.");

    ContentAsset Claim(string key, Type type)
    {
        lock (_gate)
        {
            // What has failed once is tried anew: the player may have mended it.
            if (!_assets.TryGetValue((key, type), out var asset) || asset.Work.IsFaulted)
            {
                asset = _assets[(key, type)] = new(key, type);
                asset.Work = Task.Run(() => Make(asset));
                asset.Work.ContinueWith(
                    _ => _queue.Post(static done => ((ContentAsset)done!).Finish(), asset),
                    TaskScheduler.Default
                );
            }
            asset.Users++;
            return asset;
        }
    }

    object Make(ContentAsset asset)
    {
        var (entry, bundle) = Known(asset.Key);
        var load =
            _loaders.GetValueOrDefault((asset.Type, entry.Type))
            ?? _loaders.GetValueOrDefault((asset.Type, ""))
            ?? throw new InvalidOperationException($"'{asset.Key}' is a {entry.Type} and cannot be loaded as {asset.Type.Name}.");
        try
        {
            return load(new(this, asset, () => Read(bundle, asset.Key)));
        }
        catch (Exception error) when (error is not (KeyNotFoundException or InvalidDataException))
        {
            throw new InvalidDataException($"The content '{asset.Key}' cannot be used: {error.Message}", error);
        }
    }

    byte[] Read(CatalogBundle bundle, string key)
    {
        bool isMended = false;
        while (true)
        {
            var open = _bundles.GetOrAdd(bundle.Hash, _ => new(() => _store.Open(bundle)));
            try
            {
                if (open.Read(key) is { } bytes)
                    return bytes;
            }
            catch (Exception error) when (error is not KeyNotFoundException)
            {
                // The next attempt reads the file again, or a better one.
                if (_bundles.TryRemove(new(bundle.Hash, open)))
                    open.Release();
                if (isMended || !_store.Mend(bundle))
                    throw;
                isMended = true;
            }
        }
    }

    void Free(ContentAsset asset)
    {
        lock (_gate)
        {
            if (--asset.Users > 0)
                return;
            if (_assets.GetValueOrDefault((asset.Key, asset.Type)) == asset)
                _assets.Remove((asset.Key, asset.Type));
        }
        // A load in flight is finished first; what it has taken is given back after it.
        asset.Work.ContinueWith(
            work =>
            {
                if (work.IsCompletedSuccessfully)
                    (work.Result as IDisposable)?.Dispose();
                foreach (var need in asset.Needs)
                    Free(need);
            },
            TaskContinuationOptions.ExecuteSynchronously
        );
    }
}
