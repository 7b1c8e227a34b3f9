namespace Roamly.Engine;

/// <summary>
/// Bundles that came from elsewhere, kept in a folder: one subfolder for each bundle, and in it one file for each version, named
/// by its hash. What is still on its way lies beside them under another ending.
/// </summary>
public sealed class BundleCache(string folder)
{
    const string Ending = ".bundle",
        Unfinished = ".part";

    /// <summary>
    /// What the systems say when the disk is full: Linux and macOS, Windows, and .NET itself when it reserves the room for a
    /// file.
    /// </summary>
    static readonly int[] Full = [28, unchecked((int)0x80070070), unchecked((int)0x80131620)];

    /// <summary>Where new bundles are written. It need not exist yet.</summary>
    public string Folder { get; } = folder;

    /// <summary>Whether it may be asked and changed.</summary>
    public bool IsReady => true;

    /// <summary>The versions of a bundle that are there.</summary>
    public IReadOnlyList<string> Versions(string bundle) => [.. Files(bundle, Ending)];

    /// <summary>The file of one version, or none.</summary>
    public string? Find(string bundle, string version) =>
        File.Exists(FileOf(bundle, version, Ending)) ? FileOf(bundle, version, Ending) : null;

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

    /// <summary>Forgets one version, finished or not.</summary>
    public void Clear(string bundle, string version)
    {
        if (!Directory.Exists(Of(bundle)))
            return;
        File.Delete(FileOf(bundle, version, Ending));
        File.Delete(FileOf(bundle, version, Unfinished));
    }

    /// <summary>Leaves only these versions, and what has come of them.</summary>
    public void ClearOthers(string bundle, params IReadOnlyList<string> versions)
    {
        if (versions.Count == 0)
            Clear(bundle);
        foreach (string other in Files(bundle, Ending).Concat(Files(bundle, Unfinished)).Except(versions).ToArray())
            Clear(bundle, other);
    }

    /// <summary>Whether an error says that the disk is full.</summary>
    internal static bool IsFull(Exception error) =>
        error is IOException and not DownloadException && Full.Contains(error.HResult);

    /// <summary>How many bytes of a version have come so far.</summary>
    internal long Begun(string bundle, string version) =>
        new FileInfo(FileOf(bundle, version, Unfinished)) is { Exists: true } part ? part.Length : 0;

    /// <summary>Goes on writing a version.</summary>
    /// <param name="from">How much of it stays as it is.</param>
    /// <param name="size">How long it will be: a full disk is noticed before the first byte.</param>
    internal FileStream Write(string bundle, string version, long from, long size)
    {
        Directory.CreateDirectory(Of(bundle));
        return new(
            FileOf(bundle, version, Unfinished),
            new FileStreamOptions
            {
                Mode = from > 0 ? FileMode.Append : FileMode.Create,
                Access = FileAccess.Write,
                BufferSize = 0,
                PreallocationSize = from > 0 ? 0 : size,
            }
        );
    }

    /// <summary>Lets a version count that has come whole, if it is what its name says.</summary>
    internal void Finish(string bundle, string version)
    {
        using (var whole = Bundle.Open(FileOf(bundle, version, Unfinished), version))
            whole.Check();
        File.Move(FileOf(bundle, version, Unfinished), FileOf(bundle, version, Ending), overwrite: true);
    }

    IEnumerable<string> Files(string bundle, string ending) =>
        Directory.Exists(Of(bundle))
            ? Directory.EnumerateFiles(Of(bundle), $"*{ending}").Select(Path.GetFileNameWithoutExtension).Order()!
            : [];

    string FileOf(string bundle, string version, string ending) => Path.Combine(Of(bundle), Safe(version) + ending);

    string Of(string bundle) => Path.Combine(Folder, Safe(bundle));

    /// <summary>Names come from catalogs, and must not lead out of the folder.</summary>
    static string Safe(string name) =>
        name.Length > 0 && name.All(letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '-')
            ? name
            : throw new ArgumentException($"'{name}' cannot name a bundle or its version.");
}
