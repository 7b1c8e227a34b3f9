using System.Collections.Concurrent;

namespace Roamly.Engine;

/// <summary>
/// All content by key: templates written in code, and whatever lies in the bundles of a catalog. Assets are shared and counted, and
/// read and decoded on other threads.
/// </summary>
public sealed class ContentSystem : IDisposable
{
    readonly FrameQueue _queue;
    readonly Scenes _scenes;
    readonly ContentSource _code = new("code", null);
    readonly List<ContentSource> _sources;
    readonly Dictionary<string, Template> _templates = [];
    readonly Dictionary<(Type, string), Func<ContentBag, object>> _loaders = [];

    /// <summary>By their hashes: a load that is under way when a new catalog comes still reads the version for which it was begun.</summary>
    readonly ConcurrentDictionary<string, OpenBundle> _bundles = new();

    /// <summary>Assets load others from their own threads, so this one list is locked.</summary>
    readonly Lock _gate = new();
    readonly Dictionary<(string, Type), ContentAsset> _assets = [];

    public ContentSystem(FrameQueue queue, Scenes scenes, string cacheFolder)
    {
        (_queue, _scenes) = (queue, scenes);
        _sources = [_code];
        Cache = new(cacheFolder);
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

    /// <summary>Reads the catalog of the content that ships with the program.</summary>
    public ContentHandle<ContentSource> Start() => Read(Shipped);

    /// <summary>The sources whose catalog on disk is another one by now.</summary>
    public ContentHandle<string[]> CheckForUpdates() =>
        Run(() => _sources.Where(source => source.Hash != null && source.Hash != ReadCatalog(source.Id).Hash).Select(source => source.Id).ToArray());

    /// <summary>Reads the catalog of a folder with bundles, again if it is known already.</summary>
    public ContentHandle<ContentSource> Read(string folder) =>
        Run(
            () => ContentSource.Of(folder, ReadCatalog(folder)),
            source =>
            {
                int known = _sources.FindIndex(other => other.Id == folder);
                if (known < 0)
                    _sources.Add(source);
                else
                    _sources[known] = source;
                CloseBundles();
            }
        );

    /// <summary>The first location of this key, or none.</summary>
    public ContentLocation? Find(string key) => SourceOf(key)?.Find(key);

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

    /// <summary>How many bytes have to be fetched before all of this can be loaded. What ships with the game needs none.</summary>
    public ContentHandle<long> SizeToDownload(IEnumerable<string> keys) =>
        keys.FirstOrDefault(key => Find(key) == null) is { } unknown
            ? Failed<long>(new KeyNotFoundException($"There is no content '{unknown}'."))
            : ContentHandle<long>.Ready(0);

    public void Dispose() => CloseBundles();

    /// <summary>Reads the bytes of a piece of content, always in the version that there is now.</summary>
    internal Func<byte[]> ReaderOf(string key)
    {
        var source = Known(key);
        var location = source.Find(key)!;
        return () => Read(source, location);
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

    static Catalog ReadCatalog(string folder) => Catalog.Read(File.ReadAllBytes(Path.Combine(folder, Catalog.File)));

    /// <summary>Does something away from the main thread, and what follows from it on the main thread.</summary>
    ContentHandle<T> Run<T>(Func<T> work, Action<T>? then = null)
    {
        var task = Task.Run(work);
        void Finish(ContentHandle<T> handle)
        {
            if (handle.IsDone)
                return;
            if (task.IsCompletedSuccessfully)
            {
                then?.Invoke(task.Result);
                handle.Succeed(task.Result);
            }
            else
                handle.Fail(task.Exception!.InnerException!);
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

    ContentSource Known(string key) => SourceOf(key) ?? throw new KeyNotFoundException($"There is no content '{key}'.");

    ContentSource? SourceOf(string key) => _sources.Find(source => source.Find(key) != null);

    ContentAsset Claim(string key, Type type)
    {
        lock (_gate)
        {
            // What has failed once is tried anew: the player may have mended it.
            if (!_assets.TryGetValue((key, type), out var asset) || asset.Work.IsFaulted)
            {
                asset = _assets[(key, type)] = new(key, type);
                asset.Work = Task.Run(() => Make(asset));
                asset.Work.ContinueWith(_ => _queue.Post(static done => ((ContentAsset)done!).Finish(), asset), TaskScheduler.Default);
            }
            asset.Users++;
            return asset;
        }
    }

    object Make(ContentAsset asset)
    {
        var source = Known(asset.Key);
        var location = source.Find(asset.Key)!;
        var load =
            _loaders.GetValueOrDefault((asset.Type, location.Type))
            ?? _loaders.GetValueOrDefault((asset.Type, ""))
            ?? throw new InvalidOperationException($"'{asset.Key}' is a {location.Type} and cannot be loaded as {asset.Type.Name}.");
        try
        {
            return load(new(this, asset, () => Read(source, location)));
        }
        catch (Exception error) when (error is not (KeyNotFoundException or InvalidDataException))
        {
            throw new InvalidDataException($"The content '{asset.Key}' cannot be used: {error.Message}", error);
        }
    }

    byte[] Read(ContentSource source, ContentLocation location)
    {
        var bundle = location.Dependencies[0];
        string name = Path.GetFileNameWithoutExtension(bundle.Key),
            hash = bundle.BundleHash!;
        while (true)
        {
            var open = _bundles.GetOrAdd(
                hash,
                _ => new(() => Bundle.Open(Cache.Find(name, hash) ?? Path.Combine(source.Id, bundle.Key), hash))
            );
            try
            {
                if (open.Read(location.Key) is { } bytes)
                    return bytes;
            }
            catch (Exception error) when (error is not KeyNotFoundException)
            {
                // A second attempt reads the file again, and a damaged delivery makes room for a better one.
                if (_bundles.TryRemove(new(hash, open)))
                    open.Release();
                Cache.Clear(name, hash);
                throw;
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
