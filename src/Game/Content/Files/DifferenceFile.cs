namespace Roamly.Game.Content.Files;

/// <summary>
/// Two pictures that are alike but for a few places. One image serves both; where one of them differs, a patch lies on it. All
/// places are pixels of the picture, from its upper left.
/// </summary>
/// <param name="Image">The key of the image.</param>
/// <param name="Patches">The key of the image that holds all patches.</param>
/// <param name="Differences">The hardest comes first.</param>
public sealed record DifferenceFile(string Image, PixelPoint Size, string Patches, IReadOnlyList<DifferencePlace> Differences);

/// <summary>One place where the pictures differ.</summary>
/// <param name="What">What somebody says who spots it.</param>
/// <param name="Box">What the player may tap. Both looks are in it.</param>
/// <param name="Corner">Where the upper left corner of the patch lies in the picture.</param>
/// <param name="Patch">Where the patch is among all patches.</param>
/// <param name="IsAbove">Whether the patch lies on the first picture, and not on the second.</param>
/// <param name="Difficulty">From 0, seen at once, to 1, found last.</param>
public sealed record DifferencePlace(
    string What,
    PixelRect Box,
    PixelPoint Corner,
    PixelRect Patch,
    bool IsAbove,
    float Difficulty
);
