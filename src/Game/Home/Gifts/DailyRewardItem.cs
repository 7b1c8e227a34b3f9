namespace Code.UI.DailyReward;

/// <summary>One thing of a day's reward.</summary>
public sealed class DailyRewardItem : Component
{
    public string Format = "×{0}";

    public Image Icon = null!;
    public Label Label = null!;

    public void Configure(Data item)
    {
        Icon.Art = new Drawn(Goods.IconOf(item.Type.ToOffer()));
        Label.Text = item.Type == HintType.Coin ? $"{item.Count}" : string.Format(Format, item.Count);
    }

    public readonly record struct Data(HintType Type, int Count);
}
