namespace Roamly.Engine;

/// <summary>
/// What a loader gets: the bytes of one piece of content, and the way to whatever else it needs. That stays loaded as long as the
/// piece itself. Used away from the main thread.
/// </summary>
public sealed class ContentBag
{
    readonly ContentSystem _content;
    readonly ContentAsset _asset;
    readonly Func<byte[]> _read;

    internal ContentBag(ContentSystem content, ContentAsset asset, Func<byte[]> read)
    {
        _content = content;
        _asset = asset;
        _read = read;
    }

    public string Key => _asset.Key;

    /// <summary>Read anew each time: whoever may need them again later need not keep them.</summary>
    public byte[] Bytes => _read();

    public bool Has(string key) => _content.Has(key);

    /// <summary>Reads the bytes of another piece, as often as it is asked.</summary>
    public Func<byte[]> ReaderOf(string key) => _content.ReaderOf(key);

    /// <summary>Loads something else that this piece is made of, and waits for it.</summary>
    public T Load<T>(string key) => Begin<T>(key)();

    /// <summary>Begins to load it on a thread of its own. Whoever asks for it waits until it is there.</summary>
    public Func<T> Begin<T>(string key)
    {
        var load = _content.LoadFor(_asset, key, typeof(T));
        return () => (T)load.GetAwaiter().GetResult();
    }

    /// <summary>The same for several at once, each on a thread of its own.</summary>
    public T[] LoadAll<T>(IReadOnlyList<string> keys)
    {
        var loads = keys.Select(Begin<T>).ToArray();
        return [.. loads.Select(load => load())];
    }
}
