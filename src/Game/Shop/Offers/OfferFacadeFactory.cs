namespace Code.Shop;

/// <summary>Makes the cards of offers in one design.</summary>
public sealed class OfferFacadeFactory(
    Container container,
    ICoinsHandler coins,
    ILocalization texts,
    OfferFacadeFactory.Settings settings
)
{
    public OfferFacade Create(OfferDescriptor offer, Transform parent)
    {
        var card = settings.GetOfferTemplate(offer.Type).Create(parent).Get<OfferFacade>()!;
        card.Show(offer, coins.GetPrice(offer.CoinPriceID ?? ""));
        container.InjectTree(card.Object);
        if (card.Name != null)
            texts.Write(card.Name, Goods.NameOf(offer));
        return card;
    }

    /// <param name="Single">For one kind of thing; the others are for several things together.</param>
    public sealed record Settings(Template Single, Template Pack, Template LargePack, Template FreePack)
    {
        /// <summary>One card for everything.</summary>
        public Settings(Template all)
            : this(all, all, all, all) { }

        /// <summary>
        /// The designs that the configuration can choose. Single things stand beside each other, four or three of them; packs
        /// take the whole width.
        /// </summary>
        public static FacadeFactorySettingsProvider<Settings> Designs(float width, float height) =>
            new(("v1", Rows(width, 4, height)), ("v2", Rows(width, 3, height)));

        static Settings Rows(float width, int inRow, float height) =>
            new(
                OfferFacade.Single((width - (inRow - 1) * OfferList.Gap) / inRow, height),
                OfferFacade.Pack(width, Art.Palette.Sea),
                OfferFacade.Pack(width, Art.Palette.Plum),
                OfferFacade.Pack(width, Art.Palette.Leaf)
            );

        public Template GetOfferTemplate(OfferType type) =>
            type switch
            {
                OfferType.Item => Single,
                OfferType.BundleSmall or OfferType.BundleMedium => Pack,
                OfferType.BundleLarge or OfferType.BundleExtraLarge => LargePack,
                _ => FreePack,
            };
    }
}
