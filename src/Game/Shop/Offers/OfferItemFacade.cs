namespace Code.Shop;

/// <summary>Some of one thing, and how many of it there are.</summary>
public sealed class OfferItemFacade : Component
{
    /// <summary>On small cards the number must still be readable.</summary>
    const float SmallestCount = 42;

    public Label Count = null!;

    public void SetCount(int count) => Count.Text = $"×{count}";

    public static OfferItemFacade Build(SceneObject on, OfferItemDescriptor item, float x, float y, float size)
    {
        var picture = on.Image(Goods.PictureOf(item.Type, item.Count), x, y, size);
        return picture.Object.Add<OfferItemFacade>(view =>
        {
            float letters = MathF.Max(SmallestCount, size * .245f);
            view.Count = picture.Object.Amount(x + size * .39f, y + size * .33f, Words.Plain(""), letters);
            view.SetCount(item.Count);
        });
    }
}
