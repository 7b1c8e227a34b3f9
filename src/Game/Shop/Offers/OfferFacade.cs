using SkiaSharp;

namespace Code.Shop;

/// <summary>The card of an offer: what there is, how many of it, and a button that says what it costs.</summary>
public sealed class OfferFacade : Component
{
    const float Margin = 22,
        Wide = 1008,
        PackHeight = 286;

    /// <summary>For the small shop, for a row of the large one, and for several things together.</summary>
    public static readonly Template Template = new("shop/offer", static root => BuildSingle(root, 416, 400, isNamed: false)),
        Single = new("shop/single", static root => BuildSingle(root, 241, 338, isNamed: true)),
        Pack = new("shop/pack", static root => BuildPack(root, Art.Palette.Sea)),
        LargePack = new("shop/large_pack", static root => BuildPack(root, Art.Palette.Plum)),
        FreePack = new("shop/free_pack", static root => BuildPack(root, Art.Palette.Leaf));

    public SceneObject ItemsRoot = null!;

    /// <summary>How many there are of each thing.</summary>
    public readonly List<Label> Counts = [];

    /// <summary>How much room there is for the things.</summary>
    public Place Room;

    public Button Rewarded = null!,
        Coins = null!;

    /// <summary>None where the level around the card says it already.</summary>
    public Label? Name;

    /// <summary>How much less it costs than each thing alone.</summary>
    public Label? Discount;

    /// <summary>The one of the two buttons that belongs to the offer.</summary>
    public Button Button => Coins.Object.IsActive ? Coins : Rewarded;

    /// <param name="price">In coins.</param>
    public void Show(OfferDescriptor offer, int price)
    {
        float step = Room.Width / offer.Items.Length,
            size = MathF.Min(Room.Height, step) * 1.02f;
        for (int i = 0; i < offer.Items.Length; i++)
            AddItem(offer.Items[i], Room.Left + step * (i + .5f), size);
        Coins.Object.IsActive = offer.GetOfferFlow() == OfferRequestFlow.Coins;
        Rewarded.Object.IsActive = !Coins.Object.IsActive;
        Coins.Object.Get<ButtonLook>()!.Label!.Text = $"{price}";
    }

    void AddItem(OfferItemDescriptor item, float x, float size)
    {
        ItemsRoot.Image(Goods.PictureOf(item.Type, item.Count), x, Room.MidY, size);
        Counts.Add(
            ItemsRoot.Amount(x + size * .39f, Room.MidY + size * .33f, Words.Plain($"×{item.Count}"), MathF.Max(42, size * .245f))
        );
    }

    static void BuildSingle(SceneObject root, float width, float height, bool isNamed)
    {
        Sheet.AsPart(root, width, height);
        var look = Art.Panel.Row with { Corner = 34, Line = 5.5f };
        root.Image(look, (0, 0, width, height));
        float high = MathF.Min(112, height * .28f),
            top = isNamed ? 66 : 20;
        Place button = (Margin, height - high - 30, width - 2 * Margin, high);
        var card = root.Add<OfferFacade>();
        (card.ItemsRoot, card.Room) = (root, new(0, top, width, button.Top - 10 - top));
        if (isNamed)
            card.Name = root.Label(Words.Plain(""), width / 2, 42, 36, Art.Role.Bold, room: width - 36);
        BuildButtons(card, root, button, high * .44f);
    }

    static void BuildPack(SceneObject root, SKColor colour)
    {
        Sheet.AsPart(root, Wide, PackHeight);
        root.Image(Art.Panel.Row with { Head = 78, HeadColour = colour }, (0, 0, Wide, PackHeight));
        var card = root.Add<OfferFacade>();
        (card.ItemsRoot, card.Room) = (root, new(30, 88, 670, 168));
        card.Name = root.Label(Words.Plain(""), 40, 40, 46, Art.Role.OutlineMedium, align: TextAlign.Left, room: 620);
        var badge = Place.Around(Wide - 106, 40, 150, 54);
        card.Discount = root.Badge(badge, Words.Plain(""));
        BuildButtons(card, root, (Wide - 296, 118, 262, 118), 54);
    }

    static void BuildButtons(OfferFacade card, SceneObject root, Place place, float letters)
    {
        float icon = place.Height * .62f;
        var free = Art.Button.Price with { Colour = Art.Palette.Leaf };
        card.Rewarded = root.Button(free, place, "ui_free", letters, Art.Icons.Video, icon);
        card.Coins = root.Button(Art.Button.Price, place, Words.Plain("0"), letters, Art.Icons.Coin, icon);
    }
}
