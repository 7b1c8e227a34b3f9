using System.Formats.Tar;
using System.IO.Compression;

namespace Roamly.Packer;

static class Archives
{
    const UnixFileMode Readable =
            UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.GroupRead | UnixFileMode.OtherRead,
        Executable = Readable | UnixFileMode.UserExecute | UnixFileMode.GroupExecute | UnixFileMode.OtherExecute;

    public static string Zip(string folder, string archive)
    {
        ZipFile.CreateFromDirectory(folder, archive += ".zip", CompressionLevel.Optimal, includeBaseDirectory: true);
        return archive;
    }

    /// <summary>The program stays executable, also if Windows has packed it.</summary>
    public static string Tar(string folder, string archive)
    {
        using var file = File.Create(archive += ".tar.gz");
        using var packed = new GZipStream(file, CompressionLevel.Optimal);
        using var tar = new TarWriter(packed, TarEntryFormat.Pax);
        string around = Path.GetDirectoryName(folder)!;
        foreach (string path in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            using var content = File.OpenRead(path);
            string name = Path.GetRelativePath(around, path).Replace('\\', '/');
            bool isProgram = Path.GetFileName(path) == "Roamly";
            tar.WriteEntry(
                new PaxTarEntry(TarEntryType.RegularFile, name) { DataStream = content, Mode = isProgram ? Executable : Readable }
            );
        }
        return archive;
    }
}
