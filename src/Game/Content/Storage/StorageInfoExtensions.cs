using System.IO;
using Path = System.IO.Path;

namespace Code.Services.Addressables;

/// <summary>The same for certain folders, first of all for that of everything that the game keeps.</summary>
public static class StorageInfoExtensions
{
    static string Folder => Directory.CreateDirectory(App.Current.DataFolder).FullName;

    public static ByteSize GetPersistentDataAvailableSpace(this IStorageInfo info) => info.GetAvailableSpace(Folder);

    public static ByteSize GetPersistentDataSize(this IStorageInfo info) => info.GetSize(Folder);

    /// <summary>What the publisher's services have left there: their videos and data files.</summary>
    public static ByteSize GetPelloqCacheAndDataSize(this IStorageInfo info) => info.GetPelloqCacheAndDataSize(Folder);

    /// <summary>The same from any thread.</summary>
    public static ByteSize GetPelloqCacheAndDataSize(this IStorageInfo info, string folder) =>
        info.GetTotalSize(
            folder,
            SearchOption.TopDirectoryOnly,
            file => file.Extension == ".mp4" || file.Name.StartsWith("pelloq", StringComparison.Ordinal)
        );

    /// <summary>The free space where a folder is, or will be: it may not have been made yet.</summary>
    public static ByteSize GetAvailableSpaceFor(this IStorageInfo info, string folder)
    {
        while (!Directory.Exists(folder) && Path.GetDirectoryName(folder) is { } parent)
            folder = parent;
        return info.GetAvailableSpace(folder);
    }
}
