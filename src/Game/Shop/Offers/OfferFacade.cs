namespace Code.Shop;

/// <summary>The card of an offer: a thing, how many of it, and a button that says what it costs.</summary>
public sealed class OfferFacade : Component
{
    public static readonly Template Template = new("shop/offer", Build);

    public Image Picture { get; private set; } = null!;
    public Label Count { get; private set; } = null!;
    public Button Rewarded { get; private set; } = null!;
    public Button Coins { get; private set; } = null!;

    /// <summary>The one of the two buttons that belongs to the offer.</summary>
    public Button Button => Coins.Object.IsActive ? Coins : Rewarded;

    public void Show(OfferDescriptor offer, int price)
    {
        int count = offer.Items.Sum(item => item.Count);
        Picture.Art = new Drawn(Goods.PictureOf(offer.Items[0].Type, count));
        Count.Text = $"×{count}";
        Coins.Object.IsActive = offer.GetOfferFlow() == OfferRequestFlow.Coins;
        Rewarded.Object.IsActive = !Coins.Object.IsActive;
        Coins.Object.Get<ButtonLook>()!.Label!.Text = $"{price}";
    }

    static void Build(SceneObject root)
    {
        const float width = 416,
            height = 400;
        Sheet.AsPart(root, width, height);
        root.Image(Art.Panel.Row with { Corner = 34, Line = 5.5f }, (0, 0, width, height));
        var card = root.Add<OfferFacade>();
        card.Picture = root.Image(new Art.Supply(Art.Icons.Coin, Art.Amount.One), width / 2, 134, 232);
        card.Count = root.Amount(width / 2 + 91, 211, Words.Plain("×1"), 57);
        Place button = (22, 258, width - 44, 112);
        var free = Art.Button.Price with { Colour = Art.Palette.Leaf };
        card.Rewarded = root.Button(free, button, "ui_free", 49, Art.Icons.Video, 70);
        card.Coins = root.Button(Art.Button.Price, button, Words.Plain("0"), 49, Art.Icons.Coin, 70);
    }
}
