using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Roamly.ContentBuilder;

/// <summary>The checkout in which the builder works. Paths are relative to it, with slashes.</summary>
public sealed class Repository(string root)
{
    readonly ConcurrentDictionary<string, (string Path, byte[] Hash)[]> _files = new();

    public string At(string path) => Path.Combine(root, path);

    /// <summary>The recipes in a folder, by name.</summary>
    public IEnumerable<Recipe> Recipes(string folder) => List(folder).Where(path => path.EndsWith(".txt")).Select(Recipe);

    public Recipe Recipe(string path) => new(path, File.ReadAllText(At(path)));

    /// <summary>All files of a folder and those below it, in a fixed order; what a build leaves there does not count.</summary>
    public IEnumerable<string> List(string folder) =>
        Directory.Exists(At(folder))
            ? Directory
                .EnumerateFiles(At(folder), "*", SearchOption.AllDirectories)
                .Select(file => Path.GetRelativePath(root, file).Replace('\\', '/'))
                .Where(path => !path.Contains("/obj/") && !path.Contains("/bin/"))
                .Order(StringComparer.Ordinal)
            : [];

    /// <summary>
    /// Changes with the name or content of any file that one of the paths leads to, notes for readers aside. "!" in front
    /// leaves out what begins like this.
    /// </summary>
    public string FingerprintOf(IReadOnlyList<string> paths)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        var without = paths.Where(path => path[0] == '!').Select(path => path[1..]).ToArray();
        foreach (string path in paths.Where(path => path[0] != '!').Order(StringComparer.Ordinal))
        foreach (var (file, content) in _files.GetOrAdd(path, Read))
        {
            if (file.EndsWith(".md") || without.Any(start => file.StartsWith(start, StringComparison.Ordinal)))
                continue;
            hash.AppendData(Encoding.UTF8.GetBytes(file));
            hash.AppendData(content);
        }
        return Convert.ToHexStringLower(hash.GetHashAndReset().AsSpan(0, 16));
    }

    (string, byte[])[] Read(string path) =>
        [
            .. (File.Exists(At(path)) ? [path] : List(path))
                .AsParallel()
                .AsOrdered()
                .Select(file => (file, SHA256.HashData(File.ReadAllBytes(At(file))))),
        ];
}
