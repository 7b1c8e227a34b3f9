namespace Roamly.Packer;

static class Folder
{
    /// <summary>The folder around this program in which a file lies.</summary>
    public static string Of(string file)
    {
        for (string? folder = AppContext.BaseDirectory; folder != null; folder = Path.GetDirectoryName(folder))
            if (File.Exists(Path.Combine(folder, file)))
                return folder;
        throw new FileNotFoundException($"There is no {file} around {AppContext.BaseDirectory}.");
    }
}
