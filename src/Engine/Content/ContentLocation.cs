namespace Roamly.Engine;

/// <summary>
/// Where a piece of content comes from. A bundle is a location of its own, with a hash; everything that lies in bundles depends
/// on them.
/// </summary>
/// <param name="Type">Which kind of thing it is, as the catalog says; <see cref="Bundle"/> for a bundle.</param>
/// <param name="BundleHash">The version of a bundle as 32 hexadecimal digits; none for everything else.</param>
public sealed record ContentLocation(
    string Key,
    string Type,
    string? BundleHash,
    long Size,
    IReadOnlyList<ContentLocation> Dependencies
)
{
    public const string Bundle = "Bundle",
        Template = "Template";
}
