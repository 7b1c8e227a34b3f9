namespace Code.Services.RemoteLoaderService;

/// <summary>Makes the content of each thing once, from its keys and from what statistics want to know of it.</summary>
public abstract class BaseRemoteContentProvider<TItem, TKinds> : IRemoteContentProvider<TItem, TKinds>
    where TItem : notnull
    where TKinds : struct, Enum
{
    readonly Dictionary<(TItem, TKinds), Content> _cache = [];

    public Content GetContent(TItem item, TKinds kinds)
    {
        if (!_cache.TryGetValue((item, kinds), out var content))
            _cache[(item, kinds)] = content = new(GetContentObjects(item, kinds), GetMetadata(item));
        return content;
    }

    protected abstract IEnumerable<object> GetContentObjects(TItem item, TKinds kinds);

    protected virtual IReadOnlyDictionary<string, object>? GetMetadata(TItem item) => null;
}
