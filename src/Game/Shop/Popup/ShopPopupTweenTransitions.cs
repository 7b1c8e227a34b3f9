namespace Code.Shop;

/// <summary>Lets the small shop grow upwards until a list of offers fits into it.</summary>
public sealed class ShopPopupTweenTransitions : Component, ITransitionsController
{
    const float Duration = .4f,
        TargetHeight = 1480;

    /// <summary>What the window has above and below the list.</summary>
    const float Rim = 264;

    /// <summary>Where the window stands before it grows.</summary>
    public Place Frame;

    public RectTransform PopupRoot = null!;

    public RectTransform BasicContentRoot = null!,
        AllOffersRoot = null!;

    public OfferList AllOffers = null!;

    public Task PlayAsync(string id) =>
        id switch
        {
            Path.UI.Transitions.Expand => Expand().WaitForEnd(),
            Path.UI.Transitions.ShowMore => Grow().WaitForEnd(),
            _ => Task.CompletedTask,
        };

    /// <summary>What was there sinks below the window's edge, and the list comes down from above.</summary>
    Tween Expand()
    {
        AllOffersRoot.Object.IsActive = true;
        float way = Height;
        return new Sequence()
            .Join(Grow())
            .Join(BasicContentRoot.MoveAnchoredYTo(-way, Duration).With(Ease.InOut))
            .Join(AllOffersRoot.MoveAnchoredYTo(0, Duration).From(way).With(Ease.InOut))
            .Then(() => BasicContentRoot.Object.IsActive = false);
    }

    Tween Grow() => Tween.Value(PopupRoot.Height, Height, Duration, Resize).With(Ease.InOut).Of(this);

    float Height => MathF.Min(TargetHeight, AllOffers.Rect.Height + Rim);

    /// <summary>Its lower edge stays where it is.</summary>
    void Resize(float height) => Sheet.Lay(PopupRoot, Frame with { Top = Frame.Bottom - height, Height = height });
}
