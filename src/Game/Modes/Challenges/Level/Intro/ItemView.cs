using SkiaSharp;

namespace Code.Challenges;

/// <summary>A kind on its card. The colours of the cards repeat along the row.</summary>
public sealed class ItemView : Component
{
    static readonly SKColor[] Tints = [Art.Palette.Rose, Art.Palette.Sun, Art.Palette.Sea, Art.Palette.Leaf, Art.Palette.Plum];

    public Image Preview = null!;
    public Label CountLabel = null!;

    public static ItemView Build(SceneObject on, Place place, int index)
    {
        var face = Roamly.Illustration.Tint.Mix(Tints[index % Tints.Length], Art.Palette.PaperLight, .62f);
        var card = on.Image(Art.Panel.Row with { Face = face, Corner = 36, Cut = index }, place).Object;
        return card.Add<ItemView>(view =>
        {
            view.Preview = card.Group("Item", Place.Around(place.MidX, place.MidY - 14, 168, 168)).Add<Image>();
            view.Preview.Fit = ImageFit.Inside;
            view.CountLabel = card.Amount(place.MidX, place.Bottom - 8, Words.Plain(""), 60);
        });
    }

    public void Show(ItemDescription item)
    {
        Preview.Enabled = item.Sprite != null;
        Preview.Sprite = item.Sprite;
        CountLabel.Text = $"{item.Count}";
    }
}
