namespace Code.Airplane;

/// <summary>The parts of a carousel: cards side by side, one in front, and an arrow on each side.</summary>
sealed record Row(PooledScrollRectGridController Cards, Pager Pager, ScrollFacade Arrows)
{
    /// <summary>From one card to the next.</summary>
    public const float PageWidth = 800;

    const float Middle = Art.Vista.Column / 2,
        ArrowAt = 466;

    /// <summary>How many pages the first card has been moved to the left.</summary>
    public static float PlaceOf(PooledScrollRectGridController cards) => -cards.Scroll.Content.AnchoredPosition.X / PageWidth;

    /// <summary>
    /// How far the middle of a card is from that of the window. A wide one shows the neighbours as well; what comes after them
    /// waits outside.
    /// </summary>
    /// <param name="way">How many pages it is away from the middle; to the right is more than 0.</param>
    /// <param name="step">From the one in front to its neighbour.</param>
    public static float Spread(Art.Vista vista, float way, float step)
    {
        const float outside = 360;
        if (!vista.Wide)
            return way * step;
        float beyond = Math.Max(0, MathF.Abs(way) - 1);
        return step * (way - MathF.CopySign(beyond, way)) + MathF.CopySign(beyond, way) * (vista.Width / 2 + outside - step);
    }

    /// <summary>It can be swiped from everywhere on the screen, also from a button.</summary>
    /// <param name="arrows">The height at which they stand.</param>
    public static Row Build(SceneObject on, Template card, float top, float height, float arrows)
    {
        on.Add<Blocker>();
        var place = Place.Around(Middle, top + height / 2, PageWidth, height);
        var view = on.Group("Row", place);
        // Both neighbours are in view, and on the way the one that comes next.
        var seen = on.Group("In view", place.Inset(5 - PageWidth, 0));
        var content = new SceneObject("Cards", view.Transform);
        content.Rect.Stretch();
        content.Rect.Size = new(PageWidth, height);
        var scroll = on.Add<ScrollRect>(scroll =>
        {
            (scroll.Content, scroll.Viewport) = (content.Rect, view.Rect);
            (scroll.IsHorizontal, scroll.IsVertical) = (true, false);
        });
        var pager = on.Add<Pager>(pager => (pager.Scroll, pager.PageWidth) = (scroll, PageWidth));
        var cards = on.Add<PooledScrollRectGridController>(cards =>
        {
            (cards.Scroll, cards.Template, cards.ExternalViewPort) = (scroll, card, seen.Rect);
            cards.CellSize = new(PageWidth, height);
            cards.DataProvider = on.Add<PreviewPooledDataProvider>();
        });
        return new(cards, pager, TurnPages(on.Layer("Arrows"), arrows));
    }

    static ScrollFacade TurnPages(SceneObject on, float y)
    {
        Button left = Arrow(Art.Signs.Left, Middle - ArrowAt, Key.Left),
            right = Arrow(Art.Signs.Right, Middle + ArrowAt, Key.Right);
        return on.Add<ScrollFacade>(facade =>
            (facade.PreviousButton, facade.NextButton, facade.PreviousButtonGroup) = (left, right, left.Object.Add<CanvasGroup>())
        );

        Button Arrow(Art.Sign sign, float x, Key key)
        {
            var button = on.Button(new Art.RoundButton { Colour = Art.Palette.Sun, Sign = sign }, x, y);
            button.Object.Add<ButtonKey>(press => press.Keys = [key]);
            return button;
        }
    }
}
