using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Roamly.ContentBuilder;

/// <summary>The checkout in which the builder works.</summary>
public sealed class Repository(string root)
{
    readonly ConcurrentDictionary<string, byte[]> _fingerprints = new();

    public string Root => root;

    public string At(string path) => Path.Combine(root, path);

    /// <summary>The recipes in a folder, by name.</summary>
    public IEnumerable<Recipe> Recipes(string folder) =>
        Directory.Exists(At(folder))
            ? Directory
                .GetFiles(At(folder), "*.txt")
                .Order(StringComparer.Ordinal)
                .Select(file => Recipe(Path.GetRelativePath(root, file)))
            : [];

    public Recipe Recipe(string path) => new(path, File.ReadAllText(At(path)));

    /// <summary>Changes with the name or content of any file that one of the paths leads to. "!" in front leaves a folder out.</summary>
    public string FingerprintOf(IEnumerable<string> paths)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        var left = paths.Where(path => path[0] == '!').Select(path => At(path[1..])).ToArray();
        foreach (string path in paths.Where(path => path[0] != '!').Order(StringComparer.Ordinal))
        foreach (string file in FilesAt(At(path)).Where(file => !left.Any(file.StartsWith)))
        {
            hash.AppendData(Encoding.UTF8.GetBytes(Path.GetRelativePath(root, file).Replace('\\', '/')));
            hash.AppendData(_fingerprints.GetOrAdd(file, path => SHA256.HashData(File.ReadAllBytes(path))));
        }
        return Convert.ToHexStringLower(hash.GetHashAndReset().AsSpan(0, 16));
    }

    static IEnumerable<string> FilesAt(string path) =>
        File.Exists(path)
            ? [path]
            : Directory
                .EnumerateFiles(path, "*", SearchOption.AllDirectories)
                .Order(StringComparer.Ordinal)
                .Where(file => !file.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}"));
}
