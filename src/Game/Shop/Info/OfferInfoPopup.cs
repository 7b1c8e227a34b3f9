namespace Code.Shop;

/// <summary>Shows for a moment what the player has just got. It goes by itself, or at a tap.</summary>
public sealed class OfferInfoPopup : Component
{
    /// <summary>How large one thing is shown, how far apart several are, and how much room the suitcase has.</summary>
    const float Size = 214,
        Pitch = 200,
        Room = 600;

    /// <summary>The first thing falls after so many seconds, and the others one after the other.</summary>
    const float Delay = .3f,
        Step = .14f,
        FallTime = .3f,
        FallHeight = 1100;

    static readonly ContentReference Clip = new("sounds/reward");

    IWindowFactory _factory = null!;
    bool _isClosed;

    public Label Description = null!;

    /// <summary>Between the two halves of the suitcase.</summary>
    public SceneObject Items = null!;

    /// <summary>In front of it.</summary>
    public SceneObject Counts = null!;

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
        float pitch = MathF.Min(Pitch, Room / Math.Max(1, offer.Items.Length));
        for (int i = 0; i < offer.Items.Length; i++)
            Add(offer.Items[i], i, (i - (offer.Items.Length - 1) / 2f) * pitch, MathF.Min(Size, pitch * 1.2f));
        sound.Play(Clip);
    }

    /// <summary>Falls into the suitcase. When it lies there, one sees how many there are.</summary>
    void Add(OfferItemDescriptor item, int place, float away, float size)
    {
        float lands = Delay + place * Step + FallTime;
        var thing = Items.Image(Goods.IconOf(item.Type), 540 + away, 1020 + MathF.Abs(away) * .1f, size);
        thing.TakesHits = false;
        thing.Transform.LocalAngle = -away * .03f;
        float rest = thing.Rect.AnchoredPosition.Y;
        thing.Rect.MoveAnchoredYTo(rest, FallTime).From(rest + FallHeight).With(Ease.In).Delay(lands - FallTime);
        var pill = Counts.Amount(540 + away, 1140, Words.Plain($"×{item.Count}"), MathF.Min(64, size * .3f)).Transform.Parent!;
        pill.ScaleTo(1, .2f).From(Vector3.Zero).With(Ease.Back).Delay(lands);
    }
}
