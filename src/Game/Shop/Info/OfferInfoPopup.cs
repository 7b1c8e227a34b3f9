using Code.Services.Addressables;
using Code.Services.Audio;
using Code.Services.Localization;
using Code.UI.Windows;

namespace Code.Shop;

/// <summary>Shows for a moment what the player has just got. It goes by itself, or at a tap.</summary>
public sealed class OfferInfoPopup : Component
{
    /// <summary>How wide one thing is shown, and how far apart several are.</summary>
    const float Width = 300,
        Gap = 30,
        Room = 980;

    static readonly ContentReference Clip = new("sounds/reward");

    IWindowFactory _factory = null!;
    bool _isClosed;

    public Label Description = null!;

    /// <summary>Its middle is that of the things.</summary>
    public SceneObject Items = null!;

    /// <summary>The end of the window's clip calls this, or the player.</summary>
    public void Close()
    {
        if (_isClosed)
            return;
        _isClosed = true;
        _factory.CloseWindow(Object);
    }

    void Construct(OfferDescriptor offer, IWindowFactory factory, ILocalization texts, ISound sound)
    {
        _factory = factory;
        string words = offer.Type >= OfferType.CoinFree ? "offer_info_coins_added" : "offer_info_default";
        texts.Write(Description, words);
        float pitch = Math.Min(Width + Gap, Room / Math.Max(1, offer.Items.Length));
        for (int i = 0; i < offer.Items.Length; i++)
            Add(offer.Items[i], (i - (offer.Items.Length - 1) / 2f) * pitch, pitch - Gap);
        sound.Play(Clip);
    }

    void Add(OfferItemDescriptor item, float x, float width)
    {
        var thing = new SceneObject("Item", Items.Transform);
        Sheet.AsPart(thing, width, width);
        thing.Rect.AnchoredPosition = new(x, 0);
        OfferItemFacade.Build(thing, item, width / 2, width / 2, width);
    }
}
