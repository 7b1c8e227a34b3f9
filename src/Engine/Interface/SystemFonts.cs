using SkiaSharp;

namespace Roamly.Engine;

/// <summary>The fonts that are installed on the computer.</summary>
public static class SystemFonts
{
    static readonly string[] Endings = [".ttf", ".otf", ".ttc"];

    /// <summary>Their files, in the order of the system's folders.</summary>
    public static IEnumerable<string> Files =>
        Folders
            .Where(Directory.Exists)
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*", new EnumerationOptions { RecurseSubdirectories = true }))
            .Where(file => Endings.Contains(Path.GetExtension(file).ToLowerInvariant()))
            .Order(StringComparer.Ordinal);

    /// <summary>The first of these letters that a font lacks, or nothing. A file that is no font is an error.</summary>
    public static string? FirstMissing(string file, string letters)
    {
        using var typeface = SKTypeface.FromFile(file) ?? throw new InvalidDataException($"'{file}' is no font.");
        using var font = new SKFont(typeface);
        foreach (var letter in letters.EnumerateRunes())
            if (!font.ContainsGlyph(letter.Value))
                return letter.ToString();
        return null;
    }

    static IEnumerable<string> Folders =>
        OperatingSystem.IsWindows() ? [Environment.GetFolderPath(Environment.SpecialFolder.Fonts)]
        : OperatingSystem.IsMacOS() ? ["/System/Library/Fonts", "/Library/Fonts"]
        : ["/usr/share/fonts", "/usr/local/share/fonts"];
}
