using System.Runtime.InteropServices;

namespace Roamly.Engine;

/// <summary>
/// The libraries that a program for Linux takes from the system. Without one of them .NET ends at once and without a word, so this
/// looks first. Whatever is found would be loaded soon anyway.
/// </summary>
static class SystemLibraries
{
    /// <summary>The versions that .NET asks for, the likeliest first.</summary>
    const int NewestIcu = 90,
        OldestIcu = 50;

    /// <summary>
    /// The packages that are missing, as they are called on Debian; empty if all is there. Nothing before this may ask for a
    /// culture.
    /// </summary>
    public static string FindMissing()
    {
        if (!OperatingSystem.IsLinux())
            return "";
        var missing = new List<string>();
        if (!HasIcu())
        {
            // From here on .NET knows no languages, and does not look for them. It is enough for the last words.
            AppContext.SetSwitch("System.Globalization.Invariant", true);
            missing.Add("libicu");
        }
        if (!Has("libssl.so.3") && !Has("libssl.so.1.1"))
            missing.Add("libssl3");
        if (!Has("libfontconfig.so.1"))
            missing.Add("libfontconfig1");
        return string.Join(", ", missing);
    }

    static bool HasIcu()
    {
        for (int version = NewestIcu; version >= OldestIcu; version--)
            if (Has($"libicuuc.so.{version}"))
                return true;
        return Has("libicuuc.so");
    }

    static bool Has(string library) => NativeLibrary.TryLoad(library, out _);
}
