using System.Diagnostics.CodeAnalysis;

namespace Code.Services.Addressables;

/// <summary>Names a piece of content by its key.</summary>
public record ContentReference(string Key);

public static class ContentReferenceExtensions
{
    /// <summary>Whether it names nothing.</summary>
    public static bool IsNullOrEmpty([NotNullWhen(false)] this ContentReference? reference) =>
        string.IsNullOrEmpty(reference?.Key);
}
