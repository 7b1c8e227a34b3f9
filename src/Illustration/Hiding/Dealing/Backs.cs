namespace Roamly.Illustration;

/// <summary>
/// What people have on their backs. Anything else looks glued there, unless somebody has chosen it for a joke.
/// </summary>
static class Backs
{
    static readonly HashSet<string> Worn =
    [
        .. "Accordion Backpack Drum Guitar Kite Lyre Sitar Surfboard Teddy Tent Turtle Umbrella Violin".Split(' '),
    ];

    public static bool Suit(ItemKind kind) => Worn.Contains(kind.Name);
}
