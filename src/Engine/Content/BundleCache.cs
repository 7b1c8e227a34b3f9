namespace Roamly.Engine;

/// <summary>
/// Bundles that came from elsewhere, kept in a folder: one subfolder for each bundle, and in it one file for each version, named by
/// its hash.
/// </summary>
public sealed class BundleCache(string folder)
{
    const string Ending = ".bundle";

    /// <summary>Where new bundles are written. It need not exist yet.</summary>
    public string Folder { get; } = folder;

    /// <summary>Whether it may be asked and changed.</summary>
    public bool IsReady => true;

    /// <summary>The versions of a bundle that are there.</summary>
    public IReadOnlyList<string> Versions(string bundle) =>
        Directory.Exists(Of(bundle))
            ? [.. Directory.EnumerateFiles(Of(bundle), $"*{Ending}").Select(Path.GetFileNameWithoutExtension).Order()!]
            : [];

    /// <summary>The file of one version, or none.</summary>
    public string? Find(string bundle, string version) =>
        File.Exists(FileOf(bundle, version)) ? FileOf(bundle, version) : null;

    public void Clear()
    {
        if (Directory.Exists(Folder))
            Directory.Delete(Folder, recursive: true);
    }

    public void Clear(string bundle)
    {
        if (Directory.Exists(Of(bundle)))
            Directory.Delete(Of(bundle), recursive: true);
    }

    public void Clear(string bundle, string version)
    {
        if (Directory.Exists(Of(bundle)))
            File.Delete(FileOf(bundle, version));
    }

    /// <summary>Leaves only these versions.</summary>
    public void ClearOthers(string bundle, params IReadOnlyList<string> versions)
    {
        foreach (string other in Versions(bundle).Except(versions))
            Clear(bundle, other);
    }

    string FileOf(string bundle, string version) => Path.Combine(Of(bundle), Safe(version) + Ending);

    string Of(string bundle) => Path.Combine(Folder, Safe(bundle));

    /// <summary>Names come from catalogs, and must not lead out of the folder.</summary>
    static string Safe(string name) =>
        name.Length > 0 && name.All(letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '-')
            ? name
            : throw new ArgumentException($"'{name}' cannot name a bundle or its version.");
}
