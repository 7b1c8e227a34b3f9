using Path = System.IO.Path;

namespace Roamly.Game.Tests;

public sealed class StorageInfoTests
{
    [Fact]
    public void Folders_and_files_are_measured()
    {
        var folder = Directory.CreateTempSubdirectory("roamly-size");
        try
        {
            string inner = folder.CreateSubdirectory("inner").FullName;
            File.WriteAllText(Path.Combine(folder.FullName, "pelloq-data"), "12345");
            File.WriteAllText(Path.Combine(inner, "pelloq-data"), "123");
            var info = new StorageInfo();
            Assert.Equal(8, info.GetSize(folder.FullName).Bytes);
            Assert.Equal(3, info.GetSize(Path.Combine(inner, "pelloq-data")).Bytes);
            Assert.Equal(5, info.GetTotalSize(folder.FullName, SearchOption.TopDirectoryOnly).Bytes);
            Assert.True(info.GetAvailableSpace(inner) > ByteSize.Zero);
            Assert.Throws<FileNotFoundException>(() => info.GetSize(Path.Combine(inner, "nothing")));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }
}
