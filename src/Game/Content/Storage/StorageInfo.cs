/*
 * Measures files and folders and asks a bridge for free disk space, knowing that files may vanish
 * meanwhile. GetSize handles a single file itself and passes a folder to GetTotalSize, which
 * starts again when its walk is disturbed. Paths are checked up front, so a missing one throws at
 * once, while a later loss is treated as passing.
 */
using System.IO;

namespace Code.Services.Addressables;

public sealed class StorageInfo : IStorageInfo
{
    /// <summary>Files come and go while a folder is walked.</summary>
    const int RetryCount = 3;

    readonly IStorageInfoBridge _bridge = new StorageInfoBasicBridge();

    public ByteSize GetAvailableSpace(string path)
    {
        Check(path, nameof(path), "Path cannot be empty.");
        if (!File.Exists(path) && !Directory.Exists(path))
            throw new ArgumentException("Path must point to an existing file or directory.");
        return ByteSize.FromBytes(_bridge.GetAvailableSpace(path));
    }

    public ByteSize GetSize(string path)
    {
        Check(path, nameof(path), "Path cannot be empty.");
        if (Directory.Exists(path))
            return GetTotalSize(path, SearchOption.AllDirectories);
        if (!File.Exists(path))
            throw new FileNotFoundException($"File '{path}' does not exist.");
        // The file may go between the check above and this read; it then counts as zero bytes.
        try
        {
            return ByteSize.FromBytes(new FileInfo(path).Length);
        }
        catch (Exception error) when (IsPassing(error))
        {
            return ByteSize.Zero;
        }
    }

    public ByteSize GetTotalSize(string dirPath, SearchOption search, Func<FileInfo, bool>? filter = null)
    {
        Check(dirPath, nameof(dirPath), "Directory path cannot be empty.");
        if (!Directory.Exists(dirPath))
            throw new DirectoryNotFoundException($"Directory does not exist. Path: '{dirPath}'.");
        // AttributesToSkip is zero because the default leaves out hidden and system files, which
        // take room too.
        var options = new EnumerationOptions
        {
            RecurseSubdirectories = search == SearchOption.AllDirectories,
            IgnoreInaccessible = true,
            AttributesToSkip = 0,
        };
        // One walk and up to three repeats, so four in all.
        for (int attempt = 0; attempt <= RetryCount; attempt++)
        {
            try
            {
                var files = new DirectoryInfo(dirPath).EnumerateFiles("*", options);
                // Enumeration is lazy and runs inside Sum, so it has to stay in the try block. A
                // failed walk loses its partial sum, so the next one counts no file twice, though
                // the filter may see a file again.
                return ByteSize.FromBytes(files.Where(filter ?? (static _ => true)).Sum(file => file.Length));
            }
            catch (Exception error) when (IsPassing(error))
            {
                // Walked anew, from the start.
            }
        }
        throw new FileStructureTraversalException(dirPath);
    }

    static bool IsPassing(Exception error) =>
        error is FileNotFoundException or DirectoryNotFoundException or UnauthorizedAccessException;

    static void Check(string path, string name, string whenEmpty)
    {
        ArgumentNullException.ThrowIfNull(path, name);
        if (path.Length == 0)
            throw new ArgumentException(whenEmpty);
    }
}
