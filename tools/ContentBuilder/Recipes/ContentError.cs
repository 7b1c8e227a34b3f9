namespace Roamly.ContentBuilder;

/// <summary>
/// Something in the authored content that the builder refuses. The sentence says what is wrong and what would be right; in this
/// form build tools and editors find the place.
/// </summary>
public sealed class ContentError(string file, int line, string sentence) : Exception($"{file}({line}): error: {sentence}");
