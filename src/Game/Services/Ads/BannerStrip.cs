namespace Code.Services.Advertising;

/// <summary>Where a banner would be hangs a strip of bunting.</summary>
public sealed class BannerStrip : IInitializable, IDisposable
{
    /// <summary>Below the windows that survive scenes, and all that comes over them.</summary>
    const int Order = 800;

    public static readonly Template Template = new(
        "ads/strip",
        static root =>
        {
            root.Add<Canvas>(canvas => canvas.SortingOrder = Order);
            Sheet.AsScreen(root);
            root.Across(new Art.FlagStrip(), Art.FlagStrip.At);
        },
        rectangle: true
    );

    SceneObject? _strip;

    static PelloqAds Ads => PelloqManager.Instance.Ads;

    public void Initialize()
    {
        Ads.BannerHeight = Art.FlagStrip.Tall;
        Ads.BannerChanged += Show;
    }

    public void Dispose() => Ads.BannerChanged -= Show;

    void Show(bool isShown)
    {
        if (isShown && _strip == null)
            App.Current.World.Scenes.Keep(_strip = Template.Create());
        _strip?.IsActive = isShown;
    }
}
