using Roamly.Engine;

namespace Roamly.ContentBuilder;

/// <summary>
/// Keeps finished bundles under the hash of their inputs. Several checkouts may share it: what one of them is making, the others
/// wait for, and a folder appears whole or not at all.
/// </summary>
sealed class Shelf(string folder)
{
    public const string Shipped = ".bundle";

    /// <summary>The ending of a bundle that is only there for other jobs.</summary>
    const string Draft = ".draft";

    static readonly TimeSpan Kept = TimeSpan.FromDays(3),
        Glance = TimeSpan.FromMilliseconds(100);

    public bool Has(string name) => Directory.Exists(At(name));

    /// <summary>The bundles of a finished job; asking for them keeps them for some days more.</summary>
    public string[] Take(string name)
    {
        Directory.SetLastWriteTimeUtc(At(name), DateTime.UtcNow);
        return Directory.GetFiles(At(name));
    }

    /// <summary>Does a job, unless somebody else has just done it.</summary>
    public void Fill(string name, Job job)
    {
        Directory.CreateDirectory(folder);
        string mark = At($"{name}.busy"),
            unfinished = At($"{name}.{Guid.NewGuid():N}");
        using (Hold(mark))
        {
            if (Has(name))
                return;
            Directory.CreateDirectory(unfinished);
            foreach (var pack in job.Make())
                Bundle.Write(Path.Combine(unfinished, pack.Bundle + (pack.IsShipped ? Shipped : Draft)), pack.Files);
            Directory.Move(unfinished, At(name));
        }
    }

    /// <summary>
    /// Throws away what nobody has asked for in days: bundles of old versions, and what broken builds left behind.
    /// </summary>
    public void Tidy()
    {
        var old = DateTime.UtcNow - Kept;
        foreach (var item in new DirectoryInfo(folder).EnumerateFileSystemInfos().Where(item => item.LastWriteTimeUtc < old))
            if (item is DirectoryInfo directory)
                directory.Delete(recursive: true);
            else
                item.Delete();
    }

    string At(string name) => Path.Combine(folder, name);

    /// <summary>Only one process can have the file open; the system closes it when that process ends, however it ends.</summary>
    static FileStream Hold(string mark)
    {
        while (true)
            try
            {
                return new(mark, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
            }
            catch (IOException)
            {
                Thread.Sleep(Glance);
            }
    }
}
