using Roamly.Illustration;

namespace Roamly.Game.Content.Files;

/// <summary>
/// A place in a moment, without anything to find, and where things can be hidden in it. All levels that play there share it; they
/// name its hiding places by their numbers in the list.
/// </summary>
/// <param name="Image">The key of the image.</param>
/// <param name="Size">The size of the image in pixels.</param>
/// <param name="Shapes">The key of the image with the shapes of all covers: black hides nothing, white all.</param>
/// <param name="Sprites">The key of the atlas of all that moves, if anything does.</param>
public sealed record PictureFile(
    string Image,
    PixelPoint Size,
    string Shapes,
    IReadOnlyList<HidingPlace> Places,
    string? Sprites,
    IReadOnlyList<MovingPart> Moving
)
{
    /// <summary>Kinds that stand around in it anyway: nobody could say which of them is meant.</summary>
    public IReadOnlyList<string> FullOf { get; init; } = [];

    /// <summary>Of what it was drawn: "harbour 11 Winter Noon Clear". With that the game can draw parts of it again.</summary>
    public string? Drawing { get; init; }

    /// <summary>The area that an item's sprite takes.</summary>
    public PixelRect AreaOf(LevelItem item)
    {
        var (foot, (area, pivot)) = (Places[item.Place].Foot, item.Sprite);
        return area with { X = foot.X - pivot.X, Y = foot.Y - pivot.Y };
    }
}

/// <summary>A place where a thing can stand. All places are pixels of the picture, from its upper left.</summary>
/// <param name="Foot">Where the sprite's pivot stands.</param>
/// <param name="Light">The colour by which a sprite is multiplied here, as #rrggbb.</param>
/// <param name="Order">Its sorting order; the cover has the next one.</param>
/// <param name="Cover">What stands in front of it, if anything.</param>
/// <param name="Seen">The room in which things can be seen that stand here; none if the cover leaves all of it free.</param>
/// <param name="HasFloor">Whether there is room for the shadow of whatever stands here.</param>
/// <param name="Seat">How things stand here that the game deals while it runs.</param>
public sealed record HidingPlace(
    PixelPoint Foot,
    string Light,
    int Order,
    CoverPart? Cover,
    Seat Seat,
    PixelRect? Seen = null,
    bool HasFloor = false
);
