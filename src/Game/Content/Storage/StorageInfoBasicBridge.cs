using System.IO;
using Path = System.IO.Path;

namespace Code.Services.Addressables;

/// <summary>Takes the mount that holds the path, which on Linux need not be the root.</summary>
public sealed class StorageInfoBasicBridge : IStorageInfoBridge
{
    public long GetAvailableSpace(string path)
    {
        string full = Path.GetFullPath(path);
        var holding = DriveInfo.GetDrives().Where(drive => Holds(drive.Name, full)).MaxBy(drive => drive.Name.Length);
        return (holding ?? new DriveInfo(Path.GetPathRoot(full)!)).AvailableFreeSpace;
    }

    static bool Holds(string mount, string path) =>
        path == mount
        || path.StartsWith(mount.TrimEnd(Path.DirectorySeparatorChar) + Path.DirectorySeparatorChar, StringComparison.Ordinal);
}
