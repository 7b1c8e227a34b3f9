/*
 * Makes a set of keys usable as a dictionary key, so that separate requests for the same assets
 * can be matched. The constructor copies the keys and works out the hash once; Equals and the set
 * comparisons then work on the copied keys. Metadata takes no part in equality.
 */
using System.Collections;

namespace Code.Services.RemoteLoaderService;

/// <summary>
/// Something to download: a set of content keys, and words about it for the statistics. Two are the same when their keys are.
/// </summary>
public class Content : IEnumerable<object>
{
    readonly HashSet<object> _objs;
    readonly int _hash;

    public Content(object obj, IReadOnlyDictionary<string, object>? metadata = null)
        : this([obj], metadata) { }

    public Content(IEnumerable<object> objs, IReadOnlyDictionary<string, object>? metadata = null)
    {
        _objs = [.. objs];
        // A sum does not depend on the order of the keys: hashes 2 and 3 give 34 + 51 = 85 either
        // way round. Overflow wraps round. Duplicates are already gone, and an empty set keeps 0.
        foreach (object key in _objs)
            _hash = unchecked(_hash + 17 * key.GetHashCode());
        Metadata = metadata?.ToDictionary() ?? [];
    }

    public IReadOnlyDictionary<string, object> Metadata { get; }

    public bool IsSupersetOf(Content other) => _objs.IsSupersetOf(other._objs);

    public bool IsProperSupersetOf(Content other) => _objs.IsProperSupersetOf(other._objs);

    public bool IsSubsetOf(Content other) => _objs.IsSubsetOf(other._objs);

    public bool IsProperSubsetOf(Content other) => _objs.IsProperSubsetOf(other._objs);

    public override int GetHashCode() => _hash;

    /// <summary>
    /// The stored hashes rule out most unequal sets cheaply; equal hashes still need the full
    /// comparison.
    /// </summary>
    public override bool Equals(object? obj) =>
        ReferenceEquals(this, obj) || obj is Content other && other._hash == _hash && _objs.SetEquals(other._objs);

    public IEnumerator<object> GetEnumerator() => _objs.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
