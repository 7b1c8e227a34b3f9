using System.Text.RegularExpressions;

namespace Roamly.Illustration;

/// <summary>
/// Wherever there is room for something, something may be there when somebody looks for differences: a penguin in a window, a cake on a
/// crate. No motif has to do anything for it.
/// </summary>
static partial class Lodgers
{
    /// <summary>A joke is told a little louder where there is room.</summary>
    const float Louder = 1.25f;

    /// <summary>None of them is what any place is full of.</summary>
    static readonly string[] Neighbours = Names(
            "Penguin Owl Dinosaur Robot Teddy Fox Rooster Piglet Seal Gnome NestingDoll Chameleon Squirrel Alien Frog Dragon"
        ),
        Exhibits = Names(
            "RubberDuck BirthdayCake Gramophone Globe Trophy FishBowl Teapot Telephone Typewriter Birdcage Pumpkin Watermelon Radio"
                + " Jelly HermitCrab CuckooClock DeskLamp TopHat Anchor Burger Popcorn Sunflower Hedgehog Toaster JackInTheBox Rocket"
                + " Submarine Mushroom RockingHorse Crown"
        ),
        Shopping = Names("Chick Saxophone Snail Boot Bat Axolotl Skateboard Snake Maraca Mouse Aeroplane Starfish"),
        Loads = Names("Anvil Piano TreasureChest Kennel Beehive Toolbox");

    /// <summary>Asks for it right when its turn to be painted would be.</summary>
    /// <param name="chance">Decides what it is.</param>
    public static void Ask(Pen pen, int chance, Holder holder, SKPoint foot, float size, SKPath? opening)
    {
        var (who, what) = holder switch
        {
            Holder.Window => (Neighbours, "looks out of a window"),
            Holder.Balcony => (Neighbours, "stands on a balcony"),
            Holder.Top => (Exhibits, "stands on top"),
            Holder.Basket or Holder.Bag => (Shopping, "is in a basket"),
            Holder.Head => (Loads, "is carried on a head"),
            _ => ([], ""),
        };
        if (who.Length == 0)
            return;
        var kind = ItemKind.Named(who[(int)((uint)chance % who.Length)]);
        if (holder == Holder.Top)
            size *= Louder;
        if (!pen.Otherwise($"{Named(kind)} {what}", foot.X, foot.Y - 20, ChangeKind.Added, holder == Holder.Head))
            return;
        pen.Canvas.Save();
        if (opening != null)
            pen.Canvas.ClipPath(opening.Known(), antialias: true);
        pen.Moved(foot.X, foot.Y, size * kind.Scale * HidingSpot.Standard / 100, 0, false, () =>
        {
            pen.Canvas.Translate(0, -ItemSprite.Floor);
            kind.Paint(new Pen(pen.Canvas, pen.Theme, default, SKRect.Create(200, 200)) { Steady = true });
        });
        pen.Canvas.Restore();
    }

    static string Named(ItemKind kind)
    {
        string name = Words().Replace(kind.Name, " $1").TrimStart().ToLowerInvariant();
        return (name[0] is 'a' or 'e' or 'i' or 'o' or 'u' ? "An " : "A ") + name;
    }

    static string[] Names(string names) => names.Split(' ');

    [GeneratedRegex("([A-Z])")]
    private static partial Regex Words();
}
