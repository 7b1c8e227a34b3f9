namespace Roamly.Game.Content.Files;

/// <summary>
/// Something that is no part of the picture, because it moves: an animal that runs away when it is clicked, or a thing that goes
/// to and fro by itself. Nothing is hidden on its way. All places are pixels of the picture, from its upper left.
/// </summary>
/// <param name="Sprite">Its part of the atlas.</param>
/// <param name="Start">Its upper left corner at first.</param>
/// <param name="End">The same at the other end of its way.</param>
/// <param name="Seconds">How long it takes from one end to the other.</param>
/// <param name="IsTimid">Whether it waits for a click.</param>
/// <param name="Cover">What stands in front of its way.</param>
public sealed record MovingPart(
    PixelRect Sprite,
    PixelPoint Start,
    PixelPoint End,
    float Seconds,
    bool IsTimid,
    CoverPart? Cover
);
