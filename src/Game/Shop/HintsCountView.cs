namespace Code.Shop;

/// <summary>A strip that counts the player's hints, of each kind that the shop sells. It leads to the shop.</summary>
public sealed class HintsCountView : Component
{
    const float Width = 170,
        Height = 84,
        Gap = 16;

    static readonly (HintType Type, Art.Icon Icon)[] Kinds =
    [
        (HintType.Magnifier, Art.Icons.Magnifier),
        (HintType.Magnet, Art.Icons.Magnet),
        (HintType.Compass, Art.Icons.Compass),
        (HintType.Timer, Art.Icons.Timer),
    ];

    public static void Build(SceneObject on, float x, float y)
    {
        var button = on.Button(Place.Around(x, y, Kinds.Length * (Width + Gap) - Gap, Height));
        button.Object.Add<ToShop>(way => way.Button = button);
        var strip = button.Object.Layer("Hints");
        strip.Add<LineLayout>(static line => line.Spacing = Gap);
        foreach (var (type, icon) in Kinds)
        {
            var (amount, _) = strip.Stock(icon, Place.Around(x, y, Width, Height), Words.Plain("0"));
            amount.Object.Add<StockCounter>(counter => (counter.Type, counter.Amount) = (type, amount));
        }
        strip.Add<HintsCountView>();
    }

    void Construct(IAvailableHintTracker shop)
    {
        for (int i = 0; i < Kinds.Length; i++)
            Transform.Children[i].Object.IsActive = shop.GetAvailableHints().HasFlag(Kinds[i].Type);
    }
}
