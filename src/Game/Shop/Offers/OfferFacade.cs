using SkiaSharp;

namespace Code.Shop;

/// <summary>The card of an offer: what there is, how many of it, and a button that says what it costs.</summary>
public sealed class OfferFacade : Component
{
    const float PackHeight = 286,
        BlushTime = .2f;

    public SceneObject ItemsRoot = null!;

    public readonly List<OfferItemFacade> Items = [];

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
            size = MathF.Min(Room.Height * 1.02f, step * .92f);
        for (int i = 0; i < offer.Items.Length; i++)
            Items.Add(OfferItemFacade.Build(ItemsRoot, offer.Items[i], Room.Left + step * (i + .5f), Room.MidY, size));
        Coins.Object.IsActive = offer.GetOfferFlow() == OfferRequestFlow.Coins;
        Rewarded.Object.IsActive = !Coins.Object.IsActive;
        Coins.Object.Get<ButtonLook>()!.Label!.Text = $"{price}";
    }

    /// <summary>Shows on the price that the player has too few coins.</summary>
    public void Refuse()
    {
        Tween.CompleteAll(this);
        Coins.Object.Get<ButtonLook>()!.Face.ColourTo(Art.Palette.Rose, BlushTime).Repeat(Loop.YoYo, 2).Of(this);
        Coins.Transform.Shake(2 * BlushTime, 14).Of(this);
    }

    /// <summary>A card for one kind of thing.</summary>
    public static Template Single(float width, float height, bool isNamed = true) =>
        new("shop/single", root => BuildSingle(root, width, height, isNamed));

    /// <summary>A wide card for several things together.</summary>
    public static Template Pack(float width, SKColor colour) => new("shop/pack", root => BuildPack(root, width, colour));

    static void BuildSingle(SceneObject root, float width, float height, bool isNamed)
    {
        Sheet.AsPart(root, width, height);
        var look = Art.Panel.Row with { Corner = 34, Line = 5.5f };
        root.Image(look, (0, 0, width, height));
        float high = MathF.Min(112, height * .28f),
            margin = MathF.Min(22, width * .07f),
            top = isNamed ? 66 : 20;
        Place button = (margin, height - high - 30, width - 2 * margin, high);
        var card = root.Add<OfferFacade>();
        (card.ItemsRoot, card.Room) = (root, new(0, top, width, button.Top - 10 - top));
        if (isNamed)
            card.Name = root.Label(Words.Plain(""), width / 2, 42, 36, Art.Role.Bold, room: width - 36);
        BuildButtons(card, root, button, MathF.Min(high, width * .4f) * .44f);
    }

    static void BuildPack(SceneObject root, float width, SKColor colour)
    {
        Sheet.AsPart(root, width, PackHeight);
        root.Image(Art.Panel.Row with { Head = 78, HeadColour = colour }, (0, 0, width, PackHeight));
        var card = root.Add<OfferFacade>();
        (card.ItemsRoot, card.Room) = (root, new(30, 88, width - 366, 168));
        card.Name = root.Label(Words.Plain(""), 40, 40, 46, Art.Role.OutlineMedium, align: TextAlign.Left, room: width - 388);
        card.Discount = root.Badge(Place.Around(width - 106, 40, 150, 54), Words.Plain(""));
        card.Discount.Transform.Parent!.Object.IsActive = false;
        BuildButtons(card, root, (width - 296, 118, 262, 118), 54);
    }

    static void BuildButtons(OfferFacade card, SceneObject root, Place place, float letters)
    {
        float icon = letters * 1.41f;
        var free = Art.Button.Price with { Colour = Art.Palette.Leaf };
        card.Rewarded = root.Button(free, place, "ui_free", letters, Art.Icons.Video, icon);
        // In a list, where many are green, no key may choose one of them.
        if (card.Name != null)
            card.Rewarded.Object.Get<ButtonKey>()!.Enabled = false;
        card.Coins = root.Button(Art.Button.Price, place, Words.Plain("0"), letters, Art.Icons.Coin, icon);
    }
}
