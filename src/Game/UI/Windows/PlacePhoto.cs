namespace Code.UI.Windows;

/// <summary>A framed photo that appears when it is here, also from afar, and is let go with its window.</summary>
public sealed class PlacePhoto : Component
{
    IProvisionOpHandle? _photo;

    public PhotoLook Look { get; private set; } = null!;

    public static PlacePhoto Build(SceneObject on, Art.PhotoFrame frame, Place place)
    {
        var look = on.Photo(frame, place);
        return look.Object.Add<PlacePhoto>(photo => photo.Look = look);
    }

    /// <summary>Shows a level as one finds it there.</summary>
    public void Show(LevelRequest level, IAssetsProvider assets)
    {
        Look.Suit(level);
        Show(level.Photo, assets);
    }

    public void Show(ContentReference? photo, IAssetsProvider assets) =>
        Show(photo.IsNullOrEmpty() ? null : assets.LoadAssetAsync<Sprite>(photo));

    /// <summary>Shows this one instead of the one before, or none.</summary>
    public void Show(IDownloadProvisionDescriptor<Sprite>? photo)
    {
        _photo?.Dispose();
        Look.Picture.Enabled = false;
        _photo = photo?.ProvideTo(Look.Picture);
    }

    protected override void OnDestroyed() => _photo?.Dispose();
}
