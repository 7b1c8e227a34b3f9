using System.IO;

namespace Code.Services.Addressables;

/// <summary>How much room there is on the disk, and how much is taken.</summary>
public interface IStorageInfo
{
    ByteSize GetAvailableSpace(string path);

    /// <summary>The size of a file, or of everything in a folder.</summary>
    ByteSize GetSize(string path);

    /// <summary>The size of all files of a folder that the filter accepts.</summary>
    ByteSize GetTotalSize(string dirPath, SearchOption search, Func<FileInfo, bool>? filter = null);
}

/// <summary>Asks the system for the free bytes of the disk that holds a path.</summary>
public interface IStorageInfoBridge
{
    long GetAvailableSpace(string path);
}

/// <summary>The folder kept changing while it was measured.</summary>
public sealed class FileStructureTraversalException(string folder)
    : IOException($"Failed to traverse file structure of '{folder}'.");
