namespace Roamly.Game.Content.Files;

/// <summary>Kinds of items that belong together, each as it looks in the bar and as it stands in a picture.</summary>
/// <param name="BarAtlas">The key of the image with the bar's sprites.</param>
/// <param name="GameAtlas">
/// The key of the image with the picture's sprites, as large as they stand there and in full daylight.
/// </param>
/// <param name="Items">In a fixed order.</param>
public sealed record CollectionFile(string BarAtlas, string GameAtlas, IReadOnlyList<CollectionItem> Items);

/// <summary>One kind of item.</summary>
/// <param name="Shadow">What it casts on the ground, on the image with the picture's sprites.</param>
/// <param name="Held">How it looks in a window or in somebody's hands, if it lies everywhere else.</param>
public sealed record CollectionItem(
    string Kind,
    SpritePart Bar,
    SpritePart Game,
    SpritePart? Shadow = null,
    SpritePart? Held = null
);
