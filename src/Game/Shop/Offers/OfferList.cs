namespace Code.Shop;

/// <summary>A list of cards: they stand beside each other as long as there is room, then a new row begins.</summary>
public sealed class OfferList : Component
{
    public const float Gap = 15;

    const float Soft = 24;

    /// <summary>To be called when cards have come, or have been hidden or shown.</summary>
    public void Lay()
    {
        float x = 0,
            y = 0,
            rowHeight = 0;
        foreach (var card in Transform.Children.Where(static child => child.Object.IsActive).Cast<RectTransform>())
        {
            if (x > 0 && x + card.Width > Rect.Width + 1)
                (x, y, rowHeight) = (0, y + rowHeight + Gap, 0);
            Sheet.Lay(card, (x, y, card.Width, card.Height));
            (x, rowHeight) = (x + card.Width + Gap, MathF.Max(rowHeight, card.Height));
        }
        Rect.Height = y + rowHeight;
    }

    /// <summary>An empty one inside something that scrolls it up and down.</summary>
    public static OfferList Build(SceneObject view, float width)
    {
        var content = new SceneObject("Content", view.Transform);
        Sheet.AsPart(content, width, 0);
        content.Rect.Pivot = content.Rect.AnchorMin = content.Rect.AnchorMax = new(.5f, 1);
        view.Add<Blocker>();
        view.Add<ScrollRect>(scroll => (scroll.Content, scroll.IsHorizontal, scroll.IsVertical) = (content.Rect, false, true));
        // The outlines of the cards stick out a little, and further up the cards go softly under what stands above the list.
        view.Add<RectMask>(static mask => (mask.Inset, mask.SoftTop) = (new(-8, -8, -8, -8 - Soft), Soft));
        return content.Add<OfferList>();
    }
}
