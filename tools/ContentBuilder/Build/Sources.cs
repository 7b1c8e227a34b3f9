using System.Text.RegularExpressions;

namespace Roamly.ContentBuilder;

/// <summary>
/// Knows with which source files something is made: those whose types it names, itself or through others. So a new motif for one
/// town leaves the pictures of all others alone.
/// </summary>
public sealed partial class Sources
{
    /// <summary>Where every type is written; a partial one has several files.</summary>
    readonly ILookup<string, string> _files;

    readonly Dictionary<string, string[]> _named;

    /// <param name="folders">All files that count.</param>
    public Sources(Repository repository, params IEnumerable<string> folders)
    {
        var texts = folders
            .SelectMany(repository.List)
            .Where(path => path.EndsWith(".cs"))
            .ToDictionary(path => path, path => File.ReadAllText(repository.At(path)));
        _files = texts
            .SelectMany(file => Types().Matches(file.Value), (file, type) => (file.Key, Type: type.Groups[1].Value))
            .ToLookup(pair => pair.Type, pair => pair.Key);
        // Whoever calls an extension need not name its type, so these belong to everybody.
        string[] extensions = [.. texts.Where(file => file.Value.Contains("(this ")).Select(file => file.Key)];
        _named = texts.ToDictionary(file => file.Key, file => NamedIn(file.Value).Concat(extensions).Distinct().ToArray());
    }

    /// <summary>The files of a type, and all that it needs of the others.</summary>
    public IReadOnlyList<string> Of(string type)
    {
        var found = _files[type].ToHashSet();
        var open = new Stack<string>(found);
        while (open.TryPop(out string? file))
            foreach (string other in _named[file].Where(found.Add))
                open.Push(other);
        return [.. found.Order(StringComparer.Ordinal)];
    }

    IEnumerable<string> NamedIn(string text)
    {
        var words = new HashSet<string>();
        foreach (var word in Words().EnumerateMatches(text))
            words.Add(text.Substring(word.Index, word.Length));
        return words.SelectMany(word => _files[word]);
    }

    /// <summary>Types that stand on their own; those inside of others are found with them.</summary>
    [GeneratedRegex(@"^(?:\w+ )*(?:class|struct|record|enum|interface|delegate \S+) (\w+)", RegexOptions.Multiline)]
    private static partial Regex Types();

    [GeneratedRegex(@"\b[A-Z]\w*")]
    private static partial Regex Words();
}
