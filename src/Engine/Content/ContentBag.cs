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

    /// <summary>Loads something else that this piece is made of, and waits for it.</summary>
    public T Load<T>(string key) => (T)_content.LoadFor(_asset, key, typeof(T)).GetAwaiter().GetResult();

    /// <summary>The same for several at once, each on a thread of its own.</summary>
    public T[] LoadAll<T>(IReadOnlyList<string> keys)
    {
        var loads = keys.Select(key => _content.LoadFor(_asset, key, typeof(T))).ToArray();
        return [.. loads.Select(load => (T)load.GetAwaiter().GetResult())];
    }
}
