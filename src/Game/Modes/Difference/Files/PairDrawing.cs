namespace Roamly.Game.Content.Files;

/// <summary>Of what a pair of pictures was drawn. It is read when somebody looks closely.</summary>
/// <param name="Scene">The whole picture, as <see cref="Illustration.Picture"/> describes itself.</param>
/// <param name="Left">Where the part begins that is shown, in pixels of the whole picture.</param>
/// <param name="Width">How wide it is there.</param>
/// <param name="Changes">What differs, in the order of the <see cref="DifferenceFile.Differences"/>.</param>
public sealed record PairDrawing(string Scene, float Left, float Top, float Width, IReadOnlyList<string> Changes)
{
    /// <summary>Where it lies beside the pair.</summary>
    public static string KeyOf(string pair) => $"{pair}/drawing";
}
