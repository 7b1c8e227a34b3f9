namespace Code.Bootstrap;

/// <summary>The bar of the start, with a cat that rides on its end.</summary>
public sealed class InitializationProgressBarView : Component
{
    BarLook Fill { get; set; } = null!;
    RectTransform Rider { get; set; } = null!;

    public static InitializationProgressBarView Build(SceneObject on, Place place)
    {
        var bar = on.Bar(place, 0, colour: Art.Palette.Sun);
        var rider = bar.Object.Image(new Art.Thing("Cat"), place.Left - 46, place.Top - 56, 164);
        return bar.Object.Add<InitializationProgressBarView>(view => (view.Fill, view.Rider) = (bar, rider.Rect));
    }

    /// <summary>From 0 to 1.</summary>
    public void SetProgress(float progress)
    {
        Fill.Value = progress;
        Rider.AnchoredPosition = Rider.AnchoredPosition with { X = Rect.Width * progress - 46 };
    }
}
